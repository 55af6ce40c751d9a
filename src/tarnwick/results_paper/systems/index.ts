import { isHiddenKeySequenceEnabled } from '../resultsConstants';
import { background } from './background';
import { completeFeedback } from './completeFeedback';
import { driver } from './driver';
import { gameManager } from './gameManager';
import { hiddenKeys } from './hiddenKeys';
import { listParser } from './listParser';
import { percentFeedback } from './percentFeedback';
import { ui } from './ui';
import { vocal } from './vocal';

/** In run order. */
export const systems = [
  gameManager,
  driver,
  listParser,
  background,
  ui,
  percentFeedback,
  completeFeedback,
  ...(isHiddenKeySequenceEnabled() ? [hiddenKeys] : []),
  vocal,
];
