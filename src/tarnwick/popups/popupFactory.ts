import { getCoreComponents } from '../core/componentFactories';
import type { Engine } from '../core/registry';
import type { HelpModalSpec } from './help_modal/components';
import type { PopupSpec } from './popupSpec';

export const createDarkCoverComponent = () => 'darkCover' as const;

/** The popup systems build what the student sees when they next run. */
export const createPopupFactory = ({ engine }: { engine: Engine }) => {
  const createPopup = (spec: PopupSpec) =>
    engine.entityApi.create({
      id: spec.id,
      components: [...getCoreComponents({}), { type: 'popup', init: spec }, 'tween'],
    });
  return {
    createPopup,
    createHelpModal: (spec: HelpModalSpec) =>
      engine.entityApi.create({
        id: spec.id,
        components: [...getCoreComponents({}), { type: 'helpModal', init: spec }, 'tween'],
      }),
    /** Ends an activity: the host hears of it when the popup has been seen. */
    createSavingGamePopup(spec: PopupSpec) {
      createPopup(spec);
      engine.entityApi.addComponent(spec.id, { type: 'savingGamePopup', init: spec });
    },
  };
};
