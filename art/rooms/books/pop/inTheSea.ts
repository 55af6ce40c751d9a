import { eyes } from '../../../drawing/figures/face';
import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { nature } from '../../../drawing/pictures/nature';
import { bubble, seabed } from '../../../drawing/sea';
import { box, oval } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { drawRig } from '../../../rigging/preview';
import { ARM_L, ARM_R, held, ZOZIREZI } from '../../zozirezi/figure';
import { flying, hole, lip } from './things';
import { bust, inHole } from './tuft';
import { wearing } from './wearing';

const SAND = '#DCC48E';

/** Her letter; its last word ends in a fright. */
const letter = () =>
  shape(box(-92, -70, 184, 140, 8), C.white, 6, { shade: 0.12 }) +
  stroke(
    'M-70 -42q8 -14 16 0t16 0t16 0t16 0t16 0t16 0M-70 -14q8 -14 16 0t16 0t16 0t16 0t16 0M-70 14q8 -14 16 0t16 0L-18 -6L-2 52L16 0L40 46',
    C.press,
    6,
  );

/** Page 2: near the sand. */
export function inTheSea() {
  const zozirezi = wearing(ZOZIREZI, {
    eyes: () => eyes(0, 0, 108, C.purple, { look: [-0.95, 0.7] }),
    mouth: () => fill(oval(0, 10, 13, 16), C.plum),
    itemL: letter,
  });
  const pose = {
    ...held('L', ARM_L.reach([-136, 70], 1), -6),
    ...held('R', ARM_R.reach([170, -120]), 30),
    body: { rot: 7 },
  };
  return [
    at(-100, -30, seabed(), 1.1),
    many('700,150,.3 744,90,.2 560,60,.24', (x, y, s) => at(x, y, bubble(0), s)),
    fill(oval(900, 722, 270, 26), C.dusk, 0.18),
    at(900, 470, drawRig(zozirezi, pose, { itemL: 'itemL', itemR: 'pencil' }), 1.2),
    at(
      316,
      716,
      hole(SAND, 236, 50) +
        inHole(
          at(0, 122, bust({ eyes: 'open', look: [0.3, -0.95], mouth: 'puffed', ears: -10 }), 1.42),
          236,
        ) +
        lip(SAND, 236, 50),
    ),
    // on his antlers a fish has found a seat
    at(204, 206, nature.fish(), 1.1),
    flying('70,560,14 130,470,9 600,500,13 650,440,9 40,650,10', SAND),
    many('500,300,.4 548,196,.28 500,96,.44 150,250,.24', (x, y, s) => at(x, y, bubble(20), s)),
  ].join('');
}
