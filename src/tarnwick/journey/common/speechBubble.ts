import { createPartsOf } from '../../common/parts';
import { QUICKSAND_BOLD_AR } from '../../core/assets/fonts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { createInlineSVG, createInlineSVGsForObj } from '../../ui';
import type { Prefix } from './scene';
import { panel } from './shapes';

const WIDTH = 557;
const HEIGHT = 193;
const STROKE = 10;
const MARGIN = 20;
const ARROW_X = 15; // from the side on which the speaker stands
const COLOUR = '#1a6f96';

const TEXT_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 30,
  textColour: COLOUR,
  wordWrap: true,
  alignH: 'center',
  alignV: 'center',
  maxWidth: WIDTH - 2 * MARGIN,
  maxHeight: HEIGHT - 2 * MARGIN,
} as const;

const dimensionsOf = (prefix: Prefix) => panel(WIDTH, HEIGHT, STROKE, 26, `${prefix}SpeechBubble`);
const arrowKeyOf = (prefix: Prefix) => `${prefix}SpeechBubbleArrow`;

/** Points down to the left; its white inside opens the bubble's lower edge. */
const ARROW = `<svg xmlns="http://www.w3.org/2000/svg" width="141" height="57"><path fill="${COLOUR}" d="M34 1Q34 30 5 46Q0 50 6 53Q84 60 126 1Z"/><path fill="#fff" d="M46 0Q46 24 30 40Q82 40 111 0Z"/></svg>`;

export const speechBubbleAssets = (prefix: Prefix) => [
  ...createInlineSVGsForObj(dimensionsOf(prefix)),
  createInlineSVG({ assetKey: arrowKeyOf(prefix), svg: ARROW }),
];

type Bubble = {
  id: string;
  x: number;
  y: number;
  layer: number;
  text: string;
  visible?: boolean;
  /** On which side below the bubble the speaker stands. */
  speaker: 'left' | 'right';
};

/** A bubble over somebody who speaks; gives the id of its text. */
export function createSpeechBubble(
  { engine }: Pick<Context, 'engine'>,
  prefix: Prefix,
  { id, text, speaker, ...place }: Bubble,
) {
  const { backing, stroke } = dimensionsOf(prefix).svgs;
  const arrow = speaker === 'left' ? { x: ARROW_X, scaleX: 1 } : { x: WIDTH - ARROW_X, scaleX: -1 };
  createCoreFactory({ engine }).createContainer({ id, ...place });
  const parts = createPartsOf({ engine }, id);
  parts.svg('backing', { svgKey: backing.svgKey, layer: 2 });
  parts.svg('stroke', { svgKey: stroke.svgKey, tint: COLOUR, layer: 1 });
  parts.svg('triangle', { svgKey: arrowKeyOf(prefix), ...arrow, y: HEIGHT - STROKE - 1, layer: 3 });
  return parts.text('text', { text, style: TEXT_STYLE, x: MARGIN, y: MARGIN, layer: 4 });
}
