import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { METADATA_CARD_FADE_DUR, METADATA_CARD_HOVER_DELAY, METADATA_CARD_W } from '../cards/cardShapes';
import { dressCard } from '../cards/dressCard';
import { hoverCardOf } from '../cards/hoverCard';

type HoverCard = EntityView<'jmsMetadataCard' | 'hitTest' | 'tween' | 'alpha' | 'display'>;

/** Shows what a mission is about when its card has been looked at for a while; not where the stage would cut it off. */
function updateHoverCard(
  { jmsMetadataCard, tween, alpha, display }: HoverCard,
  isLookedAt: boolean,
  stageWidth: number,
  dt: number,
) {
  const { state } = jmsMetadataCard;
  const { x } = display.state;
  const isWhole = x >= 0 && x + METADATA_CARD_W <= stageWidth;
  const wasShown = state.elapsedHoverTime >= METADATA_CARD_HOVER_DELAY;
  state.elapsedHoverTime = isLookedAt && isWhole ? state.elapsedHoverTime + dt : 0;
  const isShown = state.elapsedHoverTime >= METADATA_CARD_HOVER_DELAY;
  if (isShown === wasShown) return;
  tween.clearAll();
  tween.add({ target: alpha, duration: METADATA_CARD_FADE_DUR, values: { alpha: isShown ? 1 : 0 } });
}

/** Dresses new cards and answers whoever looks at them, also while a tip is open. */
export const missionSkinner = (context: Context) =>
  defineSystem({
    id: 'jms_mission_skinner',
    singleton: [
      { name: 'pointerInput', component: 'pointerInput' },
      { name: 'studentData', component: 'studentData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      {
        name: 'cards',
        components: ['jmsMission', 'tint', 'position', 'scale', 'tween', 'hitTest', 'keyChoice'],
      },
      { name: 'hoverCards', components: ['jmsMetadataCard', 'hitTest', 'tween', 'alpha', 'display'] },
    ],
    system({ pointerInput, studentData, camera, cards, hoverCards }, dt) {
      for (const card of cards) {
        const { jmsMission, tint, hitTest } = card;
        const { state } = jmsMission;
        if (!state.initialised) {
          state.initialised = true;
          dressCard(context, card, studentData.state);
        }
        if (!jmsMission.isOpen() || !state.colourObj) continue;
        const { defaultColour, rollOverColour, mouseDownColour } = state.colourObj;
        const touched = pointerInput.isMouseDown() ? mouseDownColour : rollOverColour;
        tint.setTint(hitTest.state.topMost ? touched : defaultColour);
      }
      const ringed = cards.find(({ keyChoice }) => keyChoice.state.hasRing);
      const asked = ringed && hoverCardOf(ringed.id);
      for (const each of hoverCards)
        updateHoverCard(each, each.hitTest.state.hit || each.id === asked, camera.state.virtualWidth, dt);
    },
  });
