import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { REVEAL_FEEDBACK, UPDATE_TEXT } from '../uiNotifications';
import { tweenOf } from './tweenOf';

// seconds
const SLIDE_DELAY = 0.4;
const SLIDE_DURATION = 0.4;

/** Slides the feedback banner out from behind its widget. */
export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'uiFeedback',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [
      { name: 'uiContainers', components: ['uiComponent', 'uiFeedback', 'uiContainer', 'position'] },
    ],
    system({ uiState, uiContainers }) {
      for (const { id, uiComponent, uiFeedback, position } of uiContainers) {
        const { tag, notifications } = uiComponent.state;
        for (const { name, value } of notifications) {
          if (name !== REVEAL_FEEDBACK) continue;
          uiState.notify(tag, UPDATE_TEXT, value);
          uiState.show(tag);
          position.state.y = uiFeedback.state.hiddenY;
          tweenOf(engine, id).add({
            target: position,
            duration: SLIDE_DURATION,
            values: { y: uiFeedback.state.revealedY },
            props: { delay: SLIDE_DELAY },
          });
        }
      }
    },
  });
