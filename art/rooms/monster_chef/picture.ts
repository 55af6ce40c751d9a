// The kitchen in the middle of play, for the eye: nothing here becomes an asset.
import { hud } from '../../drawing/hud';
import { at, fill, flip, text } from '../../drawing/paint';
import { tinted } from '../../drawing/palette';
import { cloud } from '../../drawing/scenery';
import { box } from '../../drawing/shapes';
import { spark } from '../../drawing/things';
import { drawMoment, drawRig } from '../../rigging/preview';
import { BASICS, FACE_ITEMS } from '../avatar/costumes';
import { dressed } from '../avatar/dressed';
import { pose } from '../avatar/stance';
import { DODO } from '../dodo_vidured/figure';
import { MOVES } from '../dodo_vidured/moves';
import * as scene from './dining';
import * as kitchen from './kitchen';
import { bubble, steam } from './particles';
import { COOKWARE, tin, wand } from './things';

const BRICKS = [
  [96, 40],
  [214, 40],
  [156, 82],
  [30, 132],
  [190, 214],
  [74, 256],
  [330, 60],
  [286, 108],
  [446, 26],
  [1180, 250],
  [860, 150],
  [904, 108],
  [1030, 60],
  [1150, 104],
  [1082, 142],
  [1186, 176],
  [1000, 20],
] as const;

const CANS = [
  'm',
  'a_e',
  'ch',
  't',
  'i_e',
  'k',
  'sh',
  'oa',
  'l',
  'b',
  'o',
  'th',
  'u_e',
  'n',
  'ee',
  'r',
  'ck',
  'e',
];

const letters = (x: number, y: number, words: string, size = 30) =>
  text(x, y + size * 0.34, words, size, '#000000', { font: 'ABeeZee' });

const can = (x: number, y: number, words: string, colour = '#ffffff', scale = 1) =>
  at(x, y, tinted(tin(), colour) + letters(47.5, 31, words), scale);

/** A sound has just gone into the pot. */
export function cooking(wall = '#9dbfbf') {
  const cook = dressed([BASICS[0], BASICS[4], FACE_ITEMS[2]]);
  const pots = [
    ['frypan', 304, 328, 1],
    ['pot2', 642, 331, 1],
    ['pot1', 802, 320, 0.85],
    ['kettle', 973, 330, 1],
  ] as const;
  return [
    fill(box(0, 0, 1280, 310), wall),
    BRICKS.map(([x, y]) => at(x, y, kitchen.brick())).join('') + at(1090, 214, kitchen.bookworm(), 1.3),
    at(0, 298, kitchen.rearWall(1280)),
    at(0, 563, kitchen.floor()),
    at(428, 430, drawRig(cook, pose({ arms: [6, 6], head: 4, look: [0.5, 0.2] })), 0.5),
    at(120, 340, kitchen.stoveEnd()) +
      at(1152, 340, flip(kitchen.stoveEnd)) +
      at(166, 340, kitchen.stoveMiddle(941)),
    at(121, 298, kitchen.stoveTop()),
    pots.map(([skin, x, y, size]) => at(x, y, drawRig(COOKWARE, {}, {}, skin), size)).join(''),
    [
      [296, 252, 0.7, 0.5],
      [286, 218, 1, 0.36],
      [300, 178, 1.3, 0.2],
      [806, 196, 0.7, 0.5],
      [818, 164, 1, 0.3],
      [973, 206, 0.6, 0.5],
      [982, 172, 0.9, 0.36],
      [972, 130, 1.2, 0.2],
    ]
      .map(([x = 0, y = 0, size = 1]) => at(x, y, steam(), size * 1.2))
      .join(''),
    ['sh', '', '', '']
      .map((sound, i) => can(425.6 + 108.625 * i, 389, sound, i ? '#454e65' : '#daf0fb'))
      .join('') + at(425.6 + 108.625 * 3, 389, wand()),
    CANS.map((sound, i) =>
      sound === 'sh' ? '' : can(154 + 108.625 * (i % 9), 527 + 78.625 * Math.floor(i / 9), sound),
    ).join(''),
    at(600, 236, bubble(9)) + at(676, 226, bubble(7)),
    [
      [566, 232, 0.9, -14],
      [722, 216, 1.1, 12],
      [698, 166, 0.8, 30],
      [560, 176, 0.7, 8],
    ]
      .map(([x = 0, y = 0, size = 1, degrees]) => spark(x, y, 17 * size, degrees))
      .join(''),
    can(735, 40, 'sh', '#ffffff', 1.1),
    letters(660, 92, 'sh', 47) + letters(618, 140, 'sh', 42) + letters(624, 206, 'sh', 37),
    hud(0.25, true),
  ].join('');
}

/** The cooked word is on the table. */
export function dining() {
  const served = at(438, 450, at(0, 0, tinted(tin(270), '#4cb963'), 1.1) + letters(148.5, 37, 'shake'));
  return [
    scene.sky(1280),
    cloud(250, 110, 0.8) + cloud(1010, 90, 0.6, 0.8) + cloud(640, 60, 0.5, 0.7),
    at(0, 82, scene.mountains()),
    at(0, 286, scene.meadow(1280)),
    at(640, 323, scene.terrace()) + at(640, 323, flip(scene.terrace)),
    at(728, 650, drawMoment(DODO, MOVES.eatWord3, 0.78), 0.74),
    served,
    hud(0.25, true),
  ].join('');
}
