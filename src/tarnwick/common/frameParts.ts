/** What the frames of word activities and of arcade games have in common. */
import type { AnySystem } from '../core/declare';
import { type CreateSystem, definePackage } from '../core/definePackage';
import { createKeyChoices, keyChoice, keyCover } from '../ui';
import { BUTTON_NAMES } from './commonGameTexts';

/** A paused engine shows systems no entities: an order taken then would be lost, a wait would end at once. */
export const standStillInPause =
  (create: CreateSystem): CreateSystem =>
  (context) => {
    const system = create(context);
    if (system.runsInPause) return system;
    const run = (args: { isPaused: boolean }, dt: number) => args.isPaused || system.system(args, dt);
    return { ...system, system: run } as AnySystem;
  };

/** A game can be played without a pointer: Tab goes through its buttons and its cards. */
export const keyboardPackage = definePackage({
  components: [keyChoice, keyCover],
  systems: [createKeyChoices(BUTTON_NAMES)],
});
