import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createTween,
} from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem, type EntityView, type StartOf } from '../../../core/declare';
import { createPopupFactory } from '../../../popups';
import { createKeyChoice } from '../../../ui';
import { NAV_CONTAINER } from '../../common';
import { MISSION, MISSION_LAYER, MISSION_Y } from '../cards/cardShapes';
import { hoverCardOf } from '../cards/hoverCard';
import {
  MAX_COMPLETE_MISSIONS,
  MAX_INCOMPLETE_MISSIONS,
  NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN,
} from '../constants';
import { LOADING_INCOMPLETE_MISSIONS_POPUP } from '../popups';
import type { Missions } from '../props';
import { nameOf } from '../rules';

/** The focus of a page that is turned goes to such a mission, past the locked ones. */
function hasOpenOnPageOf(index: number, missions: Missions) {
  const first = index - (index % NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN);
  const page = missions.slice(first, first + NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN);
  return page.some(({ locked }) => !locked);
}

/** Lays the missions out on the strip, and anew whenever the page sends others. */
export const missionCreation = ({ engine }: Context) => {
  const { addComponent, destroy, destroyAllEntitiesInList } = engine.entityApi;

  /** Its looks come from the skinner, later in the same frame. */
  function createCard(mission: StartOf<'jmsMission'>, isAside: boolean) {
    const { homeX: x, homeY: y, index, isComplete, missionObj } = mission;
    const card = createCoreFactory({ engine }).createContainer({ x, y, layer: MISSION_LAYER });
    addComponent(card, [
      { type: 'jmsMission', init: mission },
      createTween(),
      createChild(NAV_CONTAINER),
      createHitTest({}),
      createClick(),
      createKeyChoice(nameOf(missionObj, isComplete), { isAside }),
    ]);
    if (isComplete) return;
    if (!missionObj.locked) addComponent(card, createCustomCursor('pointer'));
    if (index === 0) addComponent(card, 'jmsFirstIncompleteMission');
  }

  function destroyCards(
    cards: readonly EntityView<'jmsMission'>[],
    shadows: readonly EntityView<'jmsMissionShadow'>[],
  ) {
    const ids = new Set(cards.map(({ id }) => id));
    destroyAllEntitiesInList(cards);
    destroyAllEntitiesInList(
      shadows.filter(({ jmsMissionShadow }) => ids.has(jmsMissionShadow.state.missionEntityID)),
    );
    for (const id of ids) destroy(hoverCardOf(id));
  }

  return defineSystem({
    id: 'jms_mission_creation',
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'data', component: 'jmsData' },
      { name: 'nav', component: 'jmsNavData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'cards', components: ['jmsMission'] },
      { name: 'strips', components: ['jmsNavContainer', 'position'] },
      { name: 'shadows', components: ['jmsMissionShadow'] },
      { name: 'notices', components: ['jmsNoIncompleteMissionBlock'] },
    ],
    system({ game, data, nav, camera, cards, strips, shadows, notices }) {
      if (game.state.missionCreationState !== 'checkForNewMissions' || strips.length === 0) return;

      if (data.state.missionsUpdated) {
        const { hasOtherMissions } = data.state;
        Object.assign(data.state, { missionsUpdated: false, hasOtherMissions: false });
        destroyCards(cards, shadows);
        if (hasOtherMissions) {
          nav.resetPageIndex();
          destroyAllEntitiesInList(notices);
        }

        const { xPosOfFirst, widthPerGap } = nav.state;
        const pitch = MISSION.width + widthPerGap;
        const homeY = camera.translateY(MISSION_Y);
        const layOut = (missions: Missions, isComplete: boolean, start: number, step: number) => {
          for (const [index, missionObj] of missions.entries()) {
            const card = { missionObj, index, isComplete, homeX: start + index * step, homeY };
            createCard(card, missionObj.locked && hasOpenOnPageOf(index, missions));
          }
          return missions.length / NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN;
        };
        // The newest of the completed missions stands next to the open ones.
        const completed = [...data.state.completeMissions].reverse().slice(0, MAX_COMPLETE_MISSIONS);
        const open = data.state.incompleteMissions.slice(0, MAX_INCOMPLETE_MISSIONS);
        nav.setNumPagesOfCompleteMissions(layOut(completed, true, xPosOfFirst - pitch, -pitch));
        nav.setNumPagesOfIncompleteMissions(layOut(open, false, xPosOfFirst, pitch) || 1);

        const { lastMissionId } = data.state;
        const last = open.findIndex(({ missionId, locked }) => missionId === lastMissionId && !locked);
        data.state.lastMissionId = '';
        if (last >= NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN) {
          const turned = nav.openAt(Math.floor(last / NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN));
          for (const { position } of strips) position.move({ x: -turned });
        }

        if (hasOtherMissions && open.length === 0 && !engine.hasEntity(LOADING_INCOMPLETE_MISSIONS_POPUP.id))
          createPopupFactory({ engine }).createPopup(LOADING_INCOMPLETE_MISSIONS_POPUP);
      }

      if (!data.hasCompleteMissions() && !data.hasIncompleteMissions()) return;
      game.state.missionClickState = 'checkForClick';
      game.state.navContainerState = 'checkForDrag';
    },
  });
};
