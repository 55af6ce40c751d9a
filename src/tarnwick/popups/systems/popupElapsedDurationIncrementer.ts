import { pressTime } from '../../common/pressTime';
import { defineSystem } from '../../core/declare';

export const create = () =>
  defineSystem({
    id: 'popup_elapsed_duration_incrementer',
    entities: [{ name: 'popups', components: ['popup'] }],
    system({ popups, isPaused }, dt) {
      if (isPaused) return;
      for (const { popup } of popups) {
        popup.state.elapsedDuration += dt;
        popup.state.deafFor -= pressTime(dt);
      }
    },
  });
