import type { Point } from '../../common/pointHelpers';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { EYELID, PUPIL } from './assets';

/** On the stage at 1024 by 768: the corners of the eyes and their lids. The right eye is on the viewer's left. */
const EYES = [
  { x: 411, lidX: 390, inwards: 1 },
  { x: 556, lidX: 540, inwards: -1 },
];
const EYE_Y = 170;
const LID_Y = 136;
const EYE_WIDTH = 55;
const PUPIL_WIDTH = 37.95;
const PUPIL_LAYER = 10;
const LID_LAYER = 11;

const REACH = 20; // how far a pupil can leave the middle of its eye
const TO_STUDENT = 7; // towards the other eye
const EYE_CONTACT_SPEED = 180; // units a second

/** Seconds. */
const OPEN_FOR = 130 / 60;
const SHUT_FOR = 3 / 60;

/** They lie on a head that was drawn with empty eyes. */
export function createEyes({ engine }: Context, { translateX, translateY }: Components['camera']) {
  const { createSprite } = createCoreFactory({ engine });
  const rim = (EYE_WIDTH - PUPIL_WIDTH) / 2;
  for (const { x, lidX, inwards } of EYES) {
    const rest = { x: translateX(x + rim), y: translateY(EYE_Y + rim) };
    const pupil = createSprite({ texture: PUPIL, layer: PUPIL_LAYER, visible: false, ...rest });
    engine.entityApi.addComponent(pupil, {
      type: 'fwmEye',
      params: { part: 'pupil', restX: rest.x, restY: rest.y, inwards },
    });
    const lid = createSprite({
      texture: EYELID,
      layer: LID_LAYER,
      visible: false,
      x: translateX(lidX),
      y: translateY(LID_Y),
    });
    engine.entityApi.addComponent(lid, { type: 'fwmEye', params: { part: 'lid' } });
  }
}

/** As far towards a place as the pupil goes; a place within its reach it covers. */
function lookAt(target: Point, middle: Point): Point {
  const [x, y] = [target.x - middle.x, target.y - middle.y];
  const share = Math.min(1, REACH / Math.hypot(x, y));
  return { x: x * share, y: y * share };
}
const towards = (value: number, goal: number, step: number) =>
  Math.abs(goal - value) <= step ? goal : value + Math.sign(goal - value) * step;

/** While the Word Monster waits, its eyes follow the card in the student's hand, look at the student, and blink. */
export const eyes = () =>
  defineSystem({
    id: 'fwm_eye',
    singleton: [{ name: 'game', component: 'fwmGameState' }],
    entities: [
      { name: 'heads', components: ['fwmWordMonster', 'visible'] },
      { name: 'parts', components: ['fwmEye', 'position', 'visible'] },
      { name: 'cards', components: ['fwmSmallCard', 'display'] },
    ],
    state: { seconds: 0 },
    system({ game, heads, parts, cards, state: memory }, dt) {
      const isAwake = heads.some(
        ({ fwmWordMonster, visible }) => visible.state.visible && fwmWordMonster.state.move === 'breathe',
      );
      memory.seconds = isAwake ? (memory.seconds + dt) % (OPEN_FOR + SHUT_FOR) : 0;
      const isShut = memory.seconds > OPEN_FOR;
      for (const { fwmEye, visible } of parts)
        visible.state.visible = isAwake && (fwmEye.state.part === 'pupil' || isShut);

      const pupils = parts.filter(({ fwmEye }) => fwmEye.state.part === 'pupil');
      const card = cards.find(({ id }) => id === game.state.watchedCard)?.display.state;
      if (!card) {
        const step = EYE_CONTACT_SPEED * dt;
        for (const { fwmEye, position } of pupils) {
          const { restX, restY, inwards } = fwmEye.state;
          position.move({
            x: towards(position.state.x, restX + TO_STUDENT * inwards, step),
            y: towards(position.state.y, restY, step),
          });
        }
        return;
      }
      const middle = { x: card.x + card.width / 2, y: card.y + card.height / 2 };
      const looks = pupils.map(({ fwmEye: { state } }) =>
        lookAt(middle, { x: state.restX + PUPIL_WIDTH / 2, y: state.restY + PUPIL_WIDTH / 2 }),
      );
      const level = looks.reduce((sum, { y }) => sum + y, 0) / looks.length;
      pupils.forEach(({ fwmEye, position }, index) => {
        position.move({ x: fwmEye.state.restX + (looks[index]?.x ?? 0), y: fwmEye.state.restY + level });
      });
    },
  });
