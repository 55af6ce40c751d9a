import type { arcade, turtle_knock } from '#art';
import { areAllJobsStarted, checkAndStartJobs, createJob, type Job } from '../../common/delayedJobs';
import { backEasing } from '../../common/easing';
import { SLEEP } from '../../common/orders';
import type { TextureOf } from '../../core/assets/art';
import { MIKADO_AR } from '../../core/assets/fonts';
import { createChild, createCoreFactory, createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { formatWithLocaleCommas } from '../../core/helpers/numberFormatting';
import {
  createPopupFactory,
  getPopupEntity,
  POPUP_CONTINUE_BTN,
  POPUP_EXIT_BTN,
  POPUP_RETRY_BTN,
  type PopupButton,
  type PopupSpec,
  wasContinueBtnClicked,
  wasExitBtnClicked,
  wasRetryBtnClicked,
} from '../../popups';
import { ENABLE_ENTER_PRESS } from '../../ui';
import { GAME_OVER_MY_SCORE } from '../common';
import { createGlitter } from './effects';
import * as texts from './texts';

const POPUP_ID = 'tkPopupID';
const BACKING = { width: 701, height: 464 };
const customAppearance = {
  texture: 'gameOverPopup.png' satisfies TextureOf<typeof arcade>,
  backingX: 161,
  backingY: 152,
  backingW: BACKING.width,
  buttonY: BACKING.height - 22,
};
/** White: the filled one is the one that is wanted, and gets the keyboard's focus. */
const quiet = (button: PopupButton): PopupButton => ({ ...button, invertedColours: true });
export const LEVEL_COMPLETE_POPUP: PopupSpec = {
  id: POPUP_ID,
  buttons: [quiet(POPUP_EXIT_BTN), quiet(POPUP_RETRY_BTN), POPUP_CONTINUE_BTN],
  customAppearance,
};
export const LEVEL_FAILED_POPUP: PopupSpec = {
  id: POPUP_ID,
  buttons: [quiet(POPUP_EXIT_BTN), POPUP_RETRY_BTN],
  customAppearance,
};

/** Places of all parts are the popup's. */
type Line = { id: string; y: number; fontSize: number; tint: string };
const HEADING: Line = { id: 'tkHeadingID', y: -5, fontSize: 50, tint: '#ffffff' };
const LABEL: Line = { id: 'popupLabelID', y: 220, fontSize: 42.27, tint: '#062c45' };
const VALUE: Line = { id: 'popupValueID', y: 300, fontSize: 96.61, tint: '#1f9de2' };
const BODY: Line = { id: 'popupValueID', y: 308, fontSize: 36, tint: '#062c45' };

type Picture = TextureOf<typeof turtle_knock>;
const TURTLE = { id: 'levelFailedTurtleID', start: { x: 350.5, y: 232 }, end: { x: 245.5, y: 139 } };

const STAR_SCALE = 0.75;
const STAR_PIVOT = 78;
const STAR_GROWTH = 54; // from where it begins, in both directions
const STARS = [
  { x: 175, y: 115, rotation: -0.16, sound: 'sfxFilledStar1', delay: 1.25 },
  { x: 290, y: 106, rotation: 0, sound: 'sfxFilledStar2', delay: 1.55 },
  { x: 405, y: 115, rotation: 0.16, sound: 'sfxFilledStar3', delay: 1.85 },
] as const;

const SHOW_BACKING_DELAY = 0; // seconds
const FIRST_PART_DELAY = 0.5;
const SECOND_PART_DELAY = 0.7;
/** Enter fires: who still presses it must not answer a popup that has yet to be seen. */
const ENTER_DELAY = 2.5;

const SMALLEST = 0.01;
const GROW_SECONDS = 0.2;
const SFX_SWOOSH = 'arcadeGameOverSwoosh' satisfies keyof typeof arcade.sounds;
const SFX_POP = 'arcadeGameOverPop' satisfies keyof typeof arcade.sounds;

type Shown = { data: Components['tkData']; soundEffect: Components['soundEffect'] };

/** What is seen of a level that is won or lost: part after part pops up on a popup. */
export const levelPopups = (context: Context) => {
  const { engine } = context;
  const factory = createCoreFactory(context);
  const { createPopup } = createPopupFactory(context);
  const { addComponent, getComponent } = engine.entityApi;
  const layer = 1;

  function addText({ id, y, fontSize, tint }: Line, text: string) {
    const style = {
      fontFamily: MIKADO_AR,
      fontSize,
      alignH: 'center',
      alignV: 'center',
      maxWidth: BACKING.width,
      trim: false,
    } as const;
    factory.createText({ id, text, style, y, tint, layer });
    addComponent(id, createChild(POPUP_ID));
    return id;
  }

  type Place = { x: number; y: number };
  function growIn(id: string, { soundEffect }: Shown, end: Place, scale = 1, start = end) {
    addComponent(id, createTween());
    const [position, size] = [getComponent(id, 'position'), getComponent(id, 'scale')];
    position.move(start);
    size.setScale(SMALLEST);
    const { add } = getComponent(id, 'tween');
    const props = { ease: backEasing.easeOut };
    add({ target: position, duration: GROW_SECONDS, values: end, props });
    add({ target: size, duration: GROW_SECONDS, values: { x: scale, y: scale }, props });
    soundEffect.add({ assetKey: SFX_POP });
  }
  const growLine = (shown: Shown, line: Line, text: string) =>
    growIn(addText(line, text), shown, { x: 0, y: line.y });
  function addPicture(id: string, texture: Picture) {
    factory.createSprite({ id, texture, layer });
    addComponent(id, createChild(POPUP_ID));
    return id;
  }

  const show = (spec: PopupSpec, heading: (levelNum: number) => string) =>
    createJob<Shown, []>(SHOW_BACKING_DELAY, ({ data, soundEffect }) => {
      createPopup(spec);
      addText(HEADING, heading(data.state.currentLevelNum));
      soundEffect.add({ assetKey: SFX_SWOOSH });
    });

  const letEnterPress = ({ tag }: PopupButton) =>
    createJob<Shown, []>(ENTER_DELAY, () => engine.getSingleton('uiState').notify(tag, ENABLE_ENTER_PRESS));

  const jobsFor = {
    levelComplete: (): Job<Shown>[] => [
      show(LEVEL_COMPLETE_POPUP, texts.levelComplete),
      createJob(FIRST_PART_DELAY, (shown) => growLine(shown, LABEL, GAME_OVER_MY_SCORE)),
      createJob(SECOND_PART_DELAY, (shown) =>
        growLine(shown, VALUE, formatWithLocaleCommas(shown.data.state.currentScore)),
      ),
      ...STARS.map(({ x, y, rotation, sound, delay }, i) =>
        createJob<Shown, []>(delay, (shown) => {
          const isFilled = shown.data.starIndexIsFilled(i);
          const texture = isFilled ? 'tk_progress_star_filled.png' : 'tk_progress_star_unfilled.png';
          const id = addPicture(`levelCompleteStarID${i + 1}`, texture);
          addComponent(id, createRotation({ rotation, pivotX: STAR_PIVOT, pivotY: STAR_PIVOT }));
          growIn(id, shown, { x, y }, STAR_SCALE, { x: x + STAR_GROWTH, y: y + STAR_GROWTH });
          if (!isFilled) return;
          shown.soundEffect.add({ assetKey: sound });
          addComponent(id, 'particle');
          getComponent(id, 'particle').add(createGlitter({ x: STAR_PIVOT, y: STAR_PIVOT }));
        }),
      ),
      letEnterPress(POPUP_CONTINUE_BTN),
    ],
    levelFailed: (): Job<Shown>[] => [
      show(LEVEL_FAILED_POPUP, texts.levelFailed),
      createJob(FIRST_PART_DELAY, (shown) => {
        const id = addPicture(TURTLE.id, 'tk_level_failed_turtle.png');
        growIn(id, shown, TURTLE.end, 1, TURTLE.start);
      }),
      createJob(SECOND_PART_DELAY, (shown) =>
        growLine(shown, BODY, chooseRandomElement(texts.LEVEL_FAILED_ENCOURAGEMENT)),
      ),
      letEnterPress(POPUP_RETRY_BTN),
    ],
  };

  return defineSystem({
    id: 'popups',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [],
    state: { timer: 0, jobs: [] as Job<Shown>[] },
    system({ game, data, soundEffect, state }, dt) {
      const { popupState } = game.state;
      if (popupState === SLEEP) return;
      if (popupState === 'updateTimer') state.timer += dt;
      else {
        Object.assign(state, { timer: 0, jobs: jobsFor[popupState]() });
        game.state.popupState = 'updateTimer';
      }
      checkAndStartJobs(state.jobs, state.timer, { data, soundEffect });
      if (areAllJobsStarted(state.jobs)) game.state.popupState = SLEEP;
    },
  });
};

/** Again, on, or out. */
export const popupButtonClicks = () =>
  defineSystem({
    id: 'popupButtonClicks',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'menu', component: 'arcadeMenuState' },
      { name: 'data', component: 'tkData' },
    ],
    entities: [{ name: 'popups', components: ['popup'] }],
    system({ game, menu, data, popups }) {
      const popup = getPopupEntity(popups, LEVEL_COMPLETE_POPUP)?.popup;
      if (!popup || popup.state.needsToBeDeleted) return;
      function close() {
        popup?.markForDeletion();
        game.state.popupState = SLEEP; // parts that have not come yet never come
      }
      if (wasExitBtnClicked(popup)) {
        close();
        menu.setGlobalState('showMainMenu');
      } else if (wasRetryBtnClicked(popup)) {
        close();
        game.setGlobalState('setupRound');
      } else if (wasContinueBtnClicked(popup)) {
        close();
        game.setGlobalState(data.nextLevel() ? 'setupRound' : 'exitGameEarly');
      }
    },
  });
