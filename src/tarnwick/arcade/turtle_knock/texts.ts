export const GAME_TITLE = 'Turtle Knock';
export const LOADING_MSGS = ['Loading...'];

export const INSTRUCTIONS_01_TABLET = 'Push the beach ball to aim.\nTap the orange button to shoot!';
export const INSTRUCTIONS_01_DESKTOP =
  'Aim with the mouse or the arrow keys.\nClick or press Space to shoot!';
export const INSTRUCTIONS_02 = 'Marbles fall as they fly.\nAim above a turtle that is far away.';
export const INSTRUCTIONS_03 = 'Splash! Turtles love to swim.\nKnock them all into the water.';
export const INSTRUCTIONS_04 = 'You have only a few shots.\nSave some for extra points!';
export const INSTRUCTIONS_05 = 'Are they all swimming? You win!\nMore points bring more stars.';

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
