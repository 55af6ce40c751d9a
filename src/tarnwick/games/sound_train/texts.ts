import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Find the cart with the sound you hear and drag it onto the train.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Building the water tower...',
    'Refilling the water tower...',
    'Planting the trees...',
    'Loading the train carriages...',
    'Refuelling the train engine...',
    'Cleaning the train engine...',
    'Teaching a Vaveriza how to drive the train...',
    'Updating the train schedule...',
    'Cleaning the train stations...',
    'Fixing a wheel on the second carriage...',
    'Forming the mountains...',
    'Constructing the train stations...',
    'Laying the train tracks...',
    'Testing the train...',
    'Fluffing the clouds...',
    'Conducting safety checks...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'The train has arrived!',
    'All aboard!',
    'The train will depart soon.',
  ],
};

/** For the keyboard and for screen readers. */
export const SIGN_NAME = 'Listen to the sound';
export const placeName = (cart: number) => `Put it in cart ${cart}`;
export const ENGINE_NAME = 'Go fast, or slowly again';
