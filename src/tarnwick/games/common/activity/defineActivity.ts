import { effectsPackage } from '../../../common/effects';
import { keyboardPackage, standStillInPause } from '../../../common/frameParts';
import type { Context, LaunchRecord } from '../../../core/context';
import { corePackage } from '../../../core/corePackage';
import { createView } from '../../../core/createView';
import type { AnyComponent, ComponentType } from '../../../core/declare';
import { definePackage, type Package } from '../../../core/definePackage';
import { gameHudPackage } from '../../../hud';
import { preloaderPackage } from '../../../loading_screen';
import { popupsPackage } from '../../../popups';
import { studentDataPackage } from '../../../student';
import type { ActivityProps } from '../../../student/activityProps';
import { uiPackage } from '../../../ui';
import type { CreateSystem, Prefix } from './activitySystem';
import { create as createExerciseLoader, type PreloaderMessages } from './exerciseLoader';

export type Activity = {
  prefix: Prefix;
  /** Kits of its own, in their order within a frame, after those that every activity has. */
  packages?: readonly Package[];
  components: readonly AnyComponent[];
  /** The activity's own systems in run order: the step machine first, the host's events last. */
  systems: readonly CreateSystem[];
  preloaderMessages: PreloaderMessages;
  pauseMenuInstruction: string;
  /** Whatever else must stand before the first frame. */
  setUp?(context: Context, launch: LaunchRecord<ActivityProps>): void;
  render?(props: ActivityProps, context: Context): void;
};

const SHARED = [
  corePackage,
  keyboardPackage,
  preloaderPackage,
  uiPackage,
  effectsPackage,
  gameHudPackage,
  studentDataPackage,
];

/** The frame of every word activity: from its table to the entry that the page starts. */
export function defineActivity(activity: Activity) {
  const { prefix, packages = [], components, systems } = activity;
  const own = definePackage({ components, systems: systems.map(standStillInPause) });
  const singletons = [`${prefix}GameState`, `${prefix}QuestionData`] as ComponentType[];

  return createView<ActivityProps>({
    packages: [...SHARED, ...packages, own, popupsPackage],
    setUp(context, launch) {
      createExerciseLoader(context).init(launch, activity.preloaderMessages, activity.pauseMenuInstruction);
      context.engine.addSingletons(singletons);
      activity.setUp?.(context, launch);
    },
    render: activity.render,
  });
}
