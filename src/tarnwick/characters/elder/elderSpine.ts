import { createSpine } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { playPose } from '../common/playPose';
import { ELDER } from './assets';
import * as poses from './elderPoses';

function showPose(spine: Components['spine'], { state }: Components['character']) {
  if (!state.updated || !playPose(spine, state.pose, poses.POSE_ANIMATIONS)) return;
  spine.setAnimation({ anim: poses.STAFF_PLANET_LOOP, loop: true, trackIndex: poses.STAFF_TRACK_INDEX });
}

/** The body plays on one track, the staff and the eyes on tracks of their own. */
export const elderSpine = ({ engine }: Context) =>
  defineSystem({
    id: 'elderSpine',
    entities: [
      { name: 'elders', components: ['elder', 'character'] },
      { name: 'skeletons', components: ['elder', 'character', 'spine'] },
      { name: 'blinkers', components: ['elder', 'character', 'spine', 'blink'] },
    ],
    system({ elders, skeletons, blinkers }) {
      for (const { id, character } of elders) {
        if (character.state.initialised) continue;
        character.state.initialised = true;
        engine.entityApi.addComponent(id, createSpine(ELDER));
        showPose(engine.entityApi.getComponent(id, 'spine'), character);
      }
      for (const { character, spine } of skeletons) showPose(spine, character);
      for (const { blink, spine } of blinkers) {
        if (!blink.state.needsToBlink) continue;
        blink.state.needsToBlink = false;
        spine.setAnimation({
          anim: chooseRandomElement(poses.BLINK_ANIMS),
          trackIndex: poses.BLINK_TRACK_INDEX,
        });
      }
    },
  });
