import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Help the penguins defend their treasure by spelling the words you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Reefing the sails...',
    'Hoisting the jolly roger...',
    'Shivering me timbers...',
    'Swabbing the decks...',
    'Battening down the hatches...',
    'Polishing the cannonballs...',
    'Pumping the bilge...',
    "Feathering the crow's nest...",
    'Securing the booty...',
    'Charting a course...',
    'Weighing anchor...',
    'Preparing the rigging...',
    'Swinging the lead...',
    'Taking a caulk...',
    'Loading ballast...',
    'Polishing the spyglass...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'All hands on deck!',
    'Prepare to repel!',
    'Heave ho!',
    'Keep them away from our treasure!',
    'Defend our booty!',
  ],
};
