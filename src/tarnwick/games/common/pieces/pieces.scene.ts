import { createPartsOf } from '../../../common/parts';
import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { definePackage } from '../../../core/definePackage';
import { drag, type Moments, type Widget, wait } from '../../../testing/scene';
import { createKeyChoices, keyChoice } from '../../../ui';
import { flyTo, goHome, handled, lift, makePiece, makePlace, PIECE, piecesPackage } from './index';

const CARD = { width: 200, height: 90 };
const SHELF = { width: 260, height: 150 };
const LIFTED = 1.1;

/** Cards that lie on a shelf or go home. */
const table = () =>
  defineSystem({
    id: 'table',
    entities: [
      { name: 'pieces', components: [...PIECE] },
      { name: 'shelves', components: ['piecePlace', 'hitTest', 'position'] },
    ],
    system({ pieces, shelves }) {
      const { lifted, dropped, zone } = handled(pieces, shelves);
      if (lifted) lift(lifted, LIFTED);
      if (!dropped) return;
      goHome(dropped, 0.4);
      if (zone) flyTo(dropped, { x: zone.position.state.x + 30, y: zone.position.state.y + 30 }, 0.2);
    },
  });

function build(context: Context) {
  const { createSprite } = createCoreFactory(context);
  const fill = ({ width, height }: typeof CARD) => ({ texture: WHITE_PIXEL, scaleX: width, scaleY: height });
  createSprite({ ...fill({ width: 1280, height: 768 }), tint: '#2b5a86', layer: 1 });
  ['left shelf', 'right shelf'].forEach((name, index) => {
    const id = createSprite({ ...fill(SHELF), x: 250 + 500 * index, y: 450, tint: '#5b87ab', layer: 5 });
    makePlace(context, id, { name, ...SHELF });
  });
  ['ship', 'tree', 'lantern'].forEach((word, index) => {
    const id = createCoreFactory(context).createContainer({
      id: word,
      x: 140 + 400 * index,
      y: 150,
      layer: 20,
    });
    const part = createPartsOf(context, id);
    part.sprite('paper', { ...fill(CARD), tint: '#fff3d8', layer: 0 });
    part.text('word', { text: word, style: { textColour: '#3d2f58' }, x: 20, y: 20, layer: 1 });
    makePiece(context, id, { name: word, ...CARD, needsPlace: true });
  });
}

export const widget: Widget = {
  packages: [
    definePackage({ components: [keyChoice], systems: [createKeyChoices({})] }),
    piecesPackage,
    definePackage({ systems: [table] }),
  ],
  build,
};
export const moments: Moments = {
  'to drag': [wait(0.5)],
  'on a shelf': [wait(0.5), drag([240, 190], [380, 520]), wait(0.3)],
  'on the way home': [wait(0.5), drag([240, 190], [700, 300]), wait(0.1)],
};
