import { defineSystem } from '../../core/declare';
import { DIAGNOSTIC_SEND_ANSWERS_AGAIN } from '../common/activity';

/** Looks at what the host has sent, one batch after the other: new words wait for those of the batch before. */
export const batches = () =>
  defineSystem({
    id: 'sd_batches',
    entities: [],
    singleton: [
      { name: 'game', component: 'sdGameState' },
      { name: 'questions', component: 'sdQuestionData' },
      { name: 'received', component: 'sdReceivedData' },
    ],
    runsInPause: true,
    system({ game, questions, received }) {
      const { batches, wordsBeingLoaded } = received.state;
      if (batches.some(({ status }) => status === 'finished')) questions.state.finishedFlagArrived = true;
      if (wordsBeingLoaded.length > 0) return;
      const batch = batches.shift();
      if (!batch || batch.status === 'finished') return;

      const words = batch.wordGameContent?.words ?? [];
      const names = words.map(({ name }) => name);
      const { data, answered, askedAgain } = questions.state;
      const repeated = answered.filter(({ wordObj }) => names.includes(wordObj.name));
      if (repeated.length > 0) {
        askedAgain.push(...repeated);
        game.state.dispatchQueue.push(DIAGNOSTIC_SEND_ANSWERS_AGAIN);
      }
      const known = new Set(data.map(({ wordObj }) => wordObj.name));
      for (const word of words) {
        if (known.has(word.name)) continue;
        known.add(word.name);
        wordsBeingLoaded.push(word);
      }
    },
  });
