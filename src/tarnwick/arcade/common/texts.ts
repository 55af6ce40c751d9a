export const PLAY_GAME = 'Play Game';
export const INSTRUCTIONS = 'Instructions';
export const SECRET_CODE = 'Secret Code';

export const CONFIRM_PURCHASE_HEADER = 'Want to play?';
/** `cost` is a number of gems. */
export const confirmPurchaseBody = (cost: string) =>
  `This will cost you ${cost} Gems, do you want to continue?`;
export const CAN_NOT_AFFORD_HEADER = 'Uh oh!';
export const CAN_NOT_AFFORD_BODY = 'Sorry, you do not have enough Gems to play this game.';

export const PAUSE_WARNING = 'Warning: If you exit you will lose the Gems you spent.';
export const EXIT_GAME = 'Exit Game';
export const GAME_OVER_MY_SCORE = 'My Score:';

export const CODE_PLACEHOLDER = 'Type a code';
export const WRONG_CODE = 'That code does not open anything.';
