import { at, fade, fill, shape, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { curve, oval, pebble } from '../../drawing/shapes';
import { between, HEIGHT, share, smooth, WIDTH } from '../film';
import { still } from '../still';
import { explorer, rescuer, spoon } from './cast';
import { radio } from './desert';
import { isTalking } from './script';

const evening = still({ width: WIDTH, height: HEIGHT }, () => {
  const sky = fade('#26264F', '#F0906A', 0, 400);
  const sand = fade('#B8734F', '#6E3C40', 420, HEIGHT);
  const stars = Array.from({ length: 34 }, (_, i) => oval((i * 211) % WIDTH, (i * 97) % 250, 1.4 + (i % 3)));
  return [
    sky.def + fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, sky.url),
    fill(stars.join(''), C.white, 0.7),
    fill(`M0 384H${WIDTH}V480H0Z`, '#3C5C8A') +
      stroke('M80 410H240M420 430H520M900 408H1060M700 446H780', '#F0B08A', 5, 0.7),
    sand.def + fill(`${curve('-40,470 200,446 520,470 860,440 1330,466')}V${HEIGHT}H-40Z`, sand.url),
  ].join('');
});

const boat = still({ width: 420, height: 330, x: -210, y: -270 }, () =>
  [
    stroke('M0 -30V-236', '#6E4A3C', 12),
    shape('M12 -230Q130 -160 120 -50H12Z', '#FFF3DC', 8),
    shape('M-10 -196Q-96 -130 -90 -50H-10Z', C.coral, 7),
    shape('M-176 -36H176Q156 44 96 44H-96Q-156 44 -176 -36Z', '#3D6C9A', 11, {
      inside: fill('M-200 -40H200V-14H-200Z', C.white, 0.85),
    }),
  ].join(''),
);

/** What is left of the pudding: a slice as big as she is. */
const slice = still({ width: 300, height: 260, x: -150, y: -230 }, () =>
  [
    shape(oval(0, 0, 140, 24), '#E9F2F7', 6),
    shape('M-96 -6L-84 -150Q-10 -186 92 -140L104 -6Z', '#E2AE62', 9, {
      inside:
        stroke('M-120 -110Q0 -140 130 -104', '#FFF4E2', 26) +
        stroke('M-120 -54Q0 -76 130 -48', '#B04A62', 22),
    }),
    shape(pebble(-4, -186, 170, 46, 0.6), '#FFF9EE', 6),
    shape(pebble(0, -216, 42, 42, 0.56), C.wrong, 5),
  ].join(''),
);

const WORDS = [
  ['de', 'sert', 478, 100],
  ['des', 'sert', 800, 100],
  ['equat', 'or', 300, 184],
  ['lati', 'tude', 640, 184],
  ['pen', 'insula', 986, 184],
] as const;
const summary = still({ width: WIDTH, height: 240 }, () =>
  WORDS.map(([first, second, x, y]) => {
    const word = `${first}<tspan fill="${C.gold}" dx="5">|</tspan><tspan dx="5">${second}</tspan>`;
    return text(x, y, word, 62, C.white, { font: 'Baloo 2 ExtraBold' });
  }).join(''),
);

const ARRIVED = 2.3;

/** They come with what is left, and with two spoons. */
export function rescue(time: number) {
  const part = smooth(share(time, 0, ARRIVED));
  const x = between(-260, 250, part);
  const isHere = time > ARRIVED;
  const hasSpoon = time > 6.9;
  const sailor = at(
    x + 150,
    628,
    rescuer({
      hasHeadphones: true,
      isTalking: isTalking('station', 'rescue', time),
      look: [0.9, 0],
      mood: time > 8 ? 'glad' : 'calm',
      wings: [20, time > 6.6 ? 100 : 24],
      held: time > 6.6 ? spoon() : undefined,
    }),
    0.62,
  );
  return [
    evening(),
    at(x, 486, boat(), 1.1),
    isHere ? fill(oval(x + 160, 630, 110, 12), C.dusk, 0.25) + sailor : '',
    isHere ? at(640, 640, slice(), 1 + 0.05 * (1 - share(time, ARRIVED, ARRIVED + 0.2))) : '',
    fill(oval(900, 634, 130, 12) + oval(1110, 636, 110, 12), C.dusk, 0.25),
    at(1100, 636, radio(), 0.9),
    hasSpoon ? at(768, 430, spoon(), 0.62, -10) : '',
    at(
      890,
      634,
      explorer(
        { arms: hasSpoon ? [104, 14] : [14, time < 1.6 ? 100 : 16], look: [-0.6, 0] },
        {
          look: [-0.9, 0],
          isTalking: isTalking('explorer', 'rescue', time),
          mood: time > 7.6 ? 'glad' : 'calm',
        },
      ),
      0.5,
    ),
    time > 7.6 ? `<g opacity="${share(time, 7.6, 8.2)}">${summary()}</g>` : '',
  ].join('');
}
