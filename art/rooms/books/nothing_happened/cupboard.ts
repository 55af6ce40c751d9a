import { at, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, oval, pebble, round1 } from '../../../drawing/shapes';
import { glow } from '../../code_phrase/cardboard';
import { elder } from './cast';
import { scatter, wash } from './things';

/** On its hanger; (0, 0) is where the hook holds the rail. */
const coat = (colour: string, width: number, trim: string) =>
  stroke('M0 0Q14 -18 2 -24Q-14 -26 -12 -10M0 0V34', lineOf('#AAB4C8'), 13) +
  stroke('M0 0Q14 -18 2 -24Q-14 -26 -12 -10M0 0V34', '#C3CBDA', 6) +
  shape(
    `M-30 36Q0 22 30 36L${width * 0.5} 74Q${width * 0.66} 90 ${width * 0.68} 240L${width * 0.62} 420H${width * 0.48}L${width * 0.5} 640H${-width * 0.5}L${-width * 0.48} 420H${-width * 0.62}L${-width * 0.68} 240Q${-width * 0.66} 90 ${-width * 0.5} 74Z`,
    colour,
    14,
    {
      inside:
        stroke(
          `M0 30V700M${-width * 0.46} 120L${-width * 0.42} 430M${width * 0.46} 120L${width * 0.42} 430`,
          lineOf(colour),
          6,
          0.6,
        ) + fill(oval(16, 170, 8) + oval(16, 270, 8) + oval(16, 370, 8), trim),
    },
  ) +
  shape('M-34 40Q0 76 34 40L46 62Q0 116 -46 62Z', trim, 6);

const boot = (x: number, y: number) =>
  at(
    x,
    y,
    shape('M-46 -170H40V-60Q96 -54 100 -18V0H-46Z', C.gold, 9, {
      inside: fill('M-60 -16H120V10H-60Z', '#D98A1E'),
    }) +
      shape(box(-54, -184, 102, 26, 12), C.gold, 5) +
      fill(oval(-3, -176, 42, 8), '#8FD0EE') +
      fill(
        'M-46 -178Q-62 -150 -56 -110Q-52 -96 -46 -110Q-44 -150 -38 -172ZM38 -178Q52 -160 50 -130Q46 -118 42 -130Q38 -156 32 -172Z',
        '#A6DBF2',
      ),
  );

/** Out of the cupboard: it rains between the coats, and he puts out a hand. */
export function cupboard() {
  const drops = Array.from({ length: 84 }, (_, i) => {
    const [x, y] = [
      424 + 28 * (i % 12) + 20 * scatter(i),
      286 + 62 * Math.floor(i / 12) + 40 * scatter(i + 200),
    ];
    const isOnFace = Math.hypot((x - 690) / 96, (y - 470) / 84) < 1;
    return isOnFace ? '' : `M${round1(x)} ${round1(y)}l-5 ${round1(20 + 10 * scatter(i + 9))}`;
  }).join('');
  const grey = '#9FB0CC';
  const lid =
    pebble(-130, 4, 190, 120) +
    pebble(0, -50, 250, 180) +
    pebble(130, -4, 190, 128) +
    box(-200, 60, 400, 70, 34);
  const wood = '#7B4F45';
  const door = (s: 1 | -1) => {
    const [inner, outer] = [600 + s * 330, 600 + s * 250];
    return (
      soft(`M${inner} 20L${outer} 70V680L${inner} 760Z`, '#C99066', 6) +
      stroke(`M${inner - s * 20} 74L${outer + s * 14} 110V640L${inner - s * 20} 700Z`, '#E2B088', 5, 0.8)
    );
  };
  return [
    // the bright room
    wash('M-20 -20H1220V820H-20Z', '#FBE9BE', '#F3CF9A', 0, 700),
    stroke(Array.from({ length: 9 }, (_, i) => `M${280 + i * 80} 0V640`).join(''), '#FFF6DC', 34, 0.7),
    fill('M200 640H1000V800H200Z', '#D9A272'),
    at(
      690,
      816,
      elder({
        hat: 'empty',
        eyes: 'up',
        brows: 30,
        mouth: 'small',
        hasGlasses: true,
        arms: ['-74,-286 -190,-230 -246,-262', undefined],
      }),
      0.76,
    ),
    door(-1) + door(1),
    // the cupboard from within
    wash(
      'M-20 -20H272V820H-20ZM928 -20H1220V820H928ZM-20 -20H1220V34H-20Z',
      mix(wood, C.dusk, 0.55),
      mix(wood, C.dusk, 0.72),
    ),
    wash('M272 744H928L1010 820H190Z', mix(wood, C.dusk, 0.3), mix(wood, C.dusk, 0.5), 744, 800),
    glow(600, 420, 520, 420, 0.18),
    stroke('M-20 64H1220', lineOf('#C3CBDA'), 24) + stroke('M-20 64H1220', '#AEB8CC', 13),
    at(300, 64, coat('#4F6FA8', 190, C.cream), 1, 2) + at(120, 64, coat('#A65A6E', 220, C.gold), 1, -2),
    at(900, 64, coat('#5A8F7C', 190, C.cream), 1, -2) + at(1090, 64, coat('#7A63B0', 220, C.coral), 1, 2),
    stroke(drops, '#4FA6DA', 5.5) + stroke('M462 566L450 550M486 558V538M510 566L522 550', '#4FA6DA', 6),
    at(
      590,
      146,
      shape(lid, grey, 12, {
        lit: 0.4,
        inside: fill(
          pebble(-40, -30, 170, 130) + pebble(110, 20, 130, 90) + pebble(-150, 24, 110, 80),
          mix(grey, C.white, 0.22),
        ),
      }),
      0.88,
    ),
    fill(oval(520, 786, 250, 22), '#7CC4E6', 0.85) + fill(oval(350, 782, 40, 5), C.white, 0.6),
    at(440, 786, boot(0, 0), 0.7) + at(560, 796, boot(0, 0), 0.7),
  ].join('');
}
