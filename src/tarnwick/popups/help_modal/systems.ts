import { backEasing } from '../../common/easing';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { CLICK, ENTER_PRESSED } from '../../ui';
import { removeDialog } from '../darkCover';
import { buildHelpModal } from './buildHelpModal';
import { CONTINUE_BTN, NEXT_BTN, PREV_BTN, SLIDE } from './styles';

const SLIDE_PAUSE_DURATION = 4; // seconds
const SLIDE_TWEEN_DURATION = 0.6; // seconds

export const helpModalCreation = ({ engine }: Context) =>
  defineSystem({
    id: 'help_modal_creation',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'popupManager', component: 'popupManager' },
    ],
    entities: [
      { name: 'helpModals', components: ['helpModal', 'position', 'layer', 'tween'] },
      { name: 'parts', components: ['child'] },
    ],
    system({ helpModals, parts, camera, popupManager, isPaused }) {
      if (isPaused) return;
      for (const entity of helpModals) {
        const { state } = entity.helpModal;
        if (state.needsToBeDeleted) {
          removeDialog(engine, entity.id, state, parts);
          popupManager.state.popupIsShowing = false;
        } else if (!state.initialised) {
          buildHelpModal(engine, camera, entity);
          state.initialised = true;
          popupManager.state.popupIsShowing = true;
        }
      }
    },
  });

/** Turns the slides, one after the other, by itself or by the arrows. */
export const helpModalCarousel = () =>
  defineSystem({
    id: 'help_modal_carousel',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [
      { name: 'helpModals', components: ['helpModal'] },
      { name: 'slides', components: ['carouselSlide', 'child', 'position', 'tween', 'visible'] },
    ],
    system({ uiState, helpModals, slides }, dt) {
      for (const { id, helpModal } of helpModals) {
        const { state } = helpModal;
        const total = helpModal.getTotalSlides();
        const own = slides.filter(({ child }) => child.state.parent === id);
        if (total < 2 || own.some(({ tween }) => !tween.isComplete())) continue;

        state.elapsedSeconds += dt;
        const isNext = state.elapsedSeconds >= SLIDE_PAUSE_DURATION || uiState.hasEvent(NEXT_BTN, CLICK);
        const way = isNext ? 1 : uiState.hasEvent(PREV_BTN, CLICK) ? -1 : 0;
        if (way === 0) continue;
        const leaving = state.index;
        state.index = (state.index + way + total) % total;
        state.elapsedSeconds = 0;
        for (const { carouselSlide, position, tween, visible } of own) {
          const { index } = carouselSlide.state;
          visible.state.visible = index === leaving || index === state.index;
          const from = index === leaving ? 0 : way;
          position.move({ x: SLIDE.x + from * SLIDE.width });
          tween.add({
            target: position,
            duration: SLIDE_TWEEN_DURATION,
            values: { x: SLIDE.x + (from - way) * SLIDE.width },
            props: { ease: backEasing.easeIn },
          });
        }
      }
    },
  });

export const helpModalButtonClicks = () =>
  defineSystem({
    id: 'help_modal_button_clicks',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [{ name: 'helpModals', components: ['helpModal'] }],
    system({ uiState, helpModals, isPaused }) {
      if (isPaused) return;
      uiState.onEvent(CONTINUE_BTN, [CLICK, ENTER_PRESSED], () => {
        for (const { helpModal } of helpModals) helpModal.markForDeletion();
      });
    },
  });
