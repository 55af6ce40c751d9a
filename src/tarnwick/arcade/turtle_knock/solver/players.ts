import { seededRandom } from '../../../core/helpers/randomUtils';
import { toPixels } from '../../../physics';
import { aimAt, MAX_CANNON_ANGLE, MIN_CANNON_ANGLE } from '../cannon';
import { CANNON_X_POS, CANNON_Y_POS } from '../constants';
import { isDynamic, isTurtle } from '../pobs/pob';
import type { Level, PobType } from '../pobs/pobTypes';
import { topOf, viewOf } from '../scene/view';
import { type Round, startRound } from './round';

const QUIET_SPEED = 0.05; // metres a second
const QUIET_STEPS = 15;
const LONGEST_SHOT_STEPS = 420;
const LONGEST_END_STEPS = 2000;

const BALL_SPEED = 9.18 * 200; // pixels a second
const GRAVITY = 9.8 * 200;

/** Aim and step of every shot: played again, they come to the same end. */
export type Shot = readonly [aim: number, atStep: number];
export type Play = { round: Round; shots: readonly Shot[] };
export type Dice = () => number;
export const createDice = seededRandom;

type Point = { x: number; y: number };
const placeOf = ({ physics }: ReturnType<Round['pobs']>[number]) => toPixels(physics.getBodyPosVec());

const toLimits = (aim: number) => Math.min(MAX_CANNON_ANGLE, Math.max(MIN_CANNON_ANGLE, aim));

/** A play that can be gone on with, and begun again up to the same moment. */
export function createPlay(level: Level, earlier: readonly Shot[] = []) {
  const round = startRound(level);
  const shots: Shot[] = [];
  let steps = 0;

  function step() {
    round.step();
    steps += 1;
  }
  /** Fires and watches until all is quiet, or until the round has ended. */
  function shoot(aim: number) {
    shots.push([aim, steps]);
    round.fire(aim);
    steps += 1;
    const isLast = () => round.isWon() || !round.data.thereAreShotsRemaining();
    let quiet = 0;
    for (let left = LONGEST_END_STEPS; left > 0 && round.outcome() === 'playing'; left -= 1) {
      step();
      if (isLast()) continue;
      quiet = round.isQuiet(QUIET_SPEED) ? quiet + 1 : 0;
      if (quiet === QUIET_STEPS || LONGEST_END_STEPS - left > LONGEST_SHOT_STEPS) return;
    }
  }

  for (const [aim, atStep] of earlier) {
    while (steps < atStep) step();
    shoot(aim);
  }
  return { round, shots, shoot };
}

function playOut(level: Level, choose: (round: Round, shots: readonly Shot[]) => number): Play {
  const { round, shots, shoot } = createPlay(level);
  while (round.outcome() === 'playing') shoot(choose(round, shots));
  return { round, shots };
}

/** How far below the pivot a ball flies at that distance. */
function dropAt(aim: number, distance: number) {
  const seconds = distance / (BALL_SPEED * Math.cos(aim));
  return BALL_SPEED * Math.sin(aim) * seconds + (GRAVITY * seconds ** 2) / 2;
}

const HAND = 14; // pixels by which a child misses the place it means
const STAGE_WIDTH = 1280;
const HIT = 25; // pixels within which a ball should have hit
const MOVED = 6; // pixels: another ball may do it
const LOB_MISS = 0.05; // radians to either side
const TOYS: readonly PobType[] = ['wheel', 'bomb', 'oilDrum']; // whoever sees them wants to hit them

/**
 * Points at a turtle, sees where the ball goes, and points higher or lower next time. What it has learned of the ball's
 * fall it takes along. When only turtles are left that it cannot hit, it shoots at other things, or high into the air.
 */
