import type { Engine } from '../core/registry';
import type { ActivityProps } from '../student/activityProps';
import { createUIFactory } from '../ui';
import { SPEAKER_BTN, SPEAKER_BTN_STYLE } from './gameToolbarStyles';

type Toolbar = Partial<Omit<Components['gameToolbar']['state'], 'initialised'>>;

export const createPauseMenuData = (texts: { title: string; pauseInstrStr: string }) => ({
  type: 'pauseMenuData' as const,
  params: texts,
});
export const createExerciseData = (props: ActivityProps) => ({ type: 'exerciseData' as const, init: props });
export const createHotStreakCounter = () => 'hotStreakCounter' as const;
export const createSpeakerBtnComponent = () => 'speakerBtn' as const;

/** The pieces of every activity's frame; their systems build them in the next frame. */
export const createGamesFactory = ({ engine }: { engine: Engine }) => ({
  createToolbar: (toolbar: Toolbar = {}) =>
    engine.entityApi.create({ components: { type: 'gameToolbar', params: toolbar } }),

  createActivityProgressBar: () => engine.entityApi.create({ components: 'gameProgressBar' }),

  /** Floats at the top left and repeats the word; the activity enables it once a clip has been heard. */
  createSpeakerBtn({ isEnabled, ...place }: { isEnabled: boolean; x?: number; y?: number }) {
    const { container } = createUIFactory({ engine }).createFloatingSpeakerButton(SPEAKER_BTN, {
      style: { ...SPEAKER_BTN_STYLE, ...place },
      components: [createSpeakerBtnComponent()],
    });
    if (!isEnabled) engine.entityApi.getComponent(container, 'uiButton').disable();
    return container;
  },
});
