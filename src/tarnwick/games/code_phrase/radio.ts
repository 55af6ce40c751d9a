import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { EFFECTS_VOLUME, STEREO, sound } from './assets';
import { HEAR_PHRASE } from './figures';

const CLICK = { assetKey: sound('sfxGlitch1'), volume: EFFECTS_VOLUME, stereo: STEREO.van };

/** The van's loudspeaker moves whenever it speaks, and clicks before and after the phrase. */
export const radio = () =>
  defineSystem({
    id: 'cp_radio',
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'vans', components: ['cpVan', 'character'] }],
    state: { wasSpeaking: false, wasAnnouncing: false },
    system({ game: { state }, soundEffect, vans, state: memory }) {
      const isAnnouncing = state.dialogueState === 'phrasePrefix';
      const isSpeaking = state.vocalState === 'waitForPlaylistComplete';
      const begins = isSpeaking && !memory.wasSpeaking;
      if (begins || (isAnnouncing && !memory.wasAnnouncing))
        for (const { character } of vans) character.setPendingPose(HEAR_PHRASE);
      if (begins || state.vocalState === 'playlistComplete') soundEffect.add(CLICK);
      // Whoever listens again while an answer is shown gets the prompt, too.
      if (begins && state.promptState === SLEEP) state.promptState = 'startPromptTimer';
      Object.assign(memory, { wasSpeaking: isSpeaking, wasAnnouncing: isAnnouncing });
    },
  });
