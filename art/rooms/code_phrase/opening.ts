// The whole base from afar. The game shows its middle first, so the best of it stands there.
import { at, clip, fill, soft, stroke } from '../../drawing/paint';
import { C, mix, tinted } from '../../drawing/palette';
import { bookHouse, bush, cypress, ground, hill, pencil, ruled, tree, tuft } from '../../drawing/scenery';
import { box, curve, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { board, CARDBOARD, glow, lamps, late, tape } from './cardboard';
import { guard, spy, van } from './cast';
import { evening, moon, NIGHT, stars } from './evening';
import { battlements, LIT } from './things';

const WALL = late(CARDBOARD, 0.24);
const SHADE = mix(WALL, C.dusk, 0.14);
const LINE = mix(WALL, C.dusk, 0.34);

/** A lit window, with whoever is at home. */
const pane = (x: number, y: number, width: number, height: number, somebody = '') => {
  const d = box(x - width / 2, y, width, height, width * 0.34);
  return (
    glow(x, y + height / 2, width * 1.5, height * 1.3, 0.5) +
    fill(d, LIT) +
    clip(d, somebody) +
    stroke(d, LINE, 4)
  );
};

const pennant = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}V${y - 46}`, late(C.cream, 0.2), 4) +
  soft(`M${x + 2} ${y - 46}L${x + 40} ${y - 34}L${x + 2} ${y - 22}Z`, late(colour, 0.1), 3);

/** A light that somebody waves about up there. */
const searchlight = (x: number, y: number, degrees: number) => {
  const id = `search${x}`;
  return (
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="-420"><stop stop-color="#FFF2C2" stop-opacity=".42"/><stop offset="1" stop-color="#FFF2C2" stop-opacity="0"/></linearGradient>` +
    at(x, y, fill('M-9 0L-74 -420H74L9 0Z', `url(#${id})`), 1, degrees)
  );
};

const umbrella = (x: number, y: number, width: number, colour: string) => {
  const r = width / 2;
  const body = late(colour, 0.14);
  const rim = [0, 1, 2, 3]
    .map((i) => `Q${x + r - (i + 0.5) * (width / 4)} ${y - 20} ${x + r - (i + 1) * (width / 4)} ${y}`)
    .join('');
  return (
    soft(
      `M${x - r} ${y}Q${x - r * 0.8} ${y - r} ${x} ${y - r * 1.08}Q${x + r * 0.8} ${y - r} ${x + r} ${y}${rim}Z`,
      body,
      6,
    ) +
    stroke(
      `M${x} ${y - r}Q${x - r * 0.5} ${y - r * 0.7} ${x - r / 2} ${y - 8}M${x} ${y - r}V${y - 8}M${x} ${y - r}Q${x + r * 0.5} ${y - r * 0.7} ${x + r / 2} ${y - 8}`,
      mix(body, C.dusk, 0.22),
      3,
    ) +
    fill(oval(x, y - r * 1.1, 6), late(C.gold, 0.1))
  );
};

