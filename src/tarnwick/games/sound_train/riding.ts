/** Speeds of the train, in stage units for a sixtieth of a second. */
export const REGULAR_SPEED = 9;
export const FAST_SPEED = 45;
const SLOWEST_SPEED = 0.8; // it arrives before anybody wonders whether it will

/** So much of what it lacks to its speed it gains within a second, more or less. */
const PULL = 2.5;
/** Of the way that is left: the nearer, the slower. */
const BRAKING = 0.05;

type Ride = { speed: number; way: number; isHurried: boolean };

/** It draws away and comes to rest softly, however fast somebody makes it go. */
export function nextSpeed({ speed, way, isHurried }: Ride, seconds: number) {
  const wanted = isHurried ? FAST_SPEED : REGULAR_SPEED;
  const pulled = speed + (wanted - speed) * (1 - Math.exp(-PULL * seconds));
  return Math.max(SLOWEST_SPEED, Math.min(pulled, way * BRAKING));
}
export const isBraking = (way: number) => way * BRAKING < REGULAR_SPEED;
