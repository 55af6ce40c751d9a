import type { Context, LaunchRecord } from '../../../core/context';
import { createExerciseData, createHotStreakCounter, createPauseMenuData } from '../../../hud';
import { createStudentData } from '../../../student';
import type { ActivityProps } from '../../../student/activityProps';

export type PreloaderMessages = { loadingMsgsAr: readonly string[]; loadCompleteMsgsAr: readonly string[] };

/** Checks what the host sent, prepares the loading screen and adds the singletons that every activity reads. */
export const create = ({ engine }: Pick<Context, 'engine'>) => ({
  init(
    { props }: Pick<LaunchRecord<ActivityProps>, 'props'>,
    messages: PreloaderMessages,
    pauseInstrStr: string,
  ) {
    const title = props.activityMetadata?.title;
    const checks = [
      [props.currentStudent, 'currentStudent data has not been passed in!'],
      [props.wordGameContent, 'wordGameContent data has not been passed in!'],
      [props.extraVocals, 'extraVocals data has not been passed in!'],
      [props.questionIndex !== undefined, 'questionIndex has not been passed in!'],
      [props.numCorrect !== undefined, 'numCorrect has not been passed in!'],
      [title, 'activity title has not been passed in!'],
      [pauseInstrStr, 'Pause Menu instruction has not been passed in!'],
    ] as const;
    for (const [isThere, complaint] of checks) if (!isThere) throw new Error(complaint);

    const loader = engine.getSingleton('loader');
    loader.state.requiresPreloader = true;
    loader.state.waitForUserToLaunchView = true;
    loader.setLabels({ heading: title, ...messages });
    engine.addSingletons([
      createPauseMenuData({ title, pauseInstrStr }),
      createStudentData(props.currentStudent),
      createExerciseData(props),
      createHotStreakCounter(),
    ]);
  },
});
