import { at } from '../../../drawing/paint';
import { hare } from '../pear_of_wheels/cast';
import { cart, pear, sack } from '../pear_of_wheels/things';

/** Answers about "A Pear of Wheels", 300 by 300. */
export const finds = {
  flour: () => at(150, 270, sack(), 1.1),
  red_hare: () => at(150, 284, hare(), 0.34),
  pear_on_wheels: () => at(150, 282, cart(at(0, -146, pear(), 0.8), 420), 0.42),
};