/** With two of the guards, who look out of the towers. */
function base(left: string, right: string) {
  const far = '-20,330 140,250 330,310 520,236 720,300 930,226 1110,292 1300,240';
  const fields = '-20,420 160,372 400,410 640,380 860,412 1080,366 1300,410';
  const knoll = '-20,640 160,590 330,556 480,540 640,536 800,540 960,558 1120,600 1300,650';
  const road = curve(
    '596,560 684,560 700,592 640,624 470,650 380,690 430,800 180,800 190,700 300,640 470,612 590,592',
    true,
  );
  return [
    evening(),
    stars(),
    moon(1050, 130, 54),
    tinted(
      hill(far, C.haze, '#a4dcd2') +
        hill(fields, C.vale, '#86cc98') +
        ruled(fields, 0.35) +
        many('60,410,.6 98,402,.8 1180,392,.7 1222,398,.9 250,398,.5', (x, y, s) =>
          cypress(x, y, s, '#74c48d'),
        ) +
        bookHouse(150, 462, 0.5, C.orange) +
        bookHouse(1130, 458, 0.54, C.coral),
      NIGHT,
    ),
    searchlight(476, 262, -24) + searchlight(842, 300, 20),
    tinted(hill(knoll, C.meadow, '#3f8a5a') + tree(1010, 584, 1.16) + tree(236, 586, 0.7, '#5cb768'), NIGHT),
    clip(
      `${curve(knoll)}V800H-20Z`,
      fill(road, late(C.paper, 0.34)) + stroke(road, late(C.earth, 0.4), 5, 0.4),
    ),
    // the tree house and its ladder
    soft(box(958, 396, 112, 12, 4), late(C.earth, 0.3), 3) + board(box(972, 324, 84, 74, 4), SHADE),
    soft('M956 330L1014 284L1072 330Z', late(C.sky, 0.2), 5) + pane(1014, 344, 30, 36),
    stroke(
      'M990 408V580M1018 408V580M990 440H1018M990 470H1018M990 500H1018M990 530H1018M990 560H1018',
      late(C.cream, 0.3),
      4,
    ),
    // outer walls
    ground(650, 570, 660),
    board(battlements(336, 960, 458, 572, 34, 20), WALL),
    stroke('M400 462V570M892 462V570', LINE, 3) + tape(372, 520, 46) + tape(918, 508, 46),
    // the left tower under an umbrella
    board(box(426, 262, 102, 308, 4), SHADE) + umbrella(477, 270, 164, C.coral),
    stroke('M426 400H528', LINE, 3) + pane(477, 308, 74, 74, at(477, 433, left, 0.19)),
    pane(477, 440, 38, 48),
    // the right tower under a flower pot
    board(box(790, 300, 104, 270, 4), SHADE),
    soft('M776 306L798 224H886L908 306Z', late('#D97B52', 0.14), 7) +
      soft(box(766, 292, 152, 24, 7), late('#D97B52', 0.06), 5),
    pane(842, 334, 74, 74, at(842, 466, right, 0.2)),
    pane(842, 452, 38, 48),
    // the keep
    board(battlements(538, 782, 342, 572, 35, 22), WALL) + stroke('M538 420H782', LINE, 3),
    pane(592, 380, 34, 30) + pane(728, 380, 34, 30),
    soft(oval(660, 392, 30), LIT, 4) +
      stroke('M660 368V392L676 402', LINE, 5) +
      stroke(oval(660, 392, 30), LINE, 5),
    glow(660, 520, 130, 110, 0.7),
    fill('M604 572V500Q604 440 660 440Q716 440 716 500V572Z', LIT) +
      stroke('M604 572V500Q604 440 660 440Q716 440 716 500V572', LINE, 8) +
      stroke('M626 572V462M660 572V446M694 572V462M606 506H714M604 540H716', late(C.earth, 0.2), 5),
    pencil(590, 574, 96, late(C.gold, 0.16)) + pencil(730, 574, 96, late(C.sky, 0.16)),
    pennant(660, 342, C.gold) +
      pennant(477, 180, C.sky) +
      pennant(352, 458, C.purple) +
      pennant(944, 458, C.coral),
    lamps('528,330 608,344', 10, 3) +
      lamps('712,344 790,330', 10, 3) +
      lamps('340,462 426,420', 14, 4) +
      lamps('894,420 990,404', 14, 4),
    // a den of blankets in front
    soft('M344 592Q352 520 404 506Q462 520 476 592Z', late(C.purple, 0.14), 7) +
      stroke('M404 508Q380 548 376 592M404 508Q432 548 436 592', C.white, 5, 0.3) +
      fill('M392 592Q396 552 404 540Q416 552 420 592Z', LIT) +
      glow(406, 576, 50, 44, 0.5),
    many('560,640,.8 760,610,.7 900,640,.9 1080,690,1 540,720,1.1 800,720,1', (x, y, s) =>
      tuft(x, y, s, '#4A8A7C'),
    ),
    tinted(hill('-20,716 80,724 170,748 240,790', '#3f9a5c', C.deep), NIGHT),
  ].join('');
}

/** What hides the spy in the foreground. */
const hedge = () => tinted(bush(0, 0, 1.5, '#3f9a5c') + bush(134, 8, 1.5, C.leaf), NIGHT);

export const opening = () =>
  base(guard('adversary_1', 'suspicion_loop'), guard('adversary_3', 'suspicion_loop')) +
  at(300, 694, van('idle'), 0.3) +
  at(1088, 812, spy('suspicion_loop'), 0.42) +
  at(1070, 776, hedge());
