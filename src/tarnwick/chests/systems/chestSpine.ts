import { createSpine } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { logWarning } from '../../core/logger';
import { chestArtOf } from '../chestAssets';
import { ANIM_IDLE, ANIM_OPEN, ANIM_OPEN_EMPTY, ANIM_STATIC } from '../chestTypes';

const ANIMATIONS = [ANIM_STATIC, ANIM_IDLE, ANIM_OPEN, ANIM_OPEN_EMPTY];

function play(spine: Components['spine'], { state }: Components['animatedChest']) {
  if (!state.updated) return;
  if (!ANIMATIONS.includes(state.nextAnim)) return logWarning('Switch not found', state.nextAnim);
  spine.setAnimation({ anim: state.nextAnim, loop: state.nextAnim === ANIM_IDLE });
}

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'chestSpine',
    entities: [
      { name: 'chests', components: ['chest', 'animatedChest'] },
      { name: 'skeletons', components: ['chest', 'animatedChest', 'spine'] },
    ],
    system({ chests, skeletons }) {
      for (const { id, chest, animatedChest } of chests) {
        if (chest.state.initialised) continue;
        chest.state.initialised = true;
        engine.entityApi.addComponent(id, createSpine(chestArtOf(chest.state.type).skeleton));
        play(engine.entityApi.getComponent(id, 'spine'), animatedChest);
      }
      for (const { animatedChest, spine } of skeletons) play(spine, animatedChest);
    },
  });
