import { charactersPackage } from '../../characters/common';
import { generateIntroPopup, VAVERIZA_ENGINEER } from '../../popups';
import * as frame from '../common/activity';
import { createOpening, createSkip } from '../common/opening';
import { piecesPackage } from '../common/pieces';
import { withAvatar } from '../common/withAvatar';
import { ASSETS, picture } from './assets';
import { components } from './components';
import { delivery } from './delivery';
import { engine } from './engine';
import { feedback } from './feedback';
import { figurePackages, pointsmen } from './figures';
import { game } from './game';
import { journey } from './journey';
import { loading } from './loading';
import { platform } from './platform';
import { props } from './props';
import { sign } from './sign';
import { PLAYLISTS, requiredExtras } from './speech';
import { clipsOf, deal, picturesOf } from './stations';
import { steam } from './steam';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { train } from './train';

/** At each station the train is loaded with the pictures that have a sound, and brings them to the student's house. */
export default frame.defineActivity(
  withAvatar({
    prefix: 'st',
    packages: [piecesPackage, charactersPackage, ...figurePackages],
    components,
    systems: [
      game,
      frame.createListParser('st', { requiredExtras, deal, clips: clipsOf, pictures: picturesOf }),
      frame.createDriver('st', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 0.5 }),
      createOpening('st', {
        picture: picture('establishingShot.jpg'),
        from: { x: -500, y: -200, scale: 1.5 },
        seconds: 2.8,
        black: { after: 1, scene: 0 },
        sound: { assetKey: 'establishingShotWhistle' },
        next: 'showIntro',
      }),
      frame.createIntroPopup(
        'st',
        generateIntroPopup({ bodyStr: INSTRUCTION, character: VAVERIZA_ENGINEER, fadeDarkCoverIn: false }),
      ),
      journey,
      frame.createHudLayout('st'),
      createSkip('st'),
      // The train has its carts before anything is loaded; what a drop decides is answered in the next frame.
      train,
      platform,
      loading,
      feedback,
      engine,
      steam,
      delivery,
      props,
      pointsmen,
      frame.createPrompt('st', {
        seconds: 10,
        order: 'hearPhoneme',
        detailed: { every: 4, order: 'hearDetailedPrompt' },
      }),
      sign,
      frame.createVocals('st', { playlists: PLAYLISTS }),
      frame.createDispatch('st', frame.BY_NUMBER),
    ],
    preloaderMessages: PRELOADER_MSGS,
    pauseMenuInstruction: INSTRUCTION,
  }),
);
