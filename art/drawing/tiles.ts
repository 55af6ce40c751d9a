import { clip, fill, shape, stroke, text } from './paint';
import { C, mix } from './palette';
import { box, leaf, oval, star } from './shapes';

// Letter tiles, 256 by 256. Worth shows three times: in colour, in the outline and in what lies behind the letter.

export type Rarity = 'common' | 'rare' | 'mythic';
/** Baked tiles are part of their board for good; invalid ones stand in a word that is none. */
export type Kind = 'regular' | 'baked' | 'invalid';

type Look = { frame: string; board: string; mark: string; top: string; foot: string };
const LOOKS: Record<Rarity, Look> = {
  common: { frame: '#a3adbd', board: '#7d4630', mark: '#8f5539', top: '#ffffff', foot: '#cdd3dc' },
  rare: { frame: '#e0a02f', board: '#7a2f22', mark: '#a8492c', top: '#fff6c4', foot: '#ffc22e' },
  mythic: { frame: '#6a3fc0', board: '#251a5e', mark: '#4a36a6', top: '#e6fbff', foot: '#52ccff' },
};
const changed = (look: Look, to: string, [frame, ground, letter]: readonly [number, number, number]) => ({
  frame: mix(look.frame, to, frame),
  board: mix(look.board, to, ground),
  mark: mix(look.mark, to, ground),
  top: look.top,
  foot: mix(look.foot, to, letter),
});
const lookOf = (rarity: Rarity, kind: Kind) =>
  ({
    regular: () => LOOKS[rarity],
    baked: () => changed(LOOKS[rarity], '#5b3523', [0.62, 0.3, 0.1]),
    invalid: () => changed(LOOKS[rarity], C.wrong, [0.74, 0.3, 0.42]),
  })[kind]();

/** What lies behind the letter: planks, a sun or a star. */
const MARKS: Record<Rarity, (look: Look) => string> = {
  common: ({ mark, board }) =>
    fill('M0 0H256V88Q170 80 120 90T0 86ZM0 174Q90 164 140 172T256 170V256H0Z', mark) +
    stroke('M0 88Q90 82 130 90T256 86M0 172Q80 178 130 170T256 172', mix(board, C.dusk, 0.5), 6),
  rare: ({ mark }) => fill(oval(124, 136, 92), mark),
  mythic: ({ mark }) => fill(star(124, 138, 122, 4, 0.46), mark),
};

const diamond = (x: number, y: number) => `M${x - 26} ${y}L${x} ${y - 26}L${x + 26} ${y}L${x} ${y + 26}Z`;
/** All corners but the upper right one, where the points stand. */
const inCorners = (edge: number, draw: (x: number, y: number) => string) =>
  draw(edge, edge) + draw(edge, 256 - edge) + draw(256 - edge, 256 - edge);

/** What stands out from the frame: nothing, round studs, or diamonds and a pointed crest. */
const ORNAMENTS: Record<Rarity, (metal: string) => string> = {
  common: () => '',
  rare: (metal) =>
    shape(
      inCorners(21, (x, y) => oval(x, y, 18)),
      metal,
      5,
      { line: 10 },
    ),
  mythic: (metal) =>
    shape(leaf(97, 45, 40, 30, -36) + leaf(118, 44, 42, 30, 0) + leaf(139, 45, 40, 30, 36), C.gold, 4, {
      line: 9,
    }) + shape(inCorners(31, diamond), metal, 5, { line: 10 }),
};

export function backing(rarity: Rarity, kind: Kind = 'regular') {
  const look = lookOf(rarity, kind);
  const inset = { common: 4, rare: 8, mythic: 14 }[rarity];
  const size = 256 - 2 * inset;
  const opening = box(inset + 21, inset + 21, size - 42, size - 42, 16);
  return [
    shape(box(inset, inset, size, size, 30), look.frame, 9, { line: 14 - inset / 4 }),
    clip(
      opening,
      fill(opening, look.board) +
        MARKS[rarity](look) +
        fill(`M0 0H256V${inset + 36}H${inset + 36}V256H0Z`, C.dusk, 0.36) +
        (kind === 'invalid'
          ? stroke('M62 0L88 74L52 128L96 186L70 256', mix(look.board, C.dusk, 0.7), 9)
          : ''),
    ),
    fill(`M182 ${inset + 10}H${246 - inset}V62H202Q182 62 182 42Z`, look.frame), // for the points
    ORNAMENTS[rarity](look.foot),
  ].join('');
}

const SIZES = [
  { size: 224, foot: 190 },
  { size: 160, foot: 180 },
] as const;
const SMALL = { size: 112, foot: 168 };

/** Where the letters stand: the middle and the foot of their line, and how large they are. */
export function placeOf(letters: string) {
  const { size, foot } = SIZES[letters.length - 1] ?? SMALL;
  const hangs = /[gjpqy]/.test(letters); // below the line of writing
  return { x: 124, y: hangs ? foot - 30 : foot, size: hangs ? size * 0.92 : size };
}
export const OUTLINE = 24;
export const LETTER_FONT = 'Baloo 2 ExtraBold';

/** The dark line round the letters, and the metal of their faces. */
export function metalOf(rarity: Rarity, kind: Kind = 'regular') {
  const { board, top, foot } = lookOf(rarity, kind);
  const stops = `<stop offset=".3" stop-color="${top}"/><stop offset=".8" stop-color="${foot}"/>`;
  return { line: mix(board, C.dusk, 0.75), stops };
}

/** One letter or several, laid over the backing. */
export function letter(letters: string, rarity: Rarity, kind: Kind = 'regular') {
  const { x, y, size } = placeOf(letters);
  const { line, stops } = metalOf(rarity, kind);
  const glyph = (colour: string, more = '') => text(x, y, letters, size, colour, { font: LETTER_FONT, more });
  const id = `letter-${rarity}-${kind}`;
  return [
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops}</linearGradient>`,
    glyph('none', `stroke="${line}" stroke-width="${OUTLINE}" stroke-linejoin="round"`),
    glyph(`url(#${id})`),
  ].join('');
}

export const tile = (letters: string, rarity: Rarity, kind?: Kind) =>
  backing(rarity, kind) + letter(letters, rarity, kind);

/** What it is worth on a board, in the corner that the frame leaves for it. */
export const points = (amount: number) => text(214, 53, amount, 38, C.white, { font: 'Fredoka SemiBold' });

/** Under the number of such tiles, in the lower left corner. */
export const plate = () => shape(box(2, 174, 100, 80, 14), '#3a7daa', 6, { line: 10 });
