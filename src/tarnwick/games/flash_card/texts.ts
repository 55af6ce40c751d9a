import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Look at the word, say it, then write it for Zozirezi.';
export const INPUT_TEXT_PROMPT_STR = 'Write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for Zozirezi...',
    'Calling Zozirezi...',
    'Waking Zozirezi...',
    'Scuttling the pirate ship...',
    'Planting the coral...',
    'Pouring water into the ocean...',
    "Finding Zozirezi's telescope...",
    "Sharpening Zozirezi's pencils...",
    "Plugging in Zozirezi's microphone...",
    'Testing the water temperature...',
    'Refilling oxygen tanks...',
  ],
  loadCompleteMsgsAr: [
    "Let's do this!",
    "Let's play!",
    "Let's begin!",
    "Let's go!",
    'Ready to play?',
    'Ready to begin?',
    'Ready to start?',
    'Time to play!',
    'Time to begin!',
    'Ready when you are!',
    "Let's dive in!",
    'Take a deep breath!',
    'Hold your nose!',
    "Jump in, the water's great!",
    'Zozirezi is waiting!',
    'Zozirezi is eager to see you!',
    'Zozirezi is ready!',
  ],
};
