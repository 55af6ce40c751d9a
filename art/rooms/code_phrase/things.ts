// What the places of the base are furnished with.
import { at, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { ground, lyingBook, tuft } from '../../drawing/scenery';
import { box, curve, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { CARDBOARD, glow, late } from './cardboard';

export const WALL = late(CARDBOARD, 0.36);

export const LIT = '#FFDF9A';

/** Battlements cut out of a box: from x to x, with the height of their teeth. */
export function battlements(left: number, right: number, top: number, foot: number, tooth = 54, deep = 34) {
  let d = `M${left} ${foot}V${top}`;
  for (let x = left, i = 0; x < right; x += tooth, i++) {
    const to = Math.min(right, x + tooth);
    d += i % 2 ? `V${top + deep}H${to}` : `V${top}H${to}`;
  }
  return `${d}V${foot}Z`;
}

/** A wall with a doorway cut out of it. */
export const wallWith = (door: string, body: string) => {
  const id = `wall${door.replace(/\W+/g, '')}`;
  return `<clipPath id="${id}"><path d="M-20 -20H1300V640H-20Z${door}" clip-rule="evenodd"/></clipPath><g clip-path="url(#${id})">${body}</g>`;
};

export const lawn = () => {
  const top = '-20,604 200,592 420,598 640,590 860,598 1080,590 1300,602';
  const { def, url } = fade('#6FA38B', '#33566F', 590, 768);
  return [
    def + fill(`${curve(top)}V788H-20Z`, url),
    stroke(curve(top), '#B9D6B0', 4, 0.5),
    many('96,650,.8 1210,644,.9 610,742,.9 196,736,.9 1130,748,.9 690,676,.7', (x, y, s) =>
      tuft(x, y, s, '#4E8580'),
    ),
  ].join('');
};

export const floor = (top: string, foot: string, line: string) => {
  const edge = '-20,600 320,594 640,598 960,594 1300,600';
  const { def, url } = fade(top, foot, 590, 768);
  return def + fill(`${curve(edge)}V788H-20Z`, url) + stroke(curve(edge), line, 4, 0.5);
};

export const rug = (x: number, y: number, width: number, colours: readonly string[]) =>
  colours
    .map((colour, i) =>
      fill(oval(x, y, (width / 2) * (1 - i * 0.17), width * 0.1 * (1 - i * 0.17)), colour, 0.75),
    )
    .join('');

export const pile = (x: number, y: number, sizes: readonly (readonly [number, string])[]) =>
  ground(x, y, (sizes[0]?.[0] ?? 0) * 1.3) +
  sizes
    .map(([width, colour], i) =>
      lyingBook(x - width / 2 + (i % 2) * 7, y - 22 * (i + 1), [width, 22], late(colour, 0.24), {
        pages: late('#FFF8E8', 0.2),
      }),
    )
    .join('');

export const lantern = (x: number, y: number) =>
  glow(x, y - 30, 130, 120, 0.55) +
  soft(box(x - 20, y - 52, 40, 46, 10), '#FFE7A6', 5) +
  soft(box(x - 25, y - 10, 50, 12, 5), late(C.blue, 0.3), 3) +
  soft(box(x - 22, y - 62, 44, 13, 5), late(C.blue, 0.3), 3) +
  stroke(`M${x - 14} ${y - 62}Q${x} ${y - 94} ${x + 14} ${y - 62}`, late(C.blue, 0.3), 5);

export const cushion = (x: number, y: number, size: number, colour: string, degrees = 0) =>
  at(
    x,
    y,
    soft(
      `M${-size} ${-size * 0.5}Q0 ${-size * 0.74} ${size} ${-size * 0.5}Q${size * 1.1} 0 ${size} ${size * 0.42}Q0 ${size * 0.66} ${-size} ${size * 0.42}Q${-size * 1.1} 0 ${-size} ${-size * 0.5}Z`,
      late(colour, 0.26),
      7,
    ) + fill(oval(0, 0, size * 0.08), late(C.dusk, 0.1), 0.5),
    1,
    degrees,
  );

export const cap = (x: number, y: number, r: number, colour: string) =>
  soft(oval(x, y, r), late(colour, 0.3), 4) +
  stroke(oval(x, y, r * 0.62), mix(late(colour, 0.3), C.white, 0.3), 3);
