import { defineSystem } from '../../../core/declare';
import { createBottomButtons } from '../../../hud';
import { CLICK, ENTER_PRESSED, SKIP_BTN } from '../../../ui';
import { type CreateSystem, gameOf, type Prefix, SLEEP, type StepOf } from '../activity';
import { fadeFromBlack } from './black';
import { openingStateOf } from './openingState';

const LAYER = 1100; // over the opening picture and the black
const FADE_SECONDS = 1;

/**
 * While `skipBtnState` names a step, the Skip button is there and leads to it; the scenes of steps in `fromBlack` fade in.
 * The system stands after those that end by themselves what can be skipped: of two steps in one frame the student's
 * holds.
 */
export const createSkip =
  <P extends Prefix>(
    prefix: P,
    { fromBlack = [] }: { fromBlack?: readonly StepOf<P>[] } = {},
  ): CreateSystem =>
  (context) =>
    defineSystem({
      id: `${prefix}_skip`,
      entities: [],
      singleton: [{ name: 'uiState', component: 'uiState' }],
      state: { isShown: false },
      system({ uiState, state: memory }) {
        const game = gameOf(context.engine, prefix);
        const state = openingStateOf(game);
        const step = state.skipBtnState;
        const isShown = step !== SLEEP;
        if (isShown && !context.engine.entityApi.hasEntity(SKIP_BTN))
          createBottomButtons(context, [SKIP_BTN], LAYER);
        if (isShown && !memory.isShown) uiState.show(SKIP_BTN);
        if (!isShown && memory.isShown) uiState.hide(SKIP_BTN);
        memory.isShown = isShown;
        if (!isShown) return;
        uiState.onEvent(SKIP_BTN, [CLICK, ENTER_PRESSED], () => {
          fadeFromBlack(context, fromBlack.some((each) => each === step) ? FADE_SECONDS : 0);
          state.skipBtnState = SLEEP;
          game.setGlobalState(step);
        });
      },
    });
