import { defineSystem } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';

export const create = () =>
  defineSystem({
    id: 'spine_bit_randomiser',
    entities: [{ name: 'skeletons', components: ['spineBitRandomiser', 'spine'] }],
    system({ skeletons }) {
      for (const { spineBitRandomiser, spine } of skeletons) {
        if (!spineBitRandomiser.isEnabled() || !spine.haveAllSpineBitsInTrackFinished()) continue;
        spineBitRandomiser.state.animGroups.forEach((group, index) => {
          const next = { anim: chooseRandomElement(group), loop: false, trackIndex: 0 };
          if (index === 0) spine.setAnimation(next);
          else spine.addAnimation(next);
        });
      }
    },
  });
