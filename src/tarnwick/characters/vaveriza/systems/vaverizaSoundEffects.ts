import { defineSystem } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import * as poses from '../../common/characterPoses';
import { SFX_CHEERS_AR, SFX_POPS_AR, SFX_SAD_AR, SFX_SNIFFS_AR } from '../assets';

const SOUNDS: Partial<Record<string, readonly string[]>> = {
  [poses.ENTER]: SFX_POPS_AR,
  [poses.WON_POINT]: SFX_CHEERS_AR,
  [poses.LOST_POINT]: SFX_SAD_AR,
  [poses.WON_GAME]: SFX_CHEERS_AR,
  [poses.TIED_GAME]: SFX_SNIFFS_AR,
  [poses.LOST_GAME]: SFX_SAD_AR,
  [poses.LOITER]: SFX_SNIFFS_AR,
};

export const create = () =>
  defineSystem({
    id: 'vaverizaSoundEffects',
    singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
    entities: [{ name: 'vaverizas', components: ['vaveriza', 'character'] }],
    system({ vaverizas, soundEffect }) {
      for (const { character } of vaverizas) {
        const sounds = character.state.updated && SOUNDS[character.state.pose];
        if (sounds) soundEffect.add({ assetKey: chooseRandomElement(sounds) });
      }
    },
  });
