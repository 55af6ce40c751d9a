import { chooseRandomElement } from '../../core/helpers/arrayUtils';

/** One animation, or one of several at random. */
export type Played<Name extends string = string> = { anim: Name | readonly Name[]; loop?: boolean };
export type PoseTable = Record<string, readonly Played[]>;

/**
 * Plays the animations of the character's pose on the first track: the first replaces what plays, the others follow.
 * Answers false for a pose without any, which changes nothing.
 */
export function playPose(spine: Components['spine'], pose: string, table: PoseTable) {
  if (!Object.hasOwn(table, pose)) return false;
  table[pose]?.forEach(({ anim, loop }, index) => {
    const next = { anim: typeof anim === 'string' ? anim : chooseRandomElement(anim), loop };
    if (index === 0) spine.setAnimation(next);
    else spine.addAnimation(next);
  });
  return true;
}
