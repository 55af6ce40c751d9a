import { at, clip, fade, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { twinkle } from '../../../drawing/planet';
import { hill } from '../../../drawing/scenery';
import { box, curve, limb, oval, pebble, star } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { drawRig } from '../../../rigging/preview';
import { ELDER } from '../../elder/figure';
import { bee, flying, glow, hole, lip, SOIL } from './things';
import { bust } from './tuft';
import { only } from './wearing';

const NIGHT = '#CAC9F4';

const moonlitWindow = () => {
  const sky = fade('#20366F', '#6F7FC4', 60, 330);
  return (
    soft(oval(200, 196, 168, 168), '#8A7BB8', 8) +
    clip(
      oval(200, 196, 146, 146),
      sky.def +
        fill('M10 0H410V400H10Z', sky.url) +
        many('110,110,5 146,246,4 290,256,4 90,190,4 316,140,5', (x, y, r) => twinkle(x, y, r, '#FFF1C9')) +
        glow(216, 160, 170, 170, 0.6, '#FFF3CC') +
        soft(oval(216, 160, 58), '#FFF0C4', 6) +
        fill(oval(198, 172, 12) + oval(236, 142, 9) + oval(230, 182, 7), '#EBD59A') +
        hill('10,300 130,270 250,300 410,268', '#4A6FA8', '#33558F', 400),
    ) +
    stroke('M200 50V342M54 196H346', '#8A7BB8', 12)
  );
};

/** An open book at the head of the bed. */
const headboard = () =>
  shape('M320 440V156Q320 130 346 126Q520 104 620 150Q720 104 894 126Q920 130 920 156V440Z', '#B5502F', 12) +
  shape('M344 440V160Q520 128 620 176Q720 128 896 160V440Z', '#FFF6E6', 8, {
    line: 8,
    inside: stroke(
      'M620 170V440M372 196Q500 172 594 204M372 232Q500 208 594 240M868 196Q740 172 646 204M868 232Q740 208 646 240',
      '#C9C3DE',
      7,
    ),
  });

const softPillow = () =>
  shape(
    'M372 284Q352 246 396 250Q620 222 844 250Q888 246 868 284Q892 370 868 470H372Q348 370 372 284Z',
    C.white,
    14,
    { shade: 0.12, inside: stroke('M420 290Q440 300 470 296M820 290Q800 300 770 296', '#CFD0EA', 6) },
  );

const blanket = () => {
  const edge =
    'M150 820C150 660 210 546 330 492C420 462 520 474 620 466C720 474 820 462 910 492C1050 520 1190 640 1240 820Z';
  const stitched = curve('196,820 236,680 350,568 620,530 890,568 1060,660 1190,820');
  const stars = many(
    '440,616,22 620,590,20 800,616,22 330,700,28 520,680,28 720,680,28 920,700,28 400,790,32 620,784,34 850,790,32 1060,780,30',
    (x, y, r) => fill(star(x, y, r), '#CFE0FF', 0.9),
  );
  return (
    shape(edge, '#6F95DC', 20, {
      inside: stars + stroke(stitched, C.white, 6, 0.6).replace('/>', ' stroke-dasharray="14 14"/>'),
    }) + shape(limb('320,512 470,480 620,484 770,480 920,512', 32), '#FFF6E6', 9, { shade: 0.14 })
  );
};

/** Earth shows which way he went. */
const steps = () =>
  many('236,690,-30 276,640,20 300,590,-20 356,570,30 400,520,-8', (x, y, degrees) =>
    at(
      x,
      y,
      fill(
        pebble(0, -10, 24, 22, 0.5) + oval(-11, -17, 5) + oval(0, -21, 5) + oval(11, -17, 5),
        '#7A4A38',
        0.85,
      ),
      1,
      40 + degrees,
    ),
  );

/** The window lies on the blanket once more, in light. */
const moonlight = () =>
  at(
    520,
    640,
    fill(oval(0, 0, 170, 92), '#F4F6FF', 0.24) + stroke('M-14 -96L14 96M-176 8H176', '#5F7DC4', 13, 0.5),
    1,
    -6,
  );

/** Page 8: by moonlight, from the foot of a very big bed. */
export function eldersBed() {
  const wall = fade('#8E92D0', '#6A69B0', 0, 460);
  const floor = fade('#7A6AA6', '#54487F', 500, 800);
  const hat = drawRig(only(ELDER, 'hat quill'));
  const handkerchief = shape('M656 398Q740 380 824 398L846 500H634Z', '#FFFDF6', 6, {
    shade: 0.12,
    line: 9,
    inside:
      stroke('M650 412Q740 394 830 412', C.coral, 7) +
      fill(
        many('676,432,6 710,426,6 742,424,6 774,426,6 806,432,6', (x, y, r) => oval(x, y, r)),
        C.coral,
      ),
  });
  const inRoom = [
    // his second-best hat
    fill(oval(1066, 592, 70, 12), C.dusk, 0.3) +
      shape(box(1042, 200, 26, 390, 12) + box(1006, 574, 98, 22, 11), '#8F5B3E', 6) +
      at(1055, 200 + 480, hat, 0.8),
    headboard() + softPillow(),
    at(520, 494, bust({ eyes: 'peeping', look: [0.9, 0.3], mouth: 'small', ears: 6 }), 0.66),
    at(740, 424, bee({ isAsleep: true }), 0.86) + handkerchief,
    blanket() + steps(),
  ].join('');
  const arrival =
    at(94, 650, hole(SOIL, 78, 22) + lip(SOIL, 78, 22)) + flying('40,590,13 150,584,9 36,716,10 120,724,13');
  return [
    wall.def + fill('M0 0H1200V800H0Z', wall.url),
    floor.def + fill('M0 520H1200V800H0Z', floor.url) + stroke('M0 520H1200', '#9A8CC8', 10),
    moonlitWindow(),
    tinted(arrival + inRoom, NIGHT),
    moonlight(),
  ].join('');
}
