import { at, fill, stroke } from '../../../drawing/paint';
import { ground } from '../../../drawing/scenery';
import { elder, fenna, penguin, walrus, zozirezi } from './cast';
import { NINE } from './crowd';
import { carpet, clock, planks, wash } from './things';

/** Where the hands have stood every evening for forty years, the face is worn bare. */
const worn = (r: number) =>
  [0.2, 0.1]
    .map((width, i) => {
      const colour = i ? '#C08D57' : '#EACB96';
      return (
        at(0, 0, stroke(`M0 ${r * 0.1}V${r * 0.64}`, colour, r * width), 1, 0) +
        at(0, 0, stroke(`M0 ${r * 0.1}V${r * 0.46}`, colour, r * (width + 0.06)), 1, 15)
      );
    })
    .join('');

/** Everybody looks at their feet. */
export function onTheCarpet() {
  const paper = '#A9D3C0';
  const down = { look: [0, 1] as [number, number] };
  const feet = [
    '-50,120 -120,190 -190,170',
    '50,120 120,190 190,170',
    '-30,130 -70,210 -130,214',
    '30,130 70,210 130,214',
    '-60,100 -90,170 -6,186',
    '60,100 90,170 10,176',
  ];
  return [
    wash('M-20 -20H1220V820H-20Z', paper, '#8FC2B4', 0, 560),
    stroke(Array.from({ length: 19 }, (_, i) => `M${i * 68} 0V560`).join(''), '#BDE0CE', 24, 0.7),
    fill('M-20 520H1220V560H-20Z', '#F5EAD2') + stroke('M-20 520H1220', '#D9C7A3', 4),
    planks(558, '#D6A273', '#A9714B'),
    carpet(470, 690, [1020, 170], '#B4566E', '#F3C98B'),
    at(486, 176, clock(134, 9, 10, worn(134))),
    [110, 262, 426].map((x) => ground(x, 692, 150)).join(''),
    at(
      114,
      694,
      fenna({
        face: { ...down, mood: 'sad' },
        look: [0, 1],
        head: 4,
        ears: [-6, -6],
        hasArmsInFront: true,
        arms: [-26, -26],
      }),
      0.56,
    ),
    at(
      272,
      700,
      walrus({ flipperL: { rot: -14 }, flipperR: { rot: 14 }, face: { y: 8 } }, { eyes: 'sorry' }),
      0.62,
    ),
    at(434, 600, zozirezi(feet, { mood: 'sad', look: [0, 0.9] }), 0.52),
    NINE.map(({ hat }, i) => {
      const x = 548 + i * 40;
      return (
        ground(x, 702 + (i % 2) * 12, 70) +
        at(
          x,
          700 + (i % 2) * 12,
          penguin({ hat, mood: i % 3 ? 'calm' : 'sad', ...down, wings: [-16, -16] }),
          0.36,
        )
      );
    }).join(''),
    ground(1046, 792, 330),
    at(
      1064,
      796,
      elder({
        hat: 'empty',
        eyes: 'left',
        brows: 62,
        mouth: 'small',
        arms: ['-74,-286 -126,-226 -120,-170', '74,-286 126,-226 120,-170'],
      }),
      0.84,
    ),
  ].join('');
}
