import { charactersPackage } from '../../characters/common';
import { vaverizaPackage } from '../../characters/vaveriza';
import { generateIntroPopup, TWITCH } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { createSceneryClouds, sceneryPackage } from '../common/scenery';
import { ASSETS, CLOUD_1, CLOUD_2, REQUIRED_EXTRAS, THREAD } from './assets';
import { background } from './background';
import { components } from './components';
import { game } from './game';
import { heroWord } from './heroWord';
import { reading } from './reading';
import { sentence } from './sentence';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { vaveriza } from './vaveriza';

/** The sentence is read word by word. */
const clipsOf = (question: ReturnType<typeof frame.wordsWithSentence>[number]) => [
  ...frame.wordClip(question),
  ...(question.wordObj.exampleSentence?.words ?? []).flatMap(({ audio }) => audio?.source ?? []),
];

/** A Vaveriza holds the word that is missing in the sentence: where does it belong? */
export default frame.defineActivity({
  prefix: 'ss',
  packages: [sceneryPackage, piecesPackage, charactersPackage, vaverizaPackage],
  components,
  systems: [
    game,
    frame.createListParser('ss', {
      requiredExtras: REQUIRED_EXTRAS,
      deal: frame.wordsWithSentence,
      clips: clipsOf,
    }),
    frame.createIntroPopup('ss', generateIntroPopup({ bodyStr: INSTRUCTION, character: TWITCH })),
    frame.createDriver('ss', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1 }),
    background,
    frame.createHudLayout('ss'),
    frame.createPrompt('ss', { seconds: 10, order: 'hearWord' }),
    createSceneryClouds('ss', { big: CLOUD_1, small: CLOUD_2, layer: 3, top: THREAD }),
    heroWord,
    vaveriza,
    sentence,
    reading,
    frame.createVocals('ss', {
      playlists: {
        hearWord: (questions) => [questions.getCurrentWordAudioKey()],
        hearSentenceWord: (questions) => [questions.getCurrentSentenceWordAudioKey() ?? []].flat(),
      },
    }),
    frame.createDispatch('ss'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
