import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { SLEEP } from '../common/activity';
import { CORRECTIONS, INSTRUCTIONS, MISSES, PRAISES } from './assets';

type Group = 'vocalGroup_instruction' | 'vocalGroup_missed' | 'vocalGroup_correct' | 'vocalGroup_wrong';

/** Speaks of the sound. What is being said is said to its end, and nothing of a kind waits twice. */
export const vocals = (_: Context) =>
  defineSystem({
    id: 'wam_vocal',
    entities: [],
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    system({ game: { state }, questions, vocalSound }) {
      const phoneme = () => questions.getCurrentWordAudioKey();
      function say(group: Group, ...clips: readonly string[]) {
        state.vocalState = 'waitForPlaylistComplete';
        if (vocalSound.state.vocalBits.some(({ vocalGroup }) => vocalGroup === group)) return;
        for (const clip of clips) vocalSound.add(clip, group);
      }

      switch (state.vocalState) {
        case 'hearDetailedPhoneme':
          return say('vocalGroup_instruction', chooseRandomElement(INSTRUCTIONS), phoneme());
        case 'hearCorrectAnswerFeedback':
          say('vocalGroup_instruction', phoneme());
          return say('vocalGroup_correct', chooseRandomElement(PRAISES));
        case 'hearMissedFeedback':
          say('vocalGroup_missed', chooseRandomElement(MISSES));
          return say('vocalGroup_wrong', chooseRandomElement(CORRECTIONS), phoneme());
        case 'hearWrongPrompt':
          return say('vocalGroup_wrong', chooseRandomElement(CORRECTIONS), phoneme());
        case 'waitForPlaylistComplete':
          if (vocalSound.state.hasPlaylistFinished) state.vocalState = SLEEP;
      }
    },
  });
