import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'kill_on_tween_complete',
    entities: [{ name: 'tweened', components: ['killOnTweenComplete', 'tween'] }],
    system({ tweened }) {
      for (const { id, tween } of tweened) if (tween.isComplete()) engine.entityApi.destroy(id);
    },
  });
