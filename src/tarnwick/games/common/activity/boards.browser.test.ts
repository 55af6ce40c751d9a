import { afterEach, expect, test } from 'vitest';
import { COMMON_GAME_ASSETS } from '../../../common/commonGameAssets';
import type { Instance } from '../../../core/declare';
import { chunkEvenly } from '../../../core/helpers/arrayUtils';
import { generateIntroPopup, generateSavingGameScorePopup } from '../../../popups';
import { startView, type TestView } from '../../../testing';
import { UI_ASSETS } from '../../../ui';
import { boardHelpers, boardSteps, onBoards } from './boards';
import { activityProps } from './fixtures';
import * as frame from './index';

const sortedGameState = frame.defineGameState('sortedGameState', {});
const sortedQuestionData = frame.defineQuestionList('sortedQuestionData', { helpers: boardHelpers });
declare global {
  interface Components {
    sortedGameState: Instance<typeof sortedGameState>;
    sortedQuestionData: Instance<typeof sortedQuestionData>;
  }
}
const seen: string[][] = [];
type Dealt = ReturnType<typeof frame.shuffledWords>[number];
const byName = (a: Dealt, b: Dealt) => (a.wordObj.name < b.wordObj.name ? -1 : 1);

const sorted = frame.defineActivity({
  prefix: 'sorted',
  components: [sortedGameState, sortedQuestionData],
  preloaderMessages: { loadingMsgsAr: ['x'], loadCompleteMsgsAr: ['y'] },
  pauseMenuInstruction: 'Sort.',
  systems: [
    frame.createStepMachine('sorted', {
      scene: [],
      firstStep: 'setupNextBoard',
      savingPopup: generateSavingGameScorePopup({}),
      steps: {
        ...boardSteps,
        setupNextBoard({ questions, next }) {
          seen.push(questions.getWordsForThisBoard().map(({ name }) => name));
          next('setupNextWord');
        },
        setupNextWord({ tell, next }) {
          tell(frame.QUESTION_STARTED);
          next('incrementWordIndex');
        },
        cleanupBoardSection: ({ next }) => next('incrementBoardIndex'),
      },
    }),
    frame.createListParser('sorted', {
      requiredExtras: [frame.INTRO_VOCAL],
      deal: (content, seed) =>
        onBoards(chunkEvenly(frame.shuffledWords(content, seed), 3, 4).map((words) => words.sort(byName))),
    }),
    frame.createIntroPopup('sorted', generateIntroPopup({ bodyStr: 'Sort.' })),
    frame.createVocals('sorted', { playlists: {} }),
    frame.createDriver('sorted', { assets: [...UI_ASSETS, ...COMMON_GAME_ASSETS], terminateSeconds: 0.5 }),
    frame.createDispatch('sorted'),
  ],
});

let view: TestView | undefined;
afterEach(() => view?.leave());

test.each([
  { questionIndex: 0, boards: 3, started: 10 },
  { questionIndex: 5, boards: 2, started: 5 },
])('ten words from $questionIndex on', async ({ questionIndex, boards, started }) => {
  seen.length = 0;
  const words = ['kiwi', 'fig', 'date', 'pear', 'lime', 'plum', 'apple', 'melon', 'grape', 'cherry'];
  view = startView(sorted, { props: activityProps({ words, questionIndex }), soundSeconds: 0.3 });
  await view.launch();
  view.run(6);
  const asked = view.host.payloadsOf('onQuestionStarted') as { question: number; name: string }[];
  expect(seen).toHaveLength(boards);
  for (const board of seen) expect(board).toEqual([...board].sort());
  expect(asked).toHaveLength(started);
  expect(asked[0]?.question).toBe(questionIndex + 1);
  expect(asked.map(({ name }) => name)).toEqual(seen.flat().slice(-started));
  expect(view.host.calls.at(-1)).toEqual({ name: 'onActivityReachedEnd' });
});
