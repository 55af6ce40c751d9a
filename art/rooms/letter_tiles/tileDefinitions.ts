import { Resvg } from '@resvg/resvg-js';
import { fontFiles } from '../../drawing/fontFiles';
import { text } from '../../drawing/paint';
import { svgOf } from '../../drawing/raster';
import { backing, LETTER_FONT, metalOf, OUTLINE, placeOf, plate, type Rarity } from '../../drawing/tiles';
import { LETTERS } from './letters';

// The tiles as pages show them: one hidden picture holds them all, and every tile refers to its parts by id. They are
// the same drawings as in the engine's sheets, in a space of 256 by 256.

const RARITIES: readonly Rarity[] = ['common', 'rare', 'mythic'];
const EM = 100;

/** The letters at a size of 100, the middle of their foot at (0, 0). */
function outlineOf(letters: string) {
  const body = text(0, 0, letters, EM, '#000', { font: LETTER_FONT });
  const drawn = new Resvg(svgOf({ width: 256, height: 256, body }), {
    font: { fontFiles: fontFiles(), loadSystemFonts: false },
  }).toString();
  const outline = /<path[^>]* d="([^"]+)"/.exec(drawn)?.[1];
  if (!outline) throw new Error(`No outline for "${letters}"`);
  return outline
    .replace(/-?\d+(\.\d+)?/g, (value) => String(+Number(value).toFixed(1)))
    .replace(/ ?([A-Z]) ?/g, '$1');
}

function glyph(letters: string) {
  const { x, y, size } = placeOf(letters);
  const scale = size / EM;
  const place = `transform="translate(${x} ${y}) scale(${scale})" stroke-width="${+(OUTLINE / scale).toFixed(2)}"`;
  return `<path id="glyph-${letters}" ${place} d="${outlineOf(letters)}"/>`;
}

/** From the top to the foot of a line of writing, in the letters' own measure. */
const FONT_HEIGHT = `gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${-1.078 * EM}" y2="${0.524 * EM}"`;

function lettersOf(rarity: Rarity) {
  const { line, stops } = metalOf(rarity);
  return [
    `<linearGradient id="metal-${rarity}" ${FONT_HEIGHT}>${stops}</linearGradient>`,
    ...LETTERS.map(
      (letters) =>
        `<g id="letter-${rarity}-${letters}"><use href="#glyph-${letters}" fill="none" stroke="${line}" stroke-linejoin="round"/><use href="#glyph-${letters}" fill="url(#metal-${rarity})"/></g>`,
    ),
  ].join('');
}

export const tileDefinitions = () =>
  [
    '<svg xmlns="http://www.w3.org/2000/svg" width="0" height="0" viewBox="0 0 256 256"><defs>',
    ...RARITIES.map((rarity) => `<g id="tile-${rarity}">${backing(rarity)}</g>`),
    `<g id="tile-plate">${plate()}</g>`,
    ...LETTERS.map(glyph),
    ...RARITIES.map(lettersOf),
    '</defs></svg>',
  ].join('\n');
