import { defineSystem } from '../../core/declare';
import { POPUP_SKIP_BTN } from '../popupButtons';
import { simulateBtnClick } from '../popupHelpers';

const SHAKE = { distance: 4, legDuration: 0.09, legs: 8 };

/** A click beside the popups means Skip where that is the only choice; elsewhere the popup shakes its head. */
export const create = () =>
  defineSystem({
    id: 'popup_shake',
    entities: [
      { name: 'popups', components: ['popup', 'position', 'layer', 'tween'] },
      { name: 'helpModals', components: ['helpModal', 'position', 'tween'] },
      { name: 'darkCovers', components: ['darkCover', 'tween', 'alpha', 'hitTest', 'click'] },
    ],
    system({ popups, helpModals, darkCovers, isPaused }) {
      const shake = (position: Components['position'], tween: Components['tween'], origX: number) =>
        tween.add({
          target: position,
          duration: SHAKE.legDuration,
          values: { x: origX - SHAKE.distance },
          props: { repeatCount: SHAKE.legs, reflect: true },
        });
      const wasClickedBeside = darkCovers.some(
        ({ click, hitTest }) => click.state.clicked && hitTest.state.topMost,
      );
      if (isPaused || !wasClickedBeside) return;
      for (const { popup, position, tween } of popups) {
        if (!popup.takesPresses()) continue;
        const { origX, origY, buttons } = popup.state;
        position.move({ x: origX, y: origY });
        if (buttons.length > 0 && buttons.every(({ tag }) => tag === POPUP_SKIP_BTN.tag)) {
          simulateBtnClick(popup, POPUP_SKIP_BTN);
          continue;
        }
        shake(position, tween, origX);
      }
      for (const { helpModal, position, tween } of helpModals) {
        const { origX, origY } = helpModal.state;
        position.move({ x: origX, y: origY });
        shake(position, tween, origX);
      }
    },
  });
