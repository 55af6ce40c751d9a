export const GAME_TITLE = 'Placeholder Title';
export const LOADING_MSGS = ['Loading...'];

export const INSTRUCTIONS_01_TABLET = 'Placeholder Instruction text 1 (tablet)';
export const INSTRUCTIONS_01_DESKTOP = 'Placeholder Instruction text 1 (desktop)';
export const INSTRUCTIONS_02 = 'Placeholder Instruction text 2';
export const INSTRUCTIONS_03 = 'Placeholder Instruction text 3';
export const INSTRUCTIONS_04 = 'Placeholder Instruction text 4';
export const INSTRUCTIONS_05 = 'Placeholder Instruction text 5';

export const SHOTS = 'Shots:';
export const CURRENT_SCORE = 'Points:';
/** Said of the place that fires, to those who do not see it. */
export const FIRE = 'Fire';

export const levelComplete = (levelNum: number) => `Level ${levelNum} Complete!`;
export const levelFailed = (levelNum: number) => `Level ${levelNum} Failed!`;
export const LEVEL_FAILED_ENCOURAGEMENT = [
  'Better luck next time!',
  "Don't give up!",
  "Keep going, you'll get there!",
  'You can do it!',
  'Keep trying!',
  'Try again!',
];
