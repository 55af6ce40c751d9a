import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Join clouds to spell the words you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Inflating the clouds...',
    'Clearing the night sky...',
    'Counting the stars...',
    'Floating the islands...',
    'Hanging the moon...',
    'Waiting for the sun to set...',
    'Igniting every single star...',
    'Starting the wind machine...',
    'Rearranging the constellations...',
    'Illuminating the moon...',
    'Generating a light breeze...',
    'Load testing the suspension bridge...',
    'Disregarding gravity...',
    'Adjusting night vision...',
    'Propelling the meteors...',
    'Establishing meteor atmospheric trajectories...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'Going up!',
    "Don't look down!",
    'Hold tight!',
    "Don't float away!",
  ],
};
