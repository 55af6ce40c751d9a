// The game in the middle of play, and all its places: what the finished scene is held against.
import { hud, largeButton, speaker } from '../../drawing/hud';
import { at, clip, fill, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { guard, spy, van } from './cast';
import { heaven, land } from './evening';
import type { GuardSkin } from './guards';
import { opening } from './opening';
import { PLACES } from './places';

const RIM = '#096999';
const LIGHTS = [
  [8, 0, '#ff0000'],
  [42, 230, '#ff0000'],
  [309.5, 230, '#ffff00'],
  [577, 230, '#00ff00'],
  [841, 0, '#00ff00'],
] as const;

/** The answer panel with the guard's trust on top. */
const panel = (trust: number, words: string) =>
  fill(box(-3, -3, 881, 185, 15), C.white) +
  fill(box(0, 0, 875, 179, 12), C.blue) +
  LIGHTS.map(
    ([x, width, colour], level) =>
      fill(box(x, 8, width + 26, 26, 13), RIM) +
      (level > trust
        ? ''
        : fill(box(x + 2, 10, width + 22, 22, 11), colour) +
          fill(box(x + 8, 13, width + 10, 5, 2.5), C.white, 0.65)),
  ).join('') +
  fill(box(6, 40, 864, 134, 7), RIM) +
  fill(box(8, 42, 860, 130, 5), C.white) +
  text(18, 86, words, 35, RIM, { font: 'Fredoka SemiBold', anchor: 'start' });

/** Spy, van and guard where they stand in play. */
const scene = (
  { hour, gates }: (typeof PLACES)[keyof typeof PLACES],
  skin: GuardSkin,
  move: Parameters<typeof spy>[0],
  speech = 0,
) =>
  heaven(hour) +
  land(hour) +
  at(528, 550, van(speech ? 'hear_phrase' : 'idle', speech), 0.57) +
  gates() +
  at(303, 768, spy(move), 0.68) +
  at(928, 768, guard(skin, move), 0.76);

export const play = () =>
  scene(PLACES.BG_1, 'adversary_1', 'suspicion_loop', 0.5) +
  hud(0.3) +
  at(136, 16, panel(2, 'The snail will wait until it r') + stroke('M443 56V92', RIM, 2.5)) +
  speaker(436, 206) +
  largeButton(536, 206, 'Check');

/** The opening picture and all places, each with the guard whom a child meets there. */
export function places() {
  const views = [
    opening(),
    scene(PLACES.BG_1, 'adversary_1', 'suspicion_loop'),
    scene(PLACES.BG_2, 'adversary_2', 'alert_loop'),
    scene(PLACES.BG_3, 'adversary_4', 'suspicion_loop'),
    scene(PLACES.BG_4, 'adversary_3', 'trust_loop', 0.5),
    scene(PLACES.BG_5, 'adversary_1', 'lose_loop'),
    scene(PLACES.BG_6, 'adversary_2', 'suspicion_loop'),
    scene(PLACES.BG_7, 'adversary_4', 'win_loop', 0.5),
  ];
  return (
    fill('M0 0H1300V1580H0Z', C.white) +
    views
      .map((view, i) =>
        at(10 + (i % 2) * 645, 10 + Math.floor(i / 2) * 391, clip(box(0, 0, 1280, 768, 24), view), 0.496),
      )
      .join('')
  );
}
