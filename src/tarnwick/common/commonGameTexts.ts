/** What the loading screen says in every game when all is there. */
export const LOAD_COMPLETE_MSGS = [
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
];

export const CHECK_BTN_STR = 'Check';
export const CONTINUE_BTN_STR = 'Continue';
export const SKIP_BTN_STR = 'Skip';
export const CLEAR_BTN_STR = 'Clear';
export const PAUSE_MENU_HEADER_STR = 'What would you like to do?';
export const EXIT_ACTIVITY_BTN_STR = 'Exit Activity';
export const RESUME_ACTIVITY_BTN_STR = 'Continue';
export const INTRO_POPUP_HEADER = 'How to Play:';
export const SAVING_FINAL_SCORE_HEADER = 'Saving...';
export const SAVING_FINAL_SCORE_BODY = 'Saving your score. Please wait...';

/** What a screen reader says of buttons that bear no words, by their tags; Tab comes to them in this order. */
export const BUTTON_NAMES = {
  preloaderPlayBtn: 'Play',
  continueBtn: 'Continue',
  speakerBtn: 'Listen',
  sfxOnBtn: 'Turn the sounds off',
  sfxOffBtn: 'Turn the sounds on',
  pauseBtn: 'Pause',
  arcadePreviousBtn: 'Previous page',
  arcadeNextBtn: 'Next page',
};
