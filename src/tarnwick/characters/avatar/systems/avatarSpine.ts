import { createSpine } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { playPose } from '../../common/playPose';
import { AVATAR, WON_GAME } from '../assets';
import { POSE_ANIMATIONS, POSES_WITH_FANFARE } from '../avatarPoses';

const FANFARE_VOLUME = 0.5;

/** An avatar gets its body once its first clothes are there. */
export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'avatarSpine',
    singleton: [
      { name: 'outfitManager', component: 'outfitManager' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'avatars', components: ['avatar', 'character'] },
      { name: 'skeletons', components: ['avatar', 'character', 'spine'] },
    ],
    system({ outfitManager, soundEffect, avatars, skeletons }) {
      const showPose = (
        spine: Components['spine'],
        avatar: Components['avatar'],
        { state }: Components['character'],
      ) => {
        if (!avatar.state.spineComponentAdded || !state.updated) return;
        avatar.state.poseUpdateComplete = true;
        playPose(spine, state.pose, POSE_ANIMATIONS);
        if (POSES_WITH_FANFARE.includes(state.pose))
          soundEffect.add({ assetKey: WON_GAME, volume: FANFARE_VOLUME });
      };
      for (const { id, avatar, character } of avatars) {
        const outfit = outfitManager.getOutfitBitForAvatar(avatar.state.avatarName);
        if (character.state.initialised || !outfit?.hasLoaded) continue;
        character.state.initialised = true;
        engine.entityApi.addComponent(id, createSpine(AVATAR));
        avatar.state.spineComponentAdded = true;
        showPose(engine.entityApi.getComponent(id, 'spine'), avatar, character);
      }
      for (const { avatar, character, spine } of skeletons) showPose(spine, avatar, character);
    },
  });
