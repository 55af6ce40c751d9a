import { charactersPackage } from '../../characters/common';
import { quadEasing } from '../../common/easing';
import { createDictionaryData, dictionaryPackage } from '../../dictionary';
import { generateIntroPopup, WORD_MONSTER } from '../../popups';
import * as frame from '../common/activity';
import { createOpening, createSkip } from '../common/opening';
import { piecesPackage } from '../common/pieces';
import { withAvatar } from '../common/withAvatar';
import { answer } from './answer';
import { ASSETS, picture, REQUIRED_EXTRAS, sound } from './assets';
import { background } from './background';
import { backgroundSounds } from './backgroundSounds';
import { bake } from './bake';
import { cans } from './cans';
import { cleanup } from './cleanup';
import { components } from './components';
import { cookwarePackage, cookwareParticles } from './cookware';
import { delivery } from './delivery';
import { feedback } from './feedback';
import { game } from './game';
import { cook } from './kitchen';
import { pour } from './pour';
import { PLAYLISTS } from './speech';
import { squares } from './squares';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { wordMonsterIntro, wordMonsterPackage } from './wordMonster';
import { clipsOf, deal } from './words';

/** A word is cooked sound by sound: which can comes next? Then the Word Monster eats it. */
export default frame.defineActivity(
  withAvatar({
    prefix: 'mc',
    packages: [dictionaryPackage, piecesPackage, charactersPackage, wordMonsterPackage, cookwarePackage],
    components,
    systems: [
      game,
      frame.createListParser('mc', { requiredExtras: REQUIRED_EXTRAS, deal, clips: clipsOf }),
      frame.createDriver('mc', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1.5 }),
      createOpening('mc', {
        picture: picture('establishingShot.jpg'),
        from: { x: -300, y: -350, scale: 1.5 },
        delay: 1,
        seconds: 2.8,
        ease: quadEasing.easeInOut,
        black: { after: 1, scene: 1 },
        sound: { assetKey: sound('diningAreaLoop'), volume: 0.4, fadesOut: true },
        next: 'showIntro',
      }),
      frame.createIntroPopup(
        'mc',
        generateIntroPopup({ bodyStr: INSTRUCTION, character: WORD_MONSTER }),
        'showWordMonsterIntro',
      ),
      wordMonsterIntro,
      background,
      backgroundSounds,
      cook,
      cans,
      answer,
      squares,
      pour,
      feedback,
      cookwareParticles,
      bake,
      delivery,
      cleanup,
      createSkip('mc', {
        fromBlack: ['skipEstablishingShot', 'skipWordMonsterIntro', 'skipDeliverWordToWordMonster'],
      }),
      frame.createPrompt('mc', {
        seconds: 10,
        order: 'hearWord',
        detailed: { every: 4, order: 'hearDetailedPrompt' },
      }),
      frame.createVocals('mc', { playlists: PLAYLISTS, onSpeaker: 'hearWord', speakerInterrupts: true }),
      frame.createHudLayout('mc', {
        hasSpeaker: true,
        progress: ({ getCurrentWordNum, getNumberOfWords }) => ({
          getCurrentQuestionNumber: getCurrentWordNum,
          getNumberOfQuestions: getNumberOfWords,
        }),
      }),
      frame.createDispatch('mc', frame.BY_NUMBER),
    ],
    preloaderMessages: PRELOADER_MSGS,
    pauseMenuInstruction: INSTRUCTION,
    setUp: ({ engine }, { props }) =>
      engine.addSingletons(createDictionaryData({ bannedWordsURL: props.bannedWordsURL })),
  }),
);
