import { afterEach, expect, test } from 'vitest';
import { COMMON_GAME_ASSETS, CORRECT_AR } from '../../../common/commonGameAssets';
import type { Instance } from '../../../core/declare';
import { generateIntroPopup, generateSavingGameScorePopup } from '../../../popups';
import type { ActivityProps } from '../../../student/activityProps';
import { startView, type TestView } from '../../../testing';
import { UI_ASSETS } from '../../../ui';
import { activityProps } from './fixtures';
import * as frame from './index';

// A whole game in a few lines: each word is spoken, and counts as right when it has been heard.

const toyGameState = frame.defineGameState('toyGameState', {
  driverState: frame.orders('listen'),
  vocalState: frame.orders('hearWord'),
});
const toyQuestionData = frame.defineQuestionList('toyQuestionData');
declare global {
  interface Components {
    toyGameState: Instance<typeof toyGameState>;
    toyQuestionData: Instance<typeof toyQuestionData>;
  }
}

const LONGEST_WORD = 5;

const toy = frame.defineActivity({
  prefix: 'toy',
  components: [toyGameState, toyQuestionData],
  preloaderMessages: { loadingMsgsAr: ['Winding up...'], loadCompleteMsgsAr: ['Ready?'] },
  pauseMenuInstruction: 'Listen.',
  systems: [
    frame.createStepMachine('toy', {
      scene: [],
      firstStep: 'listen',
      savingPopup: generateSavingGameScorePopup({}),
      steps: {
        listen({ state, tell }) {
          tell(frame.QUESTION_STARTED);
          state.vocalState = 'hearWord';
          state.driverState = 'listen';
        },
        heard({ questions, tell, next }) {
          tell(frame.QUESTION_PASSED);
          if (!questions.isThereAnotherQuestion()) tell(frame.ACTIVITY_COMPLETED);
          next('incrementQuestionIndex');
        },
      },
    }),
    frame.createListParser('toy', {
      requiredExtras: [frame.INTRO_VOCAL],
      deal: (content, seed) =>
        frame.shuffledWords(content, seed).filter(({ wordObj }) => wordObj.name.length <= LONGEST_WORD),
    }),
    frame.createIntroPopup('toy', generateIntroPopup({ bodyStr: 'Listen.' })),
    frame.createVocals('toy', {
      playlists: { hearWord: (questions) => [questions.getCurrentWordAudioKey()] },
      onSpeaker: 'hearWord',
    }),
    frame.createDriver('toy', {
      assets: [...UI_ASSETS, ...COMMON_GAME_ASSETS],
      waits: { listen: { seconds: 0.2, untilHeard: true, next: 'heard' } },
      terminateSeconds: 0.5,
    }),
    frame.createDispatch('toy'),
  ],
});

const props = activityProps({ words: ['bee', 'ant', 'butterfly', 'fly'] });
const PAUSE_CALLS = ['onActivityPaused', 'onActivityResumed'];

let view: TestView | undefined;
afterEach(() => view?.leave());

async function launch(given: ActivityProps = props) {
  view = startView(toy, { props: given, soundSeconds: 0.3 });
  await view.launch();
  return view;
}

/** What the host hears of a run that is paused for a while after each of these frames. */
async function hostCalls(pauses: readonly number[]) {
  const running = await launch();
  for (let number = 0; number < 400; number += 1) {
    running.run(1 / 60);
    if (!pauses.includes(number)) continue;
    running.engine.pauseEngine();
    running.run(0.4);
    running.engine.resumeEngine();
  }
  const calls = running.host.calls.filter(({ name }) => !PAUSE_CALLS.includes(name));
  running.leave();
  view = undefined;
  return calls;
}

test('a game begins without its sound effects; what sounds without end joins in when its file has come', async () => {
  let arrive = () => {};
  const slowFile = new ReadableStream({
    start(file) {
      arrive = () => file.close();
    },
  });
  const [chime] = CORRECT_AR;
  view = startView(toy, { props, files: { [`${chime}.mp3`]: slowFile } });
  const loader = view.singleton('loader').state;
  await view.until(() => loader.regularAssetsLoaded);
  view.run(2);
  view.tap('preloaderPlayBtn');
  view.run(1);
  expect(view.host.names()).toContain('onActivityReady');

  const sounds = view.singleton('soundEffect');
  sounds.add({ assetKey: chime, instanceName: 'once' });
  sounds.add({ assetKey: chime, instanceName: 'hum', loopForever: true });
  view.run(0.1);
  expect([sounds.get('once'), sounds.get('hum')?.hasStarted]).toEqual([undefined, false]);
  arrive();
  await view.until(() => Boolean(sounds.get('hum')?.hasStarted));
});

test('a game made of the frame alone plays to its end', async () => {
  const calls = await hostCalls([]);
  expect(calls.map(({ name }) => name)).toEqual([
    'onPreloaderReady',
    'onActivityReady',
    'onActivityStarted',
    ...['onQuestionStarted', 'onQuestionPassed'],
    ...['onQuestionStarted', 'onQuestionPassed'],
    ...['onQuestionStarted', 'onQuestionPassed'],
    'onActivityCompleted',
    'onActivityReachedEnd',
  ]);
});

test('a pause, after every frame or at any moment, changes nothing that the host hears', async () => {
  const expected = await hostCalls([]);
  expect(await hostCalls(Array.from({ length: 400 }, (_, frame) => frame))).toEqual(expected);
  for (const moment of [0, 1, 7, 30, 61, 90, 133, 178, 201, 260])
    expect(await hostCalls([moment]), `paused after frame ${moment}`).toEqual(expected);
}, 60_000);
