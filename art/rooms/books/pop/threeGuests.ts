import { at, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, lineOf } from '../../../drawing/palette';
import { box, limb, oval } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { elder, walrus, zozirezi } from './guests';
import { patchwork } from './things';
import { withPillow } from './tuft';

const hug = (through: string) => shape(limb(through, 29, 15), C.purple, 8);

const floor = () =>
  fill('M0 0H1200V800H0Z', '#7C4A3A') +
  many('0,0,0 0,100,1 0,200,2 0,300,3 0,400,4 0,500,5 0,600,6 0,700,7', (_, y, i) => {
    const joint = ((i * 337) % 1100) + 60;
    return (
      fill(box(-10, y, 1220, 96, 3), i % 2 ? '#A56E50' : '#9C664A') +
      stroke(`M${joint} ${y}V${y + 96}`, '#7C4A3A', 5)
    );
  }) +
  soft(oval(600, 470, 540, 330), '#D9707A', 8) +
  fill(oval(600, 470, 470, 284), '#F3C77B') +
  fill(oval(600, 470, 400, 236), '#7FB8C9');

/** What they have brought along. */
const traces = () =>
  fill(oval(130, 170, 62, 40) + oval(196, 216, 26, 17) + oval(76, 226, 18, 12), '#6FC3E2', 0.9) +
  stroke('M96 158Q116 142 140 146', C.white, 6, 0.7) +
  at(
    1082,
    640,
    [-36, 36]
      .map(
        (x) =>
          shape(box(x - 28, -64, 56, 128, 28), '#7A4A33', 7) + fill(box(x - 17, -10, 34, 62, 17), '#E8B98A'),
      )
      .join(''),
    1,
    16,
  );

/** Page 6: from above. */
export const threeGuests = () =>
  [
    floor(),
    traces(),
    fill(box(424, 40, 430, 790, 26), C.dusk, 0.28),
    shape(box(400, 14, 400, 820, 26), '#FFF6E6', 10, { shade: 0.14 }),
    shape(box(380, -20, 440, 62, 18), '#4C9FD0', 8),
    // two of her arms go round behind them, four before
    hug('560,280 420,180 268,204 226,290') + hug('640,280 790,140 966,150 1000,270'),
    at(400, 512, walrus(), 1, -8),
    at(804, 706, elder(), 0.84, 8),
    hug('560,360 480,450 360,466 262,410') + hug('640,360 740,470 860,480 940,424'),
    hug('580,390 480,556 350,566 254,510') + hug('620,390 730,570 870,580 956,520'),
    at(600, 296, zozirezi(), 0.96),
    // the blanket has slipped
    shape('M330 620Q420 570 510 606T680 596T900 616Q966 720 950 820H310Q290 710 330 620Z', C.gold, 12, {
      inside:
        patchwork(280, 560, 9, 4, 78) +
        stroke('M430 630Q440 690 424 750M790 630Q780 690 800 760', lineOf('#B98A70'), 6, 0.5),
    }),
    // and he?
    fill(oval(166, 780, 116, 22), C.dusk, 0.24),
    at(156, 784, withPillow({ eyes: 'open', mouth: 'flat', ears: 20 }), 0.66),
  ].join('');