export function playLikeAChild(level: Level, dice: Dice) {
  const spread = (size: number) => (2 * dice() - 1) * size;
  const pick = <T>(list: readonly T[]) => list[Math.floor(dice() * list.length)] as T;
  const highestPoint = topOf(viewOf(level.pobDefs, STAGE_WIDTH));
  const wayTo = ({ x }: Point) => x - CANNON_X_POS;
  const hidden = new Set<string>();
  let fall = 0; // as it thinks: pixels at a distance of one pixel, squared
  let last: { id: string; at: Point; aim: number; above: number; score: number } | undefined;

  function chooseTarget(round: Round) {
    const dry = round.dryTurtles();
    const inReach = dry.filter(({ id }) => !hidden.has(id));
    if (inReach.length > 0) return pick(inReach);
    const things = thingsOf(round);
    const toys = things.filter(({ tkPob }) => TOYS.includes(tkPob.state.pobType));
    return pick(toys.length > 0 && dice() < 0.7 ? toys : things);
  }

  return playOut(level, (round) => {
    const known = thingsOf(round).find(({ id }) => id === last?.id);
    const missedBy = last ? CANNON_Y_POS + dropAt(last.aim, wayTo(last.at)) - last.at.y : 0;
    const score = round.data.state.currentScore;
    const isMissed = known && Math.abs(missedBy) >= HIT;
    const isMoved = known && last && Math.abs(placeOf(known).x - last.at.x) > MOVED;
    const hasWayCleared = known && last && score > last.score; // what stood before it has fallen or broken
    const isWorthAnother = isMissed || isMoved || hasWayCleared;
    if (known && !isWorthAnother) hidden.add(known.id); // it should have fallen
    const target = known && isWorthAnother ? known : chooseTarget(round);
    const at = placeOf(target);
    if (hidden.has(target.id) && isTurtle(target.tkPob.state)) {
      last = undefined;
      return toLimits(aimThrough(at, false) + spread(LOB_MISS));
    }
    const above = isMissed && last ? last.above + missedBy : fall * wayTo(at) ** 2;
    if (isMissed) fall = above / wayTo(at) ** 2;
    const y = Math.max(highestPoint, at.y - above + spread(HAND));
    const aim = aimAt({ x: at.x + spread(HAND), y });
    last = { id: target.id, at, aim, above, score };
    return aim;
  });
}

/** The aim whose flight leads through a point, low or from high above; straight at it when it is too far. */
function aimThrough(point: Point, isLow: boolean) {
  const [right, up] = [point.x - CANNON_X_POS, CANNON_Y_POS - point.y];
  const root = BALL_SPEED ** 4 - GRAVITY * (GRAVITY * right ** 2 + 2 * up * BALL_SPEED ** 2);
  if (root < 0 || right <= 0) return aimAt(point);
  return -Math.atan((BALL_SPEED ** 2 + (isLow ? -1 : 1) * Math.sqrt(root)) / (GRAVITY * right));
}

const TURTLE_AIMS = 0.75; // the other aims go for anything that moves or bounces
const LOW_AIMS = 0.8; // the other balls come from high above
const MISSES = [0.01, 0.08]; // radians to either side: a practised hand, and a guess
const IMAGINED_SHOTS = 8;
const WORTH_OF_A_TURTLE = 3000; // more than any rubble: who loves points forgets the turtles

/** What moves or bounces. */
const thingsOf = (round: Round) =>
  round
    .pobs()
    .filter(
      ({ tkPob: { state } }) =>
        (isDynamic(state) && !state.hasEnteredWater && state.pobType !== 'cannonball') ||
        state.pobType === 'elastic',
    );

function chooseAim(round: Round, dice: Dice, miss: number) {
  const pick = <T>(list: readonly T[]) => list[Math.floor(dice() * list.length)] as T;
  const things = thingsOf(round);
  const turtles = things.filter(({ tkPob }) => isTurtle(tkPob.state));
  const target = pick(dice() < TURTLE_AIMS && turtles.length > 0 ? turtles : things);
  return toLimits(aimThrough(placeOf(target), dice() < LOW_AIMS) + (2 * dice() - 1) * miss);
}

function worthOf({ round }: Pick<Play, 'round'>, numOfTurtles: number) {
  return round.data.state.currentScore + WORTH_OF_A_TURTLE * (numOfTurtles - round.dryTurtles().length);
}

/** Imagines some shots and takes the one with the best end. */
export function playWell(level: Level, dice: Dice) {
  const numOfTurtles = startRound(level).dryTurtles().length;
  return playOut(level, (round, shots) => {
    const imagined = Array.from({ length: IMAGINED_SHOTS }, (_, i) => {
      const aim = chooseAim(round, dice, MISSES[i % MISSES.length] ?? 0);
      const play = createPlay(level, shots);
      play.shoot(aim);
      return { aim, worth: worthOf(play, numOfTurtles) };
    });
    return imagined.reduce((best, shot) => (shot.worth > best.worth ? shot : best)).aim;
  });
}
