import { placeVaveriza, writeOnCard } from '../../characters/vaveriza';
import {
  createChild,
  createClick,
  createCustomCursor,
  createHitTest,
  createMousePress,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { getHTMLTextYOffset } from '../../student';
import type { WhackQuestion } from '../../student/activityProps';
import { createKeyChoice } from '../../ui';

/** From its hole, at the size of the front row. */
const PLACE = { x: -30, y: -200, scale: 0.5, layer: 1 };
const TOUCHABLE = { width: 250, height: 215, x: 24, y: 75 };
/** Of the Vaveriza's own size. */
const FONT_SIZE = 125;
const LIFT = 9; // puts the letters in the middle of the card, once each stands where its tail or stem wants it

/** Seconds. */
const BETWEEN_SPAWNS = 2;
const SNIFFS = { minDelay: 1, maxDelay: 4 };

type Card = WhackQuestion['phonemes'][number];

/** One after another, Vaverizas come out of free holes, each with a sound on its card. */
export const spawning = (context: Context) => {
  const { entityApi } = context.engine;

  function spawn({ id: hole, scale }: EntityView<'scale'>, { name, isCorrect, isFlipped }: Card) {
    const id = placeVaveriza(context, PLACE, SNIFFS);
    const size = scale.state.x;
    entityApi.addComponent(id, [
      createChild(hole),
      { type: 'wamVaveriza', params: { phoneme: name, isCorrect } },
      createClick(),
      createMousePress(),
      createHitTest({
        type: TYPE_RECT,
        width: TOUCHABLE.width * size,
        height: TOUCHABLE.height * size,
        offsetX: TOUCHABLE.x * size,
        offsetY: TOUCHABLE.y * size,
      }),
      createCustomCursor(HAND_CURSOR),
      createKeyChoice(isFlipped ? `${name}, mirrored` : name),
    ]);
    entityApi.getComponent(id, 'hitTest').state.enabled = false; // until its card can be read
    const { schoolFont } = context.engine.getSingleton('studentData').state;
    const shift = getHTMLTextYOffset(name, { fontSize: FONT_SIZE }, schoolFont) - LIFT;
    writeOnCard(context, id, { text: name, fontSize: FONT_SIZE, isMirrored: isFlipped, shift });
  }

  return defineSystem({
    id: 'wam_spawn_vaveriza',
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
    ],
    entities: [
      { name: 'holes', components: ['wamHole', 'scale'] },
      { name: 'guests', components: ['wamVaveriza', 'child'] },
    ],
    state: { wait: 0 },
    system({ game, questions, holes, guests, state: memory }, dt) {
      if (game.state.spawnState !== 'spawnVaverizas') {
        memory.wait = 0;
        return;
      }
      memory.wait -= dt;
      if (memory.wait > 0) return;
      memory.wait = BETWEEN_SPAWNS;
      const free = holes.filter(({ id }) => !guests.some(({ child }) => child.state.parent === id));
      const card = free.length > 0 && questions.getNewPhonemeObj();
      if (card) spawn(chooseRandomElement(free), card);
    },
  });
};
