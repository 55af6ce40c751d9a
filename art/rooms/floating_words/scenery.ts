// A wreck that has become the school of the small fish. Air rises from its hatch, from a lost ink bottle and
// from the sponges in both corners.
import { at, clip, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { hill } from '../../drawing/scenery';
import { coral, seaGrass } from '../../drawing/sea';
import { box, limb, oval, pebble } from '../../drawing/shapes';

/** Something seen through so much water: 0 near, 1 far. */
const through = (colour: string, far: number) => mix(colour, '#2E93BD', far);

const FAR = 0.5;

function pencilMast(x: number, foot: number, height: number, colour: string, isBroken = false) {
  const wood = through(C.cream, FAR);
  const tip = isBroken
    ? fill(`M-11 2V-16L-4 -6L2 -24L7 -8L11 -18V2Z`, wood)
    : fill('M-11 1L-3 -26Q0 -34 3 -26L11 1Z', wood) + fill('M-4 -20L0 -35L4 -20Z', through(C.dusk, 0.4));
  return at(x, foot - height, tip + soft(box(-11, 0, 22, height, 3), through(colour, FAR), 6));
}

/** The wreck lies on its keel; (0, 0) is the middle of its deck. */
export function wreck() {
  const wood = '#3F7FA8';
  const pale = '#A9DCE4';
  const hull =
    'M-300 -92C-262 -84 -220 -66 -196 -30C-120 -8 60 -8 150 -34C206 -50 250 -78 292 -112C286 -20 250 92 190 176H-214C-266 110 -300 10 -300 -92Z';
  const planks = [18, 52, 86, 120]
    .map((y) => stroke(`M-310 ${y - 40}Q0 ${y + 34} 300 ${y - 52}`, mix(wood, C.dusk, 0.2), 4, 0.7))
    .join('');
  const pupil = (x: number, y: number) =>
    fill(
      `${pebble(x, y - 6, 24, 30)}M${x - 13} ${y - 6}L${x} ${y - 11}L${x + 13} ${y - 6}L${x} ${y - 1}Z`,
      mix(wood, C.dusk, 0.4),
    );
  const window = (x: number, y: number, isEmpty = true) =>
    fill(oval(x, y, 27), mix(wood, C.dusk, 0.24)) +
    fill(oval(x, y, 19), '#FBE3A0') +
    (isEmpty ? '' : clip(oval(x, y, 19), pupil(x, y))) +
    stroke(`M${x - 19} ${y}H${x + 19}M${x} ${y - 19}V${y + 19}`, mix(wood, C.dusk, 0.2), 4);
  const sail =
    'M-96 -252Q0 -236 104 -254Q122 -170 96 -92L70 -112L50 -84L14 -104L-18 -80L-50 -104L-92 -88Q-72 -170 -96 -252Z';
  const lines = [-222, -194, -166, -138]
    .map((y) => stroke(`M-110 ${y}Q0 ${y + 14} 120 ${y - 2}`, through(C.blue, 0.4), 3, 0.5))
    .join('');
  return [
    pencilMast(-146, -14, 230, C.coral, true) + pencilMast(76, -10, 300, C.gold),
    at(
      72,
      0,
      soft(sail, pale, 6) + clip(sail, `${lines}${stroke('M-66 -270V-60', through(C.wrong, 0.5), 3, 0.5)}`),
    ),
    soft(limb('-34,-256 176,-258', 7, 6), wood, 3),
    // the school bell
    soft(limb('-244,-96 -244,-176 -206,-190', 6, 5), wood, 3) +
      soft('M-226 -152C-226 -184 -188 -184 -188 -152L-180 -142H-234Z', through(C.gold, 0.3), 4) +
      fill(oval(-207, -138, 6), through(C.gold, 0.5)),
    soft(limb('262,-92 372,-166', 12, 7), through(C.purple, FAR), 4), // bowsprit
    soft(hull, wood, 10) + clip(hull, planks),
    window(-236, 6) +
      window(-158, 34, false) +
      window(-72, 44) +
      window(16, 44, false) +
      window(104, 32) +
      window(184, 4),
    stroke(
      'M-300 -92C-262 -84 -220 -66 -196 -30C-120 -8 60 -8 150 -34C206 -50 250 -78 292 -112',
      mix(wood, C.white, 0.3),
      10,
    ),
  ].join('');
}

/** An ink bottle, half sunk into the sand; (0, 0) is the middle of its mouth. */
function inkBottle(glass: string) {
  const body = 'M-30 34H30Q74 44 74 84V150H-74V84Q-74 44 -30 34Z';
  return [
    soft(body, glass, 9) + clip(body, fill('M-80 96Q-30 84 0 96T80 92V160H-80Z', mix(glass, C.ink, 0.5))),
    soft(box(-40, 76, 80, 50, 8), through(C.paper, 0.25), 4),
    stroke('M-22 94H22M-22 108H10', through(C.denim, 0.4), 4, 0.6),
    soft(box(-36, 6, 72, 32, 8), mix(glass, C.white, 0.14), 5),
    fill(oval(0, 8, 30, 8), mix(glass, C.dusk, 0.5)),
  ].join('');
}

/** Sponges like organ pipes. */
export function sponges(colour: string) {
  const pipe = (x: number, height: number, r: number, lean: number) =>
    soft(limb(`${x},20 ${x + lean * 0.4},${-height * 0.5} ${x + lean},${-height}`, r * 0.86, r), colour, 7) +
    fill(oval(x + lean, -height - r * 0.2, r * 0.72, r * 0.5), mix(colour, C.dusk, 0.4));
  return pipe(-46, 116, 27, -14) + pipe(50, 92, 25, 16) + pipe(4, 64, 30, 0);
}

/** 1280 by 768. */
export function background() {
  const water = fade('#69C9E2', '#155E85', 0, 768);
  const ray = (x: number, width: number, lean: number, alpha: number) =>
    fill(`M${x} -10h${width}l${lean + width} 640h${-width * 3}Z`, C.white, alpha);
  const footprints = oval(300, 716, 60, 9) + oval(700, 738, 80, 10) + oval(520, 700, 50, 7);
  return [
    water.def + fill('M0 0H1280V768H0Z', water.url),
    ray(60, 50, 150, 0.08) + ray(330, 90, 190, 0.08) + ray(820, 40, 240, 0.07) + ray(980, 90, 200, 0.06),
    hill('-40,470 140,400 330,430 620,470 880,420 1090,372 1320,450', through('#4FB7C9', 0.35), '#2381A8'),
    seaGrass(1086, 410, 0.6, through(C.leaf, 0.55)) + seaGrass(160, 430, 0.5, through(C.leaf, 0.55)),
    at(520, 420, wreck(), 1, 5),
    hill('-40,580 170,540 420,572 700,590 1000,560 1320,540', '#3FA3B8', '#1E769B'),
    coral(1216, 566, 0.8, through(C.coral, 0.4)) + seaGrass(74, 566, 0.56, through(C.leaf, 0.4)),
    hill('-40,676 260,650 560,678 900,652 1320,680', '#E3CF9C', '#B39A6E'),
    fill(footprints, '#B59D74', 0.5),
    at(946, 588, inkBottle(through(C.purple, 0.3)), 0.76, 4) +
      fill(pebble(950, 676, 190, 40, 0.5), '#D3BD8C'),
    at(84, 768, sponges(through(C.coral, 0.16))) + at(1214, 770, sponges(through(C.gold, 0.22))),
    seaGrass(196, 776, 0.8, '#2F9C6C') + seaGrass(1098, 776, 0.84, '#2F9C6C'),
  ].join('');
}
