import type { Impact } from '../../../physics';
import { isTurtle, type PobState, type PobUserData } from './pob';

const MIN_DAMAGE = 50;
const MIN_BALL_IMPACT = 0.01; // newton seconds; a softer ball counts like any other object
const CANNONBALL_DAMAGE_MULTIPLIER = 3;
const DAMAGE_SCALAR = 8750;

const HURT_FRAME = 1;
const WET_FRAME = 2;

const isBallHit = ({ otherUserData }: Impact) => (otherUserData as PobUserData).collideType === 'cannonBall';

/** The damage of all that a pob felt in one frame; 0 when it was only a nudge. */
export function getImpactDamage(impacts: readonly Impact[]) {
  const hardestBall = Math.max(0, ...impacts.filter(isBallHit).map(({ impulseNormal }) => impulseNormal));
  const strength =
    hardestBall >= MIN_BALL_IMPACT
      ? hardestBall * CANNONBALL_DAMAGE_MULTIPLIER
      : (impacts[0]?.impulseNormal ?? 0);
  const amount = strength * DAMAGE_SCALAR;
  return amount > MIN_DAMAGE ? amount : 0;
}

export type DamageState = 'none' | 'damaged' | 'destroyed';

/** Turtles are hurt once and never break; what breaks shows on the way how much it has left. */
export function damage(pob: PobState, amount: number): DamageState {
  const { health, asset } = pob.record;
  if (health === Number.POSITIVE_INFINITY || (isTurtle(pob) && pob.hasEnteredWater)) return 'none';
  pob.health -= amount;
  if (isTurtle(pob)) {
    if (pob.health < 0) pob.currentFrame = HURT_FRAME;
  } else {
    if (pob.health <= 0) return 'destroyed';
    pob.currentFrame = Math.round((asset.length - 1) * (1 - pob.health / health));
  }
  if (pob.currentFrame === pob.previousFrame) return 'none';
  pob.previousFrame = pob.currentFrame;
  return 'damaged';
}

export function makeWet(pob: PobState) {
  pob.hasEnteredWater = true;
  if (isTurtle(pob)) pob.currentFrame = pob.previousFrame = WET_FRAME;
}

export const pictureOf = ({ record, currentFrame }: PobState) => record.asset[currentFrame] ?? '';
