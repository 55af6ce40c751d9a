// The terrace on which words are served. Far things are pale, and nothing moves but the clouds.
import { at, clip, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bush, paving, pencil } from '../../drawing/scenery';
import { box, oval, pebble } from '../../drawing/shapes';

/** A column of sky, to be stretched sideways. */
export function sky(width = 1) {
  const { def, url } = fade('#86D3EC', '#E9F6EE', 0, 330);
  return def + fill(box(0, 0, width, 340), url);
}

const tent = (x: number, foot: number, width: number, height: number, cover: string) => {
  const w = width / 2;
  return at(
    x,
    foot,
    soft(
      `M${-w} 0L-7 ${-height + 4}Q0 ${-height - 5} 7 ${-height + 4}L${w} 0Z`,
      mix(cover, C.white, 0.1),
      8,
    ) +
      fill(`M${w * 0.1} 0L4 ${-height + 14}L${w - 14} 0Z`, C.white, 0.55) +
      stroke(
        [0.28, 0.46, 0.64].map((t) => `M5 ${-height + 18}L${w * t + 8} 0`).join(''),
        mix(cover, C.dusk, 0.1),
        3,
        0.5,
      ),
  );
};

/** Mountains that are books, left standing open: 1280 by 230. */
export const mountains = () =>
  [
    tent(150, 226, 380, 170, '#B5DCE6'),
    tent(470, 226, 420, 206, '#A9D3E2'),
    tent(850, 226, 400, 184, '#B5DCE6'),
    tent(1150, 226, 420, 212, '#A4CFE0'),
    tent(310, 228, 300, 116, '#9CCBD6'),
    tent(676, 228, 320, 122, '#9CCBD6'),
    tent(1010, 228, 290, 104, '#98C8D3'),
  ].join('');

/** A column of meadow, to be stretched sideways: from y 286 down. */
export function meadow(width = 1) {
  const { def, url } = fade('#A9DFA0', '#7CC56B', 0, 200);
  return def + fill(box(0, 0, width, 482), url) + fill(box(0, 0, width, 4), C.white, 0.4);
}

/** A table for other guests, under a parasol; (0, 0) is its foot. */
export const parasol = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    [
      fill(oval(12, 2, 74, 11), C.dusk, 0.14),
      soft(box(-4, -176, 8, 176, 3), C.earth, 3),
      soft(oval(0, 0, 26, 7), '#8B6B54', 3),
      soft(oval(0, -66, 66, 13), '#F4F8FC', 4) +
        soft('M-66 -66Q0 -40 66 -66L60 -44Q0 -22 -60 -44Z', '#E3EBF2', 4),
      soft(
        'M-100 -126Q-86 -190 0 -190Q86 -190 100 -126Q76 -140 50 -124Q26 -140 0 -124Q-26 -140 -50 -124Q-76 -140 -100 -126Z',
        colour,
        7,
      ),
      fill('M-50 -124Q-40 -176 0 -190Q40 -176 50 -124Q26 -140 0 -124Q-26 -140 -50 -124Z', C.white, 0.5),
    ].join(''),
  );

/** The right half of the terrace, 640 by 445; the left one is the same, mirrored. */
export function terrace() {
  const fence = Array.from({ length: 11 }, (_, i) =>
    pencil(
      34 + i * 58,
      118,
      74 + ((i * 37) % 13),
      [C.coral, C.gold, C.blue, C.purple, C.sprout][i % 5] ?? C.gold,
    ),
  ).join('');
  const stones =
    clip(box(0, 0, 640, 445), at(-640, -323, paving('M0 436H1280V768H0Z', 436, 768, '#F3DFB6'))) +
    fill(box(0, 113, 640, 332), '#F3DFB6', 0.5);
  return clip(
    box(0, 0, 640, 445),
    [
      bush(250, 116, 0.8, '#62B873') + bush(430, 118, 1, '#57AE6B') + bush(598, 118, 1.1, '#4FA564'),
      fence + soft(box(-20, 74, 700, 11, 5), C.cream, 4),
      stones + fill(box(0, 113, 640, 10), C.dusk, 0.12),
      parasol(392, 190, C.coral),
      at(
        566,
        246,
        fill(oval(10, 2, 62, 11), C.dusk, 0.16) +
          soft('M-44 -60H44L34 -6Q32 0 26 0H-26Q-32 0 -34 -6Z', '#E08A5B', 7) +
          soft(box(-50, -72, 100, 18, 8), '#EB9C6E', 4),
      ) +
        at(
          566,
          180,
          soft(pebble(-34, -82, 84, 84) + pebble(34, -86, 88, 88) + pebble(0, -128, 92, 104), C.leaf, 9),
        ),
    ].join(''),
  );
}
