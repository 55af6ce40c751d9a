import { defineSystem } from '../../../core/declare';
import { createPopupFactory, getPopupEntity, type PopupSpec, wasSkipBtnClicked } from '../../../popups';
import { type CreateSystem, gameOf, type Prefix, type StepOf } from './activitySystem';
import { SLEEP } from './gameState';

const KEY_INTRO = 'extraVocal_intro';
/** The clip that every activity with this popup requires. */
export const INTRO_VOCAL = { name: 'intro', key: KEY_INTRO };

/** Reads the instruction aloud; Skip, or its end, begins the activity, or whatever step is `next`. */
export const createIntroPopup =
  <P extends Prefix>(
    prefix: P,
    popup: PopupSpec,
    next: StepOf<P> | 'startActivity' = 'startActivity',
  ): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_intro_popup`,
      singleton: [{ name: 'vocalSound', component: 'vocalSound' }],
      entities: [{ name: 'popups', components: ['popup'] }],
      system({ vocalSound, popups }) {
        const game = gameOf(engine, prefix);
        if (game.state.introState === 'showIntro') {
          createPopupFactory({ engine }).createPopup(popup);
          vocalSound.add(KEY_INTRO);
          game.state.introState = 'waitForIntroComplete';
        } else if (game.state.introState === 'waitForIntroComplete') {
          const shown = getPopupEntity(popups, popup)?.popup;
          const wasHeard = vocalSound.state.hasPlaylistFinished && shown?.hasBeenOnScreenForMinDuration();
          if (!shown || !(wasHeard || wasSkipBtnClicked(shown))) return;
          shown.markForDeletion();
          vocalSound.clearPlaylist();
          game.state.introState = SLEEP;
          game.setGlobalState(next);
        }
      },
    });
