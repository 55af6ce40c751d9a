import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { FADE_IN, FADE_OUT, type Fade, SHOW_WITH_FULL_ALPHA, SHOW_WITH_ZERO_ALPHA } from '../uiNotifications';
import { tweenOf } from './tweenOf';

const FADE_DURATION = 0.4; // seconds

export const create = ({ engine }: Context) => {
  function fade({ id, alpha }: EntityView<'alpha'>, from: number, to: number, request: Fade = {}) {
    const { duration = FADE_DURATION, delay = 0 } = request;
    alpha.state.alpha = from;
    tweenOf(engine, id).add({ target: alpha, duration, values: { alpha: to }, props: { delay } });
  }
  function showAt({ alpha, visible }: EntityView<'alpha' | 'visible'>, opacity: number) {
    visible.state.visible = true;
    alpha.state.alpha = opacity;
  }

  return defineSystem({
    id: 'uiFade',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [{ name: 'uiContainers', components: ['uiComponent', 'alpha', 'visible'] }],
    system({ uiState, uiContainers }) {
      for (const entity of uiContainers) {
        const { tag, notifications } = entity.uiComponent.state;
        for (const { name, value } of notifications) {
          if (name === FADE_IN) fade(entity, 0, 1, value);
          if (name === FADE_OUT) fade(entity, 1, 0, value);
          if (name === FADE_IN || name === FADE_OUT) uiState.show(tag);
          if (name === SHOW_WITH_FULL_ALPHA) showAt(entity, 1);
          if (name === SHOW_WITH_ZERO_ALPHA) showAt(entity, 0);
        }
      }
    },
  });
};
