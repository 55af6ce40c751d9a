import { at, clip, fade, fill, litFromAbove, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, curve, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { HORIZON, SURFACE } from './scenery';

// The second world: a harbour town of books in the evening light. Warm air, turquoise water.

const FAR_SEA = '#bfe9d8';
const NEAR_SEA = '#62cfc4';
const LAMP = '#fff3bd';

/** Evening sky over an open sea, 1280 by 768; stands still. */
export function sky() {
  const sea = fade(FAR_SEA, NEAR_SEA, HORIZON, SURFACE);
  const glints =
    '180,484,60 470,476,40 640,500,110 860,482,60 1080,496,90 330,512,120 560,538,150 980,530,120 120,550,90 1200,552,80';
  const path = [0, 1, 2, 3, 4, 5]
    .map((i) => box(640 - 56 + i * 5 - 20 * (i % 2), 470 + i * 18, 112 - i * 8, 7, 3.5))
    .join('');
  return [
    `<linearGradient id="eveningAir" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="${HORIZON}"><stop stop-color="#8db6ee"/><stop offset=".55" stop-color="#d8d3f2"/><stop offset="1" stop-color="#ffe3c2"/></linearGradient>${fill(`M0 0H1280V${HORIZON}H0Z`, 'url(#eveningAir)')}`,
    `<radialGradient id="eveningSun"><stop stop-color="#fff6d8" stop-opacity=".95"/><stop offset="1" stop-color="#ffe6d2" stop-opacity="0"/></radialGradient>${fill(oval(640, HORIZON - 20, 560, 330), 'url(#eveningSun)')}`,
    clip(`M0 0H1280V${HORIZON}H0Z`, fill(oval(640, HORIZON - 8, 74), '#fffdf0')),
    sea.def + fill(`M0 ${HORIZON}H1280V768H0Z`, sea.url),
    fill(`M0 ${HORIZON}H1280V${HORIZON + 3}H0Z`, C.white, 0.6),
    fill(path, '#fffbe2', 0.62),
    many(glints, (x, y, width) => stroke(`M${x} ${y}h${width}`, C.white, 3, 0.34)),
  ].join('');
}

type House = readonly [x: number, width: number, height: number, cover: string, roof?: 'pages' | 'flat'];

/** A book that stands on the quay: its back is a house front, with lights in it. */
const bookTower = (foot: number, [x, width, height, cover, roof]: House) => {
  const pale = mix(cover, '#ffeede', 0.6);
  const top = foot - height;
  const middle = x + width / 2;
  const windows = Array.from(
    { length: Math.floor((height - 44) / 26) },
    (_, i) => box(middle - 9, top + 24 + i * 26, 7, 11, 3) + box(middle + 2, top + 24 + i * 26, 7, 11, 3),
  );
  return (
    soft(box(x, top, width, height, 4), pale, 5) +
    fill(box(x, top + 9, width, 5) + box(x, foot - 16, width, 4), mix(pale, C.white, 0.5)) +
    (roof === 'pages'
      ? soft(
          `M${x - 6} ${top + 3}L${middle} ${top - 24}L${x + width + 6} ${top + 3}Z`,
          mix(C.coral, '#ffeede', 0.52),
          4,
        )
      : '') +
    fill(windows.join(''), LAMP)
  );
};

/** A ruler with a clock: every harbour needs to know what time it is. */
const clockTower = (x: number, foot: number) => {
  const body = mix(C.gold, '#ffeede', 0.56);
  const marks = Array.from({ length: 10 }, (_, i) => `M${x - 17} ${foot - 8 - i * 8}h${i % 5 ? 7 : 12}`).join(
    '',
  );
  return (
    soft(box(x - 17, foot - 118, 34, 118, 3), body, 5) +
    stroke(marks, mix(body, C.dusk, 0.3), 2, 0.7) +
    soft(`M${x - 21} ${foot - 116}L${x} ${foot - 152}L${x + 21} ${foot - 116}Z`, C.cream, 4) +
    fill(`M${x - 6} ${foot - 142}L${x} ${foot - 152}L${x + 6} ${foot - 142}Z`, mix(C.dusk, C.white, 0.2)) +
    soft(oval(x, foot - 98, 13), '#fffdf4', 2) +
    stroke(`M${x} ${foot - 106}V${foot - 92}`, mix(C.dusk, C.white, 0.25), 2.4)
  );
};

/** A paper boat with its sail, the same on both sides. */
const paperBoat = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    fill(oval(0, 4, 66, 6), C.white, 0.45) +
      fill('M0 -70L34 -11H-34Z', '#fffdf6') +
      fill('M0 -70L12 -11H-12Z', '#f3dccb') +
      fill('M-64 -22L-36 -12H36L64 -22L44 6H-44Z', C.white) +
      fill('M-44 6L-36 -12H36L44 6Z', '#f6e2d2'),
    size,
  );

