import { backEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { createTextEstimator } from '../../common/textEstimator';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { picture } from './assets';
import { STONES } from './stones';

const SIZE = { end: 44, piece: 8, height: 96 }; // the piece lies between both ends, and is stretched
const LAYER = 30; // under the letters
const ROOM = { letter: 10, ends: 74 };
const SECONDS = 0.4;

type Place = { word: string; middleY: number; delay: number };

/** One long stone comes up under a word that stands in the middle of the stage. It goes with the letters. */
export function raiseSlab(context: Context, { word, middleY, delay }: Place) {
  const { entityApi } = context.engine;
  const camera = context.engine.getSingleton('camera');
  const { estimateInitialDimensions } = createTextEstimator(context);
  const width = [...word].reduce(
    (sum, letter) => sum + ROOM.letter + estimateInitialDimensions(letter, STONES.style, 1, camera).width,
    ROOM.ends,
  );
  const place = { x: (camera.state.virtualWidth - width) / 2, y: middleY - SIZE.height / 2 };
  const id = createCoreFactory(context).createContainer({ ...place, layer: LAYER });
  entityApi.addComponent(id, ['letterSlot', createTween()]);

  const { sprite } = createPartsOf(context, id);
  const end = picture('wbwSlabEnd.png');
  const scaleX = (width - 2 * SIZE.end + 2) / SIZE.piece;
  sprite('middle', { texture: picture('wbwSlabMiddle.png'), x: SIZE.end - 1, scaleX, layer: 0 });
  sprite('left', { texture: end, layer: 1 });
  sprite('right', { texture: end, x: width, scaleX: -1, layer: 1 });
  const ease = backEasing.easeOut;
  createMotions(context).popIn(id, { width, height: SIZE.height }, { delay, duration: SECONDS, ease });
}
