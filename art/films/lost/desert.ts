import { at, fade, fill, glow, shape, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, curve, oval } from '../../drawing/shapes';
import { between, HEIGHT, share, smooth, WIDTH } from '../film';
import { still } from '../still';
import { explorer, slip } from './cast';
import { isTalking } from './script';

const wash = (d: string, top: string, foot: string, from: number, to: number) => {
  const { def, url } = fade(top, foot, from, to);
  return def + fill(d, url);
};
const dune = (skyline: string, top: string, foot: string, from: number) =>
  wash(`${curve(skyline)}V${HEIGHT}H-40Z`, top, foot, from, HEIGHT) +
  stroke(curve(skyline), mix(top, C.white, 0.5), 4, 0.7);

const STRIPES = ['#E4574F', '#FFF0D0', '#E4574F', '#FFF0D0', '#E4574F', '#FFF0D0'];

/** A balloon that will not fly again, over the back of a dune. */
const balloon = () => {
  const cloth = curve(
    '-330,40 -300,-70 -210,-150 -110,-120 -30,-176 90,-120 190,-130 280,-50 330,36 200,60 60,44 -80,66 -220,50',
    true,
  );
  const bands = STRIPES.map((colour, i) =>
    fill(
      `M${-340 + i * 118} 90C${-320 + i * 100} -40 ${-260 + i * 90} -120 ${-120 + i * 54} -210H${0 + i * 54}C${-150 + i * 90} -110 ${-200 + i * 104} -30 ${-222 + i * 118} 90Z`,
      colour,
    ),
  );
  return [
    fill(oval(40, 62, 370, 22), C.dusk, 0.2),
    shape(cloth, STRIPES[1] ?? C.white, 14, { inside: bands.join(''), shade: 0.3 }),
    stroke(
      'M-210 -146C-180 -60 -200 -10 -220 46M-30 -172C0 -90 -40 -20 -78 60M188 -128C150 -60 190 0 204 56',
      '#8E2F3E',
      5,
      0.5,
    ),
  ].join('');
};
const basket = () =>
  stroke('M-62 -84L-150 -190M62 -84L30 -200M-62 -84L-60 -190', '#8A5A3C', 5) +
  shape(box(-72, -92, 144, 96, 16), '#B97B47', 9, {
    inside: stroke(
      'M-80 -68H80M-80 -44H80M-80 -20H80M-48 -100V10M-16 -100V10M16 -100V10M48 -100V10',
      mix('#B97B47', C.dusk, 0.35),
      5,
    ),
  }) +
  shape(box(-80, -102, 160, 22, 10), '#D79A5B', 5);

/** A suitcase with an aerial; it stands on (0, 0). */
export const radio = () =>
  stroke('M52 -78L96 -240', '#6B7690', 6) +
  fill(oval(96, -242, 8), C.wrong) +
  shape(box(-84, -96, 168, 96, 14), '#4F6B8C', 9, {
    inside:
      fill(box(-66, -78, 62, 52, 8), '#2B3C57') +
      stroke('M-58 -62H-12M-58 -50H-12M-58 -38H-12', '#9FC3D8', 4),
  }) +
  fill(oval(30, -62, 14) + oval(62, -62, 10), C.gold) +
  stroke('M18 -26H70', '#9FC3D8', 7);

export const land = still({ width: WIDTH, height: HEIGHT }, () =>
  [
    wash(`M0 0H${WIDTH}V${HEIGHT}H0Z`, '#E98F55', '#FFE7B5', 0, 430),
    glow(1030, 306, 460, '#FFF6D0', 0.85),
    fill(oval(1030, 306, 66), '#FFFBE8'),
    dune('-40,372 120,330 300,366 520,318 760,372 980,336 1330,380', '#F4C583', '#E2995F', 320),
    dune('-40,430 160,420 420,452 640,396 800,372 960,410 1330,470', '#EBAC68', '#CB7645', 370),
    wash('M800 372Q880 420 860 520Q1000 480 1330 520V470Q1120 440 960 410Z', '#C97F52', '#C97F52', 370, 520),
    at(300, 470, balloon(), 0.86),
    at(560, 512, basket(), 0.9, 14),
    dune('-40,520 200,500 520,536 860,520 1330,560', '#E3995A', '#A95636', 500),
    stroke(
      'M60 600Q200 582 340 602M700 590Q860 574 1010 596M300 668Q480 650 640 672M900 660Q1060 644 1230 668',
      '#F4C07E',
      5,
      0.5,
    ),
  ].join(''),
);

const title = still({ width: WIDTH, height: HEIGHT }, () => {
  const line = (y: number, words: string, size: number) =>
    text(640, y + 5, words, size, '#7A2E3A', { font: 'Baloo 2 ExtraBold', more: 'fill-opacity=".55"' }) +
    text(640, y, words, size, '#FFF8E4', { font: 'Baloo 2 ExtraBold' });
  return line(176, 'One S Too Many', 130);
});

export const REPORT = ['MAYDAY! LOST', 'IN THE DESSERT'];
const TYPED = { from: 5.2, to: 8.2 };

/** She says it well, and writes it with one letter too many. */
export function desert(time: number) {
  const isTyping = time > TYPED.from && time < TYPED.to;
  const beat = isTyping ? Math.floor(time * 5) % 2 : 0;
  const typed = share(time, TYPED.from, TYPED.to) * REPORT.join('').length;
  const down = smooth(share(time, TYPED.from - 0.5, TYPED.from));
  return [
    land(),
    time < 2.5 ? `<g opacity="${1 - share(time, 2.2, 2.5)}">${title()}</g>` : '',
    fill(oval(760, 640, 150, 14) + oval(1000, 640, 120, 12), C.dusk, 0.22),
    at(980, 640, radio(), 1.05),
    at(
      800,
      640,
      explorer(
        isTyping
          ? { lean: 8, head: 4, arms: [20, 58 + beat * 7], look: [0.7, 0.5] }
          : { arms: time < 2.6 ? [10, 10] : [14, 62], look: [0.5, 0] },
        { look: isTyping ? [0.8, 0.8] : [0.3, 0], isTalking: isTalking('explorer', 'desert', time) },
      ),
      0.5,
    ),
    down > 0 ? at(400, between(-160, 150, down), slip(REPORT, Math.floor(typed)), 1, -2) : '',
  ].join('');
}