/** 750 by 276: the town on its quay; a boat at the right edge, half of which the mirror image adds. */
export const town = () =>
  litFromAbove(() => {
    const foot = 158;
    const houses: House[] = [
      [168, 46, 92, C.purple],
      [210, 36, 66, C.blue, 'pages'],
      [242, 52, 106, C.coral],
      [290, 40, 74, C.leaf, 'pages'],
      [326, 34, 94, C.denim],
      [356, 54, 60, C.orange, 'pages'],
      [406, 38, 82, C.purple],
    ];
    const quay = mix('#c98f7a', '#ffeede', 0.45);
    return clip(
      box(0, 0, 750, 276),
      [
        fill(oval(290, foot + 22, 236, 11), C.white, 0.45),
        houses.map((house) => bookTower(foot, house)).join(''),
        clockTower(122, foot),
        soft(box(76, foot - 2, 392, 22, 5), quay, 5),
        stroke(
          Array.from({ length: 9 }, (_, i) => `M${118 + i * 40} ${foot + 2}v14`).join(''),
          mix(quay, C.dusk, 0.2),
          2,
          0.6,
        ),
        paperBoat(548, foot + 8, 0.5),
        paperBoat(750, foot + 14, 0.86),
      ].join(''),
    );
  });

/** A bathing hut: a striped book under an open one. */
const hut = (x: number, foot: number, colour: string) => {
  const pale = mix(colour, C.white, 0.6);
  const body = `M${x - 23} ${foot}V${foot - 54}L${x} ${foot - 76}L${x + 23} ${foot - 54}V${foot}Z`;
  return (
    soft(body, '#fffaf0', 4) +
    clip(body, fill([0, 1, 2].map((i) => box(x - 23 + i * 17, foot - 80, 8.5, 82)).join(''), pale)) +
    soft(`M${x - 9} ${foot}V${foot - 28}a9 9 0 0 1 18 0V${foot}Z`, mix(colour, C.white, 0.42), 2) +
    soft(
      `M${x - 33} ${foot - 50}L${x} ${foot - 82}L${x + 33} ${foot - 50}L${x + 27} ${foot - 45}L${x} ${foot - 70}L${x - 27} ${foot - 45}Z`,
      mix(colour, C.white, 0.5),
      3,
    )
  );
};

const parasol = (x: number, foot: number, colour: string) =>
  soft(box(x - 2, foot - 66, 4, 66), mix(C.earth, C.white, 0.4), 2) +
  soft(
    `M${x - 42} ${foot - 52}Q${x} ${foot - 104} ${x + 42} ${foot - 52}Q${x + 28} ${foot - 60} ${x + 14} ${foot - 52}Q${x} ${foot - 60} ${x - 14} ${foot - 52}Q${x - 28} ${foot - 60} ${x - 42} ${foot - 52}Z`,
    mix(colour, C.white, 0.56),
    4,
  );

/** 1250 by 175, shown side by side: two jetties on pencils, so pale that everything shows on them. */
export const jetties = () =>
  litFromAbove(() => {
    const deck = 132;
    const jetty = (from: number, to: number) => {
      const posts = Array.from(
        { length: Math.floor((to - from) / 74) + 1 },
        (_, i) => from + 22 + i * 74,
      ).filter((x) => x < to - 10);
      const wood = '#e7c9a4';
      return (
        posts
          .map((x) =>
            fill(box(x - 6, deck + 6, 12, 60), mix([C.gold, C.coral, C.blue][x % 3] ?? C.gold, C.white, 0.5)),
          )
          .join('') +
        soft(box(from, deck, to - from, 13, 4), wood, 4) +
        stroke(
          Array.from(
            { length: Math.floor((to - from) / 37) },
            (_, i) => `M${from + 18 + i * 37} ${deck + 2}v9`,
          ).join(''),
          mix(wood, C.dusk, 0.2),
          2,
          0.6,
        )
      );
    };
    const lights = curve('566,98 640,122 720,98');
    return clip(
      box(0, 0, 1250, 175),
      [
        hut(214, deck, C.coral) + hut(278, deck, C.blue) + hut(342, deck, C.gold),
        parasol(470, deck, C.coral),
        [566, 720]
          .map((x) => soft(box(x - 4, deck - 44, 8, 46, 4), mix(C.purple, C.white, 0.56), 2))
          .join(''),
        stroke(lights, mix(C.earth, C.white, 0.4), 2, 0.8),
        many(
          '600,112,4 640,121,4 682,112,4',
          (x, y, r) => fill(oval(x, y, r * 2.4), LAMP, 0.4) + fill(oval(x, y + 2, r), LAMP),
        ),
        jetty(160, 596) + jetty(694, 1120),
        hut(1040, deck, C.leaf) + parasol(860, deck, C.blue) + hut(960, deck, C.purple),
        jetty(694, 1120),
      ].join(''),
    );
  });

/** The sea from its surface down, as a column. */
export function water(width: number) {
  const { def, url } = fade('#49c6c0', '#176b8a', 0, 175);
  return def + fill(`M0 0H${width}V175H0Z`, url);
}
