// Figure and parachute in one box of 233 by 183. The word is written on the page, from height 27 down.
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { drawRig } from '../../rigging/preview';
import type { Pose, Rig } from '../../rigging/rig';
import { crocodile, type Kind, POSES, penguin } from './figure';

const MIDDLE = 116.5;

/** Each team has a cover of its own; the number is the height of its necks. */
const TEAMS = { crocodile: [crocodile, C.orange, 124], penguin: [penguin, C.purple, 131] } as const;
export type Team = keyof typeof TEAMS;

/** The page, with the covers of its book at both ends. */
const canopy =
  'M4 66C6 14 60 4 116.5 4C173 4 227 14 229 66Q214 56 199 66Q158 78 116.5 78Q75 78 34 66Q19 56 4 66Z';
const covers = 'M0 0H38Q30 34 34 90H0ZM233 0H195Q203 34 199 90H233Z';
const lines =
  stroke('M20 29Q116 24 213 29M20 54Q116 55 213 54', '#CFE6F2', 2) +
  stroke('M52 0Q46 40 49 90', '#F3BDB8', 2);

const page = (cover: string, paper: string = C.white) =>
  shape(canopy, paper, 5, { line: 6, lit: 0.3, shade: 0.14, inside: lines + fill(covers, cover) });

const strings = (hands: number) =>
  stroke(`M14 62L${MIDDLE - 44} ${hands}M219 62L${MIDDLE + 44} ${hands}`, lineOf(C.cream), 2.5);

const figure = (rig: Rig, pose: Pose, face: string, neck: number) =>
  at(MIDDLE, neck, drawRig(rig, pose, { head: face }), 0.27);

function hang(team: Team, kind: Kind, pose: Pose, face: string, paper?: string) {
  const [rig, cover, neck] = TEAMS[team];
  return strings(100) + page(cover, paper) + figure(rig(kind), pose, face, neck);
}

/** Each of the three looks somewhere else. */
const LOOKS = ['calm', 'aside', 'up'] as const;
export const idle = (team: Team, frame: 0 | 1, kind: Kind = 0) =>
  hang(team, kind, frame ? POSES.sway : POSES.drift, LOOKS[kind]);
export const wrong = (team: Team, frame: 0 | 1, kind: Kind = 0) =>
  hang(team, kind, { ...POSES.shake, head: { rot: frame ? 12 : -12, x: frame ? 8 : -8 } }, 'sad', '#FBE3E2');

/** The page tears, and falling is fun. */
export function ripped(team: Team, frame: 0 | 1, kind: Kind = 0) {
  const [rig, cover, neck] = TEAMS[team];
  const tear = 'M116 -20L124 12L110 26L126 40L108 54L120 66L112 90';
  const edge = clip(canopy, stroke(tear, mix(C.white, C.dusk, 0.5), 7));
  const half = (side: -1 | 1) => {
    const torn = clip(`${tear}H${side * 400}V-20Z`, page(cover) + edge);
    const turn = side * (frame ? 14 : 7);
    return at(MIDDLE + side * (frame ? 12 : 7), 70 + frame * 3, at(-MIDDLE * 0.9, -63, torn, 0.9), 1, turn);
  };
  const [x, y] = frame ? [8, 91] : [11, 77]; // where the page's corner has gone
  const loose = stroke(
    `M${x} ${y}Q46 ${y + 10} 74 98M${233 - x} ${y}Q190 ${y + 10} 160 94`,
    lineOf(C.cream),
    2.5,
  );
  return loose + half(-1) + half(1) + figure(rig(kind), POSES.fall, 'glad', neck - 3);
}
