import { NON_CRITICAL_FILE_PLACEHOLDER } from '../../core/assets/assetDescriptors';
import { defineSystem } from '../../core/declare';
import { addUniqueToBackgroundVocalQueue } from '../../student/assetQueueHelpers';
import { wordAndSentenceClips, wordClip } from '../common/activity';

/** Seconds before each new try to load what has failed: a network may be gone for a while. */
const PAUSES = [0.5, 1, 2, 4, 8, 16];
/** A sentence can do without a word that never arrives; the word to spell can't. */
const MOST_TRIES = { sentence: 2, word: PAUSES.length + 1 };

/** New words join the test when they can be heard. The student goes on meanwhile, and so does this in a pause. */
export const clips = () =>
  defineSystem({
    id: 'sd_clips',
    entities: [],
    singleton: [
      { name: 'questions', component: 'sdQuestionData' },
      { name: 'received', component: 'sdReceivedData' },
      { name: 'assets', component: 'assets' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    runsInPause: true,
    state: { tries: 0, pause: 0 },
    system({ questions, received, assets, dispatch, state: memory }, dt) {
      const words = received.state.wordsBeingLoaded;
      if (words.length === 0) return;
      const { vocal } = assets.state;
      const hasFailed = (clip: string) => vocal[clip] === NON_CRITICAL_FILE_PLACEHOLDER;
      const needed = words.flatMap((wordObj) => wordAndSentenceClips({ wordObj }));

      const missing = needed.filter((clip) => !vocal[clip] || hasFailed(clip));
      const missingWords = words.flatMap((wordObj) => wordClip({ wordObj })).filter(hasFailed);
      const mostTries = missingWords.length > 0 ? MOST_TRIES.word : MOST_TRIES.sentence;

      if (memory.tries > 0 && !missing.every(hasFailed)) return; // still on their way
      if (missing.length > 0 && memory.tries < mostTries) {
        memory.pause -= dt;
        if (memory.pause > 0) return;
        for (const clip of missing) delete vocal[clip];
        addUniqueToBackgroundVocalQueue(assets, missing);
        memory.pause = PAUSES[memory.tries] ?? 0;
        memory.tries += 1;
        return;
      }
      Object.assign(memory, { tries: 0, pause: 0 });
      received.state.wordsBeingLoaded = [];
      if (missingWords.length > 0) return dispatch.failedToLoad(missingWords);
      for (const word of words) questions.addQuestion(word);
    },
  });
