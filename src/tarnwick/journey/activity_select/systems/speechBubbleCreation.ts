import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createSpeechBubble } from '../../common';
import { SPEECH_BUBBLE_LAYER } from '../constants';

const SPEECH_BUBBLE = { id: 'speechBubble', x: 260, y: 85, layer: SPEECH_BUBBLE_LAYER };

/** Hidden until the elder speaks. */
export const speechBubbleCreation = ({ engine }: Context) =>
  defineSystem({
    id: 'jas_speech_bubble_creation',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera }) {
      if (game.state.speechBubbleState !== 'init') return;
      game.state.speechBubbleState = 'checkForUpdate';
      const text = createSpeechBubble({ engine }, 'jas', {
        ...SPEECH_BUBBLE,
        x: camera.translateX(SPEECH_BUBBLE.x),
        y: camera.translateY(SPEECH_BUBBLE.y),
        text: '',
        visible: false,
        speaker: 'left',
      });
      engine.entityApi.addComponent(SPEECH_BUBBLE.id, 'jasSpeechBubble');
      engine.entityApi.addComponent(text, 'jasSpeechBubbleText');
    },
  });
