import type { Context, LaunchRecord } from '../../../core/context';
import { corePackage } from '../../../core/corePackage';
import { createView } from '../../../core/createView';
import type { AnyComponent, ComponentType } from '../../../core/declare';
import { definePackage, type Package } from '../../../core/definePackage';
import { popupsPackage } from '../../../popups';
import type { ActivityProps } from '../activityProps';
import { keyboardPackage, standStillInPause } from '../frameParts';
import type { CreateSystem, Prefix } from './activitySystem';
import { create as createExerciseLoader, type PreloaderMessages } from './exerciseLoader';

export type Activity = {
  prefix: Prefix;
  /** The shared packages in their order within a frame; the core comes before them, the popups last of all. */
  packages: readonly Package[];
  components: readonly AnyComponent[];
  /** The activity's own systems in run order: the step machine first, the host's events last. */
  systems: readonly CreateSystem[];
  preloaderMessages: PreloaderMessages;
  pauseMenuInstruction: string;
  /** Whatever else must stand before the first frame. */
  setUp?(context: Context, launch: LaunchRecord<ActivityProps>): void;
  render?(props: ActivityProps, context: Context): void;
};

/** The frame of every word activity: from its table to the entry that the page starts. */
export function defineActivity(activity: Activity) {
  const { prefix, components, systems } = activity;
  const own = definePackage({ components, systems: systems.map(standStillInPause) });
  const packages = [corePackage, keyboardPackage, ...activity.packages, own, popupsPackage];
  const singletons = [`${prefix}GameState`, `${prefix}QuestionData`] as ComponentType[];

  return createView<ActivityProps>({
    packages,
    setUp(context, launch) {
      createExerciseLoader(context).init(launch, activity.preloaderMessages, activity.pauseMenuInstruction);
      context.engine.addSingletons(singletons);
      activity.setUp?.(context, launch);
    },
    render: activity.render,
  });
}
