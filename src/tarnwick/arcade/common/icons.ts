import { inlineSVG } from '../../core/assets/assetDescriptors';
import { buildRoundedRectangle, createInlineSVGsForObj, svgTypes, uiIcons } from '../../ui';

const icon = (svgKey: string, size: number, path: string) => ({
  width: size,
  height: size,
  svgs: {
    icon: {
      svgKey,
      svgType: svgTypes.ICON,
      svgString: {
        viewBox: '0 0 100 100',
        defs: `<path fill="#fff" fill-rule="evenodd" d="${path}"/>`,
      },
    },
  },
});

export const PLAY_ICON = icon(
  'arcadePlayIcon',
  44,
  'M30 18V82Q30 90 37 86L84 56Q90 50 84 44L37 14Q30 10 30 18Z',
);
export const BOOK_ICON = icon(
  'arcadeBookIcon',
  44,
  'M48 24Q28 10 6 18V80Q28 72 48 86ZM52 24Q72 10 94 18V80Q72 72 52 86Z',
);
export const KEY_ICON = icon(
  'arcadeKeyIcon',
  44,
  'M30 28a22 22 0 1 0 14 39H56V79H70V67H80V79H94V54H51A22 22 0 0 0 30 28ZM30 42a9 9 0 1 1 -.1 0Z',
);

const arrow = (svgKey: string, svgString: typeof uiIcons.NEXT_ARROW_ICON) => ({
  width: 30,
  height: 30,
  svgs: { icon: { svgKey, svgType: svgTypes.ICON, svgString } },
});
export const PREVIOUS_ICON = arrow('arcadePreviousIcon', uiIcons.PREV_ARROW_ICON);
export const NEXT_ICON = arrow('arcadeNextIcon', uiIcons.NEXT_ARROW_ICON);

/** Behind the number of gems. */
export const GEM_PILL = { svgKey: 'arcadeGemPill', width: 150, height: 54 };
const { width, height } = GEM_PILL;
const pill = { totalWidth: width, totalHeight: height, width, height, x: 0, y: 0, radius: height / 2 };

export const ICON_ASSETS = [
  ...[PLAY_ICON, BOOK_ICON, KEY_ICON, PREVIOUS_ICON, NEXT_ICON].flatMap(createInlineSVGsForObj),
  inlineSVG(GEM_PILL.svgKey, buildRoundedRectangle(pill)),
];
