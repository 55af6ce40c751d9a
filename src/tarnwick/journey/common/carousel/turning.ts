import { backEasing } from '../../../common/easing';
import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { entityQueries, keyCodes } from '../../../ui';
import { named } from '../scene';
import { SWOOSH_AR } from '../sounds';
import { type CarouselSettings, HOME_BTN_TWEEN_DUR, NAV_CONTAINER_SCROLL_DUR } from './settings';

const SWOOSH_VOLUME = 0.5;
/** There is none on some laptops with a touch screen, which don't count as tablets. */
const mouse = matchMedia('(any-hover: hover)');

type HomeButton = EntityView<'jmsHomeBtn' | 'hitTest' | 'customCursor' | 'tween' | 'position'>;

function slideHomeButton(
  { jmsHomeBtn, hitTest, customCursor, tween, position }: HomeButton,
  isComing: boolean,
) {
  const { onStageY, offStageY } = jmsHomeBtn.state;
  const [from, to] = isComing ? [offStageY, onStageY] : [onStageY, offStageY];
  hitTest.state.enabled = isComing;
  customCursor.state.isAllowed = isComing;
  tween.clearAll();
  position.move({ y: Math.max(position.state.y, from) });
  tween.add({
    target: position,
    duration: HOME_BTN_TWEEN_DUR,
    values: { y: to },
    props: { ease: backEasing.easeInOut },
  });
}

/** Each press of an arrow key waits here until the strip may turn. */
type ArrowKeys = { left: boolean; right: boolean; release(): void };
function listenForArrowKeys(): ArrowKeys {
  const listening = new AbortController();
  const keys = { left: false, right: false, release: () => listening.abort() };
  const note = ({ keyCode }: KeyboardEvent) => {
    if (keyCode === keyCodes.KEY_LEFT) keys.left = true;
    if (keyCode === keyCodes.KEY_RIGHT) keys.right = true;
  };
  document.addEventListener('keydown', note, { signal: listening.signal });
  return keys;
}
function take(keys: ArrowKeys, side: 'left' | 'right') {
  const wasPressed = keys[side];
  keys[side] = false;
  return wasPressed;
}

/** Turns pages by arrow buttons, swipes and arrow keys, and moves the strip there. */
export const createTurner =
  ({ prefix, strip }: CarouselSettings) =>
  ({ engine, tarnwick }: Context) =>
    defineSystem({
      id: `${prefix}_nav_container_drag`,
      singleton: [
        { name: 'game', component: named(prefix, 'GameState') },
        { name: 'nav', component: named(prefix, 'NavData') },
        { name: 'pointerInput', component: 'pointerInput' },
        { name: 'soundEffect', component: 'soundEffect' },
        { name: 'loader', component: 'loader' },
        { name: 'popupManager', component: 'popupManager' },
      ],
      entities: [
        { name: 'strips', components: [named(prefix, 'NavContainer'), 'position', 'tween'] },
        { name: 'hotSpots', components: [named(prefix, 'NavBtnHotSpot'), 'hitTest'] },
        { name: 'prevButtons', components: [named(prefix, 'PrevBtn'), 'click', 'visible'] },
        { name: 'nextButtons', components: [named(prefix, 'NextBtn'), 'click', 'visible'] },
        {
          name: 'homeButtons',
          components: ['jmsHomeBtn', 'click', 'hitTest', 'customCursor', 'tween', 'position'],
        },
        { name: 'gloves', components: ['glovePointer'] },
        { name: 'choices', components: ['keyChoice'] },
      ],
      state: { keys: null as ArrowKeys | null },
      system({ game, nav, pointerInput, soundEffect, loader, popupManager, state: memory, ...entities }) {
        memory.keys ??= listenForArrowKeys();
        if (game.state.navContainerState !== 'checkForDrag') return;
        const { strips, hotSpots, prevButtons, nextButtons, homeButtons, gloves, choices } = entities;
        const { wasClicked } = entityQueries;

        const isTurned = {
          back: prevButtons.some(wasClicked) || pointerInput.swipedRight() || take(memory.keys, 'left'),
          on: nextButtons.some(wasClicked) || pointerInput.swipedLeft() || take(memory.keys, 'right'),
        };
        // Not under a popup: what follows it stands on the page that was there.
        if (isTurned.back && !popupManager.state.popupIsShowing) nav.decrementPageIndex();
        if (isTurned.on && !popupManager.state.popupIsShowing) nav.incrementPageIndex();
        if (homeButtons.some(wasClicked)) nav.resetPageIndex();

        // A finger hovers over nothing: without a mouse the arrows always show. By keyboard they tell of its arrows.
        const isShown =
          tarnwick.meta.isTablet ||
          hotSpots.some(({ hitTest }) => hitTest.state.hit) ||
          choices.some(({ keyChoice }) => keyChoice.state.hasRing) ||
          !mouse.matches;
        for (const { visible } of prevButtons) visible.state.visible = isShown && nav.isThereAPreviousPage();
        for (const { visible } of nextButtons) visible.state.visible = isShown && nav.isThereANextPage();

        const pages = nav.state;
        if (!pages.pageIndexUpdated) return;
        const x = strip.restX - pages.currentPageIndex * pages.scrollDeltaX;
        for (const { position, tween } of strips) {
          tween.clearAll();
          tween.add({ target: position, duration: NAV_CONTAINER_SCROLL_DUR, values: { x } });
        }
        if (loader.haveNonEssentialAssetsLoaded())
          soundEffect.add({ assetKey: chooseRandomElement(SWOOSH_AR), volume: SWOOSH_VOLUME });
        engine.entityApi.destroyAllEntitiesInList(gloves);
        game.state.promptState = 'startPromptTimer';
        if (pages.justExitedMainPage || pages.justEnteredMainPage)
          for (const each of homeButtons) slideHomeButton(each, pages.justExitedMainPage);
        Object.assign(pages, {
          pageIndexUpdated: false,
          justExitedMainPage: false,
          justEnteredMainPage: false,
        });
      },
      destroy: ({ state }) => state.keys?.release(),
    });
