import { cubicEasing } from '../../../common/easing';
import { playOneOf } from '../../../common/effects';
import { lerp } from '../../../common/mathHelpers';
import { distanceBetweenTwoPoints, type Point } from '../../../common/pointHelpers';
import { pressTime } from '../../../common/pressTime';
import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { gameOf, type Prefix } from '../activity';
import { handled, lift, SECOND_TAP } from '../pieces';
import { createLetterMoves } from './letterMoves';
import { slotsToPush } from './rules';
import { LETTER, type Letter, type LetterTable } from './table';

const GLOW_SECONDS = 0.6;
/** A letter in the hand takes the size of the row when it comes so near to it. */
const NEAR_ROW = 32;

type Places = Components['letterPlaces']['state'];

/** `home` is the one that the letter has left. */
const NO_TAP = { id: '', home: null as number | null, ago: 0 };

/** It finds the letter that is still on its way, or one that has rolled into its place. A key knows where it is. */
const isSecondTap = ({ id, slotLetter: { state }, hitTest }: Letter, first: typeof NO_TAP) =>
  first.ago < SECOND_TAP &&
  hitTest.state.topMost &&
  (id === first.id || (state.slot === null && state.home === first.home));

/** The student puts the letters into the row: by taps from left to right, or by hand. Others make room. */
export const createArranging = (prefix: Prefix, table: LetterTable) => (context: Context) => {
  const { entityApi, getSingleton } = context.engine;
  const { sideOf, intoSlot, comeHome } = createLetterMoves(context, table);
  const { size, row, catches, pushes, sounds } = table;

  function lightSlots({ slots, slotScale }: Places) {
    const { glow, offset, layer } = table.slot;
    for (const { x, y } of slots) {
      const id = createCoreFactory(context).createSprite({
        texture: glow,
        x: x + offset.x * slotScale,
        y: y + offset.y * slotScale,
        scale: slotScale,
        layer: layer + 1,
        alpha: 0,
      });
      entityApi.addComponent(id, ['letterSlotGlow', createTween()]);
      entityApi.getComponent(id, 'tween').add({
        target: entityApi.getComponent(id, 'alpha'),
        duration: GLOW_SECONDS,
        values: { alpha: 1 },
        props: { ease: cubicEasing.easeOut, reflect: true, repeatCount: 0 },
      });
    }
  }

  function fitToRow({ position, scale }: Letter, slotScale: number) {
    const middle = position.state.y + (size.height / 2) * scale.state.y;
    const away = Math.abs(row.middleY - middle) / ((size.height / 2) * (1 + scale.state.x) + NEAR_ROW);
    if (away < 1) scale.setScale(lerp(away, slotScale, 1));
  }

  function pushAside(held: Letter, letters: readonly Letter[], slots: readonly Point[]) {
    const letterIn = (slot: number) => letters.find(({ slotLetter }) => slotLetter.state.slot === slot);
    slots.forEach((place, slot) => {
      const isNear = distanceBetweenTwoPoints(place, held.position.state) < pushes * held.scale.state.x;
      if (!isNear || !letterIn(slot)) return;
      const way = place.x >= held.position.state.x ? 1 : -1;
      const isTaken = slots.map((_, i) => letterIn(i) !== undefined);
      for (const from of slotsToPush(isTaken, slot, way)) intoSlot(letterIn(from) as Letter, from + way);
    });
  }

  const nearestOf = (free: readonly number[], slots: readonly Point[], { state }: Letter['position']) => {
    const distanceTo = (slot: number) => distanceBetweenTwoPoints(slots[slot] as Point, state);
    return free.reduce((best, slot) => (distanceTo(slot) < distanceTo(best) ? slot : best));
  };
  const isOverRow = ({ position, scale }: Letter) =>
    position.state.y <= catches[1] && position.state.y + size.height * scale.state.y >= catches[0];

  return defineSystem({
    id: `${prefix}_arranging`,
    singleton: [{ name: 'places', component: 'letterPlaces' }],
    entities: [
      { name: 'letters', components: LETTER },
      { name: 'glows', components: ['letterSlotGlow'] },
    ],
    state: { ...NO_TAP },
    system({ places, letters, glows, state: lastTap }, dt) {
      const { slots, slotScale } = places.state;
      const { tapped: hit, lifted, dropped } = handled(letters);
      lastTap.ago += pressTime(dt);
      const tapped = hit && !hit.slotLetter.state.isHeld && !isSecondTap(hit, lastTap) ? hit : undefined;
      if (tapped) {
        const { slot, home } = tapped.slotLetter.state;
        Object.assign(lastTap, { id: tapped.id, home: slot === null ? home : null, ago: 0 });
      }
      const held = letters.find(entityQueries.isDragging);
      const touched = tapped ?? lifted;
      if (touched) {
        const { oneOf, volume } = sounds.pick;
        const stereo = sideOf(touched.position.state.x);
        playOneOf(getSingleton('soundEffect'), oneOf, { volume, stereo });
        lift(touched, touched.scale.state.x);
      }
      if (touched || held) gameOf(context.engine, prefix).state.promptState = 'resetPromptTimer';

      const freeSlots = () => {
        const taken = letters.map(({ slotLetter }) => slotLetter.state.slot);
        return [...slots.keys()].filter((slot) => !taken.includes(slot));
      };
      if (tapped && tapped.slotLetter.state.slot !== null) comeHome(tapped, letters);
      else if (tapped) intoSlot(tapped, freeSlots()[0] as number);
      if (lifted) {
        lifted.tween.clearAllForComp('scale');
        Object.assign(lifted.slotLetter.state, { slot: null, isHeld: true });
        lightSlots(places.state);
      }
      if (held) {
        fitToRow(held, slotScale);
        pushAside(held, letters, slots);
      }
      if (dropped) {
        dropped.slotLetter.state.isHeld = false;
        entityApi.destroyAllEntitiesInList(glows);
        if (isOverRow(dropped)) intoSlot(dropped, nearestOf(freeSlots(), slots, dropped.position));
        else comeHome(dropped, letters);
      }
    },
  });
};
