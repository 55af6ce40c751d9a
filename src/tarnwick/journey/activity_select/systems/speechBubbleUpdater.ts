import { defineSystem } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { SLEEP } from '../../common';
import { greetingFor } from '../greetings';

/** Lets the elder greet, and shows what he says as he says it. */
export const speechBubbleUpdater = () =>
  defineSystem({
    id: 'jas_speech_bubble_updater',
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'data', component: 'jasData' },
    ],
    entities: [
      { name: 'elders', components: ['elder', 'character'] },
      { name: 'skeletons', components: ['elder', 'character', 'spine'] },
      { name: 'bubbles', components: ['jasSpeechBubble', 'visible'] },
      { name: 'texts', components: ['jasSpeechBubbleText', 'text'] },
    ],
    system({ game, data, elders, skeletons, bubbles, texts }) {
      const greeting = greetingFor(data.state.referrer);
      if (game.state.speechBubbleState !== 'checkForUpdate' || !greeting) return;
      for (const { character } of elders)
        if (!character.state.initialised) character.setPendingPose(greeting.pose);

      for (const line of greeting.lines) {
        if (!skeletons.some(({ spine }) => spine.hasEventHappened(line.event))) continue;
        const said = chooseRandomElement(line.oneOf);
        for (const { text } of texts) text.updateText(said);
        for (const { visible } of bubbles) visible.state.visible = true;
        if (line === greeting.lines.at(-1)) game.state.speechBubbleState = SLEEP;
      }
    },
  });
