import { at, fade, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf } from '../../drawing/palette';
import { leaf, star } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

type Line = {
  words: string;
  /** The foot of the outer letters; the middle ones stand `arch` higher. */
  y: number;
  arch: number;
  size: number;
};
type Colours = readonly [top: string, foot: string];

/** Heavy rounded letters on a curve: white rim, coloured line, light at the top. */
function letters({ words, y, arch, size }: Line, middle: number, [top, foot]: Colours) {
  const id = `on${words.replace(/\W/g, '')}`;
  const curve = `M0 ${y}Q${middle} ${y - 2 * arch} ${2 * middle} ${y}`;
  const { def, url } = fade(top, foot, y - arch - size * 0.55, y - arch * 0.5);
  const layer = (colour: string, width = 0) =>
    `<text font-family="Baloo 2 ExtraBold" font-size="${size}" text-anchor="middle" fill="${width ? 'none' : colour}"${
      width ? ` stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"` : ''
    }><textPath href="#${id}" startOffset="50%">${words}</textPath></text>`;
  return {
    rim: `<path id="${id}" d="${curve}" fill="none"/>${layer(C.white, size * 0.36)}`,
    face: def + layer(lineOf(foot), size * 0.2) + layer(url),
  };
}

/** Lines that belong together: all rims lie behind all letters. */
export function lettering(width: number, colours: Colours, ...lines: Line[]) {
  const drawn = lines.map((line) => letters(line, width / 2, colours));
  return drawn.map(({ rim }) => rim).join('') + drawn.map(({ face }) => face).join('');
}

const stars = (places: string, colour: string) =>
  many(places, (x, y, r) => shape(star(x, y, r), colour, r / 6, { line: r / 2.6 }));

const GOLD: Colours = ['#fff0a0', '#ffb81c'];
const SILVER: Colours = ['#ffffff', '#aab6cc'];
const BRONZE: Colours = ['#ffd9a8', '#d98040'];
const BLUE: Colours = ['#9adcff', C.blue];
const GREEN: Colours = ['#d4f28a', '#67b53a'];

/** Each 450 by 200. */
export const congratulations = {
  gold: () =>
    lettering(450, GOLD, { words: 'Amazing!', y: 146, arch: 36, size: 98 }) +
    stars('225,170,25 170,178,17 280,178,17', C.gold),
  silver: () =>
    lettering(450, SILVER, { words: 'Great work!', y: 144, arch: 36, size: 79 }) +
    stars('199,170,20 251,170,20', '#dfe5f0'),
  bronze: () =>
    lettering(450, BRONZE, { words: 'Well done!', y: 144, arch: 36, size: 85 }) +
    stars('225,170,21', '#e39a5c'),
  none: () =>
    stroke('M225 194V160', lineOf(C.sprout), 12) +
    stroke('M225 194V160', C.sprout, 6) +
    shape(leaf(225, 170, 36, 22, -58) + leaf(225, 170, 36, 22, 58), C.sprout, 3, { line: 7 }) +
    lettering(450, GREEN, { words: 'Keep going!', y: 142, arch: 36, size: 79 }),
};

const underline = (d: string) => stroke(d, C.white, 14) + stroke(d, C.gold, 7);

/** Over the big number, 283 by 190; the number's middle is to the right of the picture's. */
export const scoreLabel = (first: string, second: string) =>
  at(
    36,
    0,
    underline('M44 176Q130 160 236 172') +
      lettering(
        283,
        BLUE,
        { words: first, y: 84, arch: 12, size: 76 },
        { words: second, y: 150, arch: 12, size: 76 },
      ),
  );

/** 486 by 210. */
export const activityComplete = () =>
  lettering(
    486,
    GREEN,
    { words: 'Activity', y: 94, arch: 18, size: 98 },
    { words: 'complete!', y: 180, arch: 18, size: 98 },
  );

/** 149 by 145. */
export const tick = () =>
  fill('M74 4A69 69 0 1 0 75 4Z', C.white) +
  fill('M74 12A61 61 0 1 0 75 12Z', C.right) +
  stroke('M42 76L66 100L110 50', C.white, 19);
