import type { Engine } from '../core/registry';
import { createUIFactory } from '../ui';
import { SPEAKER_BTN, SPEAKER_BTN_STYLE } from './gameToolbarStyles';

type Toolbar = Partial<Omit<Components['gameToolbar']['state'], 'initialised'>>;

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
