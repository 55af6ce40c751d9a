import { createCoreFactory, createMaskableByRect } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { footOf, placesFor } from './layout';
import type { MoleMove } from './moles';

const LAYERS = { scribe: 120, scribeHands: 121 };
const SIZE = 1 / 60; // for each point of the font size
/** Of the room in which its head shows, above the line, by the font size. */
const HEAD = { width: 1.8, height: 1.3 };
const MIDDLE = 0.6;

export function createScribe(context: Context) {
  const { entityApi } = context.engine;
  for (const assetKey of ['scribe', 'scribeHands'] as const) {
    const id = createCoreFactory(context).createSpineAnim({
      assetKey,
      visible: false,
      layer: LAYERS[assetKey],
    });
    entityApi.addComponent(id, 'sjScribe');
    if (assetKey === 'scribeHands') continue;
    entityApi.getComponent(id, 'spine').setSkin('rose');
    entityApi.addComponent(id, createMaskableByRect({ x: 0, y: 0, width: 1, height: 1 }));
  }
}

/** A small mole looks over the line where the next word goes, and makes way when one comes. */
export const scribe = () =>
  defineSystem({
    id: 'sj_scribe',
    singleton: [
      { name: 'game', component: 'sjGameState' },
      { name: 'questions', component: 'sjQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      {
        name: 'parts',
        components: ['sjScribe', 'spine', 'position', 'scale', 'visible'],
        optional: ['maskableByRect'],
      },
      { name: 'words', components: ['sjWord', 'travel'] },
      { name: 'boxes', components: ['sjTextBox', 'tween'] },
    ],
    state: { isThere: false },
    system({ game, questions, camera, parts, words, boxes, state: memory }) {
      const isExpected =
        game.state.globalState === 'setupNextWord' &&
        entityQueries.areAllTweensComplete(boxes) &&
        !words.some(
          ({ sjWord, travel }) => sjWord.state.mark !== 'none' || travel.state.stage === 'underway',
        );
      if (isExpected === memory.isThere) return;
      memory.isThere = isExpected;

      const { widths, wordIndex, fontSize } = questions.state;
      const place = placesFor(widths.slice(0, wordIndex + 1), fontSize).at(-1) ?? { x: 0, y: 0 };
      const x = camera.translateX(place.x) + MIDDLE * fontSize;
      const y = camera.translateY(footOf(place, fontSize));
      const [width, height] = [HEAD.width * fontSize, HEAD.height * fontSize];
      for (const { spine, position, scale, visible, maskableByRect } of parts) {
        spine.setAnimation({ anim: (isExpected ? 'come' : 'leave') satisfies MoleMove });
        if (!isExpected) continue;
        spine.addAnimation({ anim: 'idle' satisfies MoleMove, loop: true });
        position.move({ x, y });
        scale.setScale(SIZE * fontSize);
        maskableByRect?.setMask({ x: x - width / 2, y: y - height, width, height });
        visible.state.visible = true;
      }
    },
  });
