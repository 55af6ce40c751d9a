import { orders, SLEEP } from '../activity';

/** Part of the state of a game with an opening picture or a Skip button. */
export const openingState = {
  establishingShotState: orders('showEstablishingShot', 'skipEstablishingShot'),
  /** The step to which Skip leads. */
  skipBtnState: SLEEP,
};

export const openingStateOf = ({ state }: { state: object }) => state as typeof openingState;
