import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import type { Context } from '../../core/context';
import { randomNumber } from '../../core/helpers/randomUtils';
import type { LetterTable } from '../common/letter_slots';
import { picture, SFX_CLICK, SFX_STONE_DROPS } from './assets';

const SIZE = { width: 58, height: 66 };
const GAP = { x: 40, y: 55 };
const MOST_IN_A_ROW = 10;
/** The sheet of water in which they lie. */
const WATER = { top: 40, height: 330 };
/** Above it there is the book from which the river comes. */
const HIGHEST = 98;

/** In one row or two, but not too neatly. */
function scatter(count: number, { engine, tarnwick }: Context) {
  const { virtualWidth } = engine.getSingleton('camera').state;
  const rows = Math.ceil(count / MOST_IN_A_ROW);
  const inFirstRow = Math.ceil(count / rows);
  const left = (virtualWidth - inFirstRow * SIZE.width - (inFirstRow - 1) * GAP.x) / 2;
  const top = WATER.top + (WATER.height - rows * SIZE.height - (rows - 1) * GAP.y) / 2;
  const [highest, lowest] = tarnwick.meta.isLowResolutionPhone ? [11, 14] : [-50, 5];
  return Array.from({ length: count }, (_, i) => ({
    x: left + (i % inFirstRow) * (SIZE.width + GAP.x) + randomNumber(-20, 20),
    y: Math.max(
      HIGHEST,
      top + Math.floor(i / inFirstRow) * (SIZE.height + GAP.y) + randomNumber(highest, lowest),
    ),
  }));
}

/** Letters on river stones, and a row of hungry stone frogs. */
export const STONES: LetterTable = {
  size: SIZE,
  picture: picture('wbwLetterBacking.png'),
  style: { fontFamily: SCHOOL_FONT_AR, fontSize: 55, textColour: '#535353' },
  layer: 40,
  row: { width: 108, gap: 5, edge: 2, middleY: 430, letter: { x: 25, y: -81.5 } },
  slot: {
    picture: picture('wbwTotemDefault.png'),
    glow: picture('wbwTotemGlow.png'),
    offset: { x: -25, y: -35 },
    layer: 23,
    gives: 6,
  },
  catches: [370, 533],
  pushes: 58,
  homes: scatter,
  sounds: {
    pick: { oneOf: [SFX_CLICK], volume: 0.8 },
    intoSlot: { oneOf: SFX_STONE_DROPS, volume: 0.3 },
  },
};
