import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { QUICKSAND_BOLD_AR } from '../../../core/assets/fonts';
import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createTween,
} from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createKeyChoice } from '../../../ui';
import { NAV_CONTAINER } from '../../common';
import { ACTIVITY_H, ACTIVITY_W, ACTIVITY_X_BUFFER } from '../constants';
import {
  type GroupedActivity,
  groupByLearningMode,
  isToPlay,
  LEARNING_MODE_BACKING_COLOURS,
} from '../learningModes';
import { LOCKED_ACTIVITY_POPUP_BODY } from '../texts';

const ACTIVITY_LAYER = 10;
const DIVIDER_X_BUFFER = 30;
const DIVIDER = { y: 15, scaleX: 4, scaleY: 130, tint: '#22909f' };

const GROUP_LABEL_W = 160;
const GROUP_LABEL_H = 32;
const GROUP_LABEL_Y = ACTIVITY_H + 20;
const GROUP_LABEL_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 18,
  textColour: '#093260',
  letterSpacing: 2,
  alignH: 'center',
  alignV: 'center',
  maxWidth: GROUP_LABEL_W,
  maxHeight: GROUP_LABEL_H,
} as const;

/** What a screen reader says of a tile, and why it may not open. */
const nameOf = ({ title, learningMode, locked }: GroupedActivity) =>
  [title, learningMode.label, locked && LOCKED_ACTIVITY_POPUP_BODY].filter(Boolean).join('. ');

/** Lays the activities out on the strip: learn, practise, test. */
export const activityCreation = ({ engine }: Context) => {
  const factory = createCoreFactory({ engine });
  const { addComponent } = engine.entityApi;

  /** Its looks come from the skinner, later in the same frame. */
  function createTile(activityObj: GroupedActivity, x: number, group: string) {
    const { id, locked } = activityObj;
    factory.createContainer({ id, x, layer: ACTIVITY_LAYER });
    addComponent(id, [
      { type: 'jasActivity', init: { activityObj, homeX: x, homeY: 0 } },
      createHitTest({ type: TYPE_RECT, width: ACTIVITY_W, height: ACTIVITY_H }),
      createClick(),
      createKeyChoice(nameOf(activityObj), { isRound: true }),
      createTween(),
      createChild(group),
    ]);
    if (!locked) addComponent(id, createCustomCursor('pointer'));
  }

  function createLabel({ id, learningMode }: GroupedActivity, x: number, group: string) {
    const place = { x, y: GROUP_LABEL_Y };
    const backing = factory.createSprite({
      id: `${id}_labelBacking`,
      texture: WHITE_PIXEL,
      tint: LEARNING_MODE_BACKING_COLOURS[learningMode.kind],
      scaleX: GROUP_LABEL_W,
      scaleY: GROUP_LABEL_H,
      layer: 2,
      ...place,
    });
    const text = factory.createText({
      id: `${id}_labelText`,
      text: learningMode.label.toUpperCase(),
      style: GROUP_LABEL_STYLE,
      layer: 3,
      ...place,
    });
    for (const part of [backing, text]) addComponent(part, createChild(group));
  }

  /** Gives the width of the whole row, and where the tile ends on whose page the strip opens. */
  function createGroups(groups: readonly GroupedActivity[][], idToShow?: string) {
    let offset = 0;
    let endToShow = 0;
    for (const [index, activities] of groups.entries()) {
      if (index > 0) {
        offset += DIVIDER_X_BUFFER;
        const id = `divider_${index}`;
        factory.createSprite({ ...DIVIDER, id, texture: WHITE_PIXEL, x: offset });
        addComponent(id, createChild(NAV_CONTAINER));
        offset += DIVIDER_X_BUFFER;
      }
      const group = factory.createContainer({ id: `groupContainer_${index}`, x: offset });
      addComponent(group, createChild(NAV_CONTAINER));
      for (const [place, activity] of activities.entries()) {
        const x = place * (ACTIVITY_W + ACTIVITY_X_BUFFER);
        createTile(activity, x, group);
        createLabel(activity, x, group);
        if (activity.id === idToShow) endToShow = offset + x + ACTIVITY_W;
      }
      offset += activities.length * (ACTIVITY_W + ACTIVITY_X_BUFFER) - ACTIVITY_X_BUFFER;
    }
    return { contentWidth: offset, endToShow };
  }

  return defineSystem({
    id: 'jas_activity_creation',
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'data', component: 'jasData' },
      { name: 'nav', component: 'jasNavData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'strips', components: ['jasNavContainer', 'position'] }],
    system({ game, data, nav, camera, strips }) {
      const [strip] = strips;
      if (game.state.activityState !== 'init' || !strip) return;
      game.state.activityState = 'checkForClick';

      const { activities, lastActivityId } = data.state;
      const groups = groupByLearningMode(activities);
      const next = groups.flat().find(isToPlay);
      const { contentWidth, endToShow } = createGroups(groups, next?.id ?? lastActivityId);
      const cameraWidth = camera.state.virtualWidth;
      nav.state.contentWidth = contentWidth;
      nav.state.isScrollNeeded = contentWidth > cameraWidth;
      if (nav.state.isScrollNeeded) {
        nav.setContentWidth({ cameraWidth, contentWidth });
        const turned = nav.openAt(nav.pageThatShows(endToShow, cameraWidth));
        strip.position.move({ x: nav.state.xPosOfFirst - turned });
        game.state.navContainerState = 'checkForDrag';
      } else strip.position.move({ x: (cameraWidth - contentWidth) / 2 });
    },
  });
};
