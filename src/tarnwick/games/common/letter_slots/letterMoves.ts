import { cubicEasing, expoEasing } from '../../../common/easing';
import { playOneOf } from '../../../common/effects';
import { clamp } from '../../../common/mathHelpers';
import { distanceBetweenTwoPoints, type Point } from '../../../common/pointHelpers';
import type { Context } from '../../../core/context';
import { flyTo } from '../pieces';
import { type Letter, type LetterTable, pictureOf, slotOf, textOf } from './table';

/** Every way takes as long as a fall of that length. */
const GRAVITY = 9800; // stage units per second and second
const RESIZE_SECONDS = 0.2;
const GIVE_SECONDS = 0.1; // down, and as long up again

/** Round things rock when they come to rest. */
const ROCKING_SECONDS = 0.7;
const WIDEST_ROCK = 0.5; // radians
const rock = (time: number) => Math.sin(5 * Math.PI * time) * (1 - time) ** 2;

/** The ways that a letter can go, each with the sound of its landing. */
export function createLetterMoves({ engine }: Context, { size, slot, sounds, findHome }: LetterTable) {
  const places = () => engine.getSingleton('letterPlaces').state;

  function fall(letter: Letter, to: Point, scale: number, isInRow: boolean) {
    const { piece, position, tween, hitTest } = letter;
    const seconds = Math.sqrt((2 * distanceBetweenTwoPoints(position.state, to)) / GRAVITY);
    piece.state.isLanding = true;
    flyTo(letter, to, seconds, cubicEasing.easeIn);
    tween.clearAllForComp('scale');
    const ease = isInRow ? expoEasing.easeIn : cubicEasing.easeOut;
    const values = { x: scale, y: scale };
    tween.add({ target: letter.scale, duration: RESIZE_SECONDS, values, props: { ease } });
    Object.assign(hitTest.state, { rectWidth: size.width * scale, rectHeight: size.height * scale });

    const text = engine.entityApi.getComponent(textOf(letter.id), 'tween');
    const rotation = engine.entityApi.getComponent(textOf(letter.id), 'rotation');
    const lean = clamp((to.x - position.state.x) / size.width, -1, 1) * WIDEST_ROCK;
    text.clearAllForComp('rotation');
    rotation.setRotationInRadians(0);
    text.add({
      target: rotation,
      duration: seconds + ROCKING_SECONDS,
      values: { rotation: lean },
      props: { ease: rock },
    });

    const sound = isInRow ? sounds.intoSlot : sounds.home;
    if (sound) {
      const how = { volume: sound.volume, delay: seconds, stereo: sideOf(to.x) };
      playOneOf(engine.getSingleton('soundEffect'), sound.oneOf, how);
    }
    return seconds;
  }

  /** A slot gives a little, with the letter that lands in it. */
  function giveWay(letter: Letter, number: number, delay: number) {
    const { slots, slotScale } = places();
    const { getComponent } = engine.entityApi;
    const top = (slots[number] as Point).y + slot.offset.y * slotScale;
    const rests = [
      [slotOf(number), top] as const,
      [textOf(letter.id), 0] as const,
      [pictureOf(letter.id), 0] as const,
    ];
    for (const [id, y] of rests) {
      const position = getComponent(id, 'position');
      const tween = getComponent(id, 'tween');
      tween.clearAllForComp('position');
      position.state.y = y;
      const values = { y: y + (slot.gives ?? 0) * slotScale };
      const props = { delay, reflect: true, repeatCount: 2 };
      tween.add({ target: position, duration: GIVE_SECONDS, values, props });
    }
  }

  /** What lies at the left is heard from there. */
  function sideOf(x: number) {
    const { virtualWidth } = engine.getSingleton('camera').state;
    return clamp((2 * (x + size.width / 2)) / virtualWidth - 1, -1, 1);
  }

  const moves = {
    sideOf,
    intoSlot(letter: Letter, number: number) {
      const { slots, slotScale } = places();
      letter.slotLetter.state.slot = number;
      const seconds = fall(letter, slots[number] as Point, slotScale, true);
      if (slot.gives) giveWay(letter, number, seconds);
    },
    toHome(letter: Letter, home: number) {
      Object.assign(letter.slotLetter.state, { slot: null, home });
      fall(letter, places().homes[home] as Point, 1, false);
    },
    /** Back from the row or from the student's hand. */
    comeHome(letter: Letter, letters: readonly Letter[]) {
      const home = findHome?.(letter, letters, places().homes) ?? letter.slotLetter.state.home;
      moves.toHome(letter, home);
    },
  };
  return moves;
}
