import { defineSystem } from '../../../core/declare';

export const create = () =>
  defineSystem({
    id: 'avatarFinal',
    entities: [{ name: 'avatars', components: ['avatar', 'character'] }],
    system({ avatars }) {
      for (const { avatar, character } of avatars)
        if (avatar.state.poseUpdateComplete) character.state.updated = false;
    },
  });
