import { sineEasing } from '../../../common/easing';
import {
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createMaskableBySprite,
} from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { SLEEP } from '../../common';
import { MISSION_TITLE_MASK } from '../assets';
import { MISSION_TITLE_LAYER, NAV_BTN_LAYER } from '../constants';
import {
  MISSION_TITLE_CLICK_HEIGHT,
  MISSION_TITLE_MASK_FEATHER,
  MISSION_TITLE_MAX_WIDTH,
  MISSION_TITLE_SCROLL_END_DELAY,
  MISSION_TITLE_SCROLL_SPEED,
  widthOfTitleBox,
} from '../missionTitle';
import { MISSION_TITLE_ELLIPSIS } from '../tileShapes';

const SYSTEM_ID = 'jas_mission_title_scroll';
const CLICK_AREA = { id: 'missionTitleClickControl', y: 11, layer: MISSION_TITLE_LAYER };
const MASK_ID = 'missionTitleMask';
const MASK_WIDTH = MISSION_TITLE_MAX_WIDTH + 2 * MISSION_TITLE_MASK_FEATHER;
/** The click area reaches over the ellipsis. */
const ELLIPSIS = { id: 'missionTitleEllipsis', width: 30, y: 29, layer: NAV_BTN_LAYER };

type Title = EntityView<'jasMissionTitle' | 'display' | 'position' | 'visible' | 'tween'>;
type ClickArea = EntityView<'jasMissionTitleClickContainer' | 'click' | 'hitTest'>;
type Ellipsis = EntityView<'jasMissionTitleEllipsis' | 'visible'>;

/** Shows the end of the title, and its beginning again. */
function scroll({ tween, position, display }: Title, boxWidth: number) {
  const { x } = position.state;
  const { width } = display.state;
  const duration = width / MISSION_TITLE_SCROLL_SPEED;
  const move = (to: number, delay: number) =>
    tween.add({
      target: position,
      duration,
      values: { x: to },
      props: { delay, ease: sineEasing.easeInOut },
    });
  move(x + boxWidth - width, 0);
  move(x, duration + MISSION_TITLE_SCROLL_END_DELAY);
}

/** Puts the title in the middle; one that is too long for its box scrolls when it is clicked. */
export const missionTitleScroll = ({ engine }: Context) => {
  const factory = createCoreFactory({ engine });
  const { addComponent } = engine.entityApi;

  function createScrolling(title: string, boxX: number, boxWidth: number) {
    factory.createContainer({ ...CLICK_AREA, x: boxX });
    const width = boxWidth + MISSION_TITLE_MASK_FEATHER + ELLIPSIS.width;
    addComponent(CLICK_AREA.id, [
      'jasMissionTitleClickContainer',
      createClick(),
      createHitTest({ type: TYPE_RECT, width, height: MISSION_TITLE_CLICK_HEIGHT }),
      createCustomCursor('pointer'),
    ]);
    factory.createSprite({
      id: MASK_ID,
      texture: MISSION_TITLE_MASK,
      x: boxX - MISSION_TITLE_MASK_FEATHER,
      y: CLICK_AREA.y,
      scaleX: (boxWidth + 2 * MISSION_TITLE_MASK_FEATHER) / MASK_WIDTH,
    });
    addComponent(title, createMaskableBySprite(MASK_ID));
    const { width: _, ...place } = ELLIPSIS;
    factory.createSvg({
      ...place,
      svgKey: MISSION_TITLE_ELLIPSIS,
      x: boxX + boxWidth + MISSION_TITLE_MASK_FEATHER,
    });
    addComponent(ELLIPSIS.id, 'jasMissionTitleEllipsis');
  }

  return defineSystem({
    id: SYSTEM_ID,
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'titles', components: ['jasMissionTitle', 'display', 'position', 'visible', 'tween'] },
      { name: 'clickAreas', components: ['jasMissionTitleClickContainer', 'click', 'hitTest'] },
      { name: 'ellipses', components: ['jasMissionTitleEllipsis', 'visible'] },
    ],
    system({ game, camera, titles, clickAreas, ellipses, isPaused }) {
      const [title] = titles;
      if (isPaused || !title) return;
      const allowClicks = (isAllowed: boolean) => setClickable(clickAreas, ellipses, isAllowed);

      const stageWidth = camera.state.virtualWidth;
      const boxWidth = widthOfTitleBox(stageWidth);

      if (game.state.missionTitleState === 'init') {
        const { width } = title.display.state;
        if (width === 0) return; // not drawn yet
        const isTooLong = width > boxWidth;
        const x = (stageWidth - Math.min(width, boxWidth)) / 2;
        title.position.move({ x });
        title.visible.state.visible = true;
        game.state.missionTitleState = isTooLong ? 'checkForClick' : SLEEP;
        if (isTooLong) createScrolling(title.id, x, boxWidth);
        else engine.systemApi.disable(SYSTEM_ID);
      } else if (game.state.missionTitleState === 'checkForClick') {
        if (!clickAreas.some(entityQueries.wasClicked)) return;
        allowClicks(false);
        scroll(title, boxWidth);
        game.state.missionTitleState = 'waitForTweenComplete';
      } else if (game.state.missionTitleState === 'waitForTweenComplete' && title.tween.isComplete()) {
        allowClicks(true);
        game.state.missionTitleState = 'checkForClick';
      }
    },
  });
};

function setClickable(clickAreas: readonly ClickArea[], ellipses: readonly Ellipsis[], isAllowed: boolean) {
  for (const { hitTest } of clickAreas) hitTest.state.enabled = isAllowed;
  for (const { visible } of ellipses) visible.state.visible = isAllowed;
}
