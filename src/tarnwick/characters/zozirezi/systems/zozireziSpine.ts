import { createSpine } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { playPose } from '../../common/playPose';
import { ZOZIREZI_SKELETON } from '../assets';
import { POSE_ANIMATIONS } from '../poses';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'zozireziSpine',
    entities: [
      { name: 'characters', components: ['zozirezi', 'character'] },
      { name: 'skeletons', components: ['zozirezi', 'character', 'spine'] },
    ],
    system({ characters, skeletons }) {
      for (const { id, character } of characters) {
        if (character.state.initialised) continue;
        character.state.initialised = true;
        engine.entityApi.addComponent(id, createSpine(ZOZIREZI_SKELETON));
        const spine = engine.entityApi.getComponent(id, 'spine');
        spine.setMix({ fromName: 'Look', toName: 'Say', duration: 1.5 });
        if (character.state.updated) playPose(spine, character.state.pose, POSE_ANIMATIONS);
      }
      for (const { character, spine } of skeletons)
        if (character.state.updated) playPose(spine, character.state.pose, POSE_ANIMATIONS);
    },
  });
