import { at } from '../../../drawing/paint';
import { adder, apron, umpire } from '../letter_that_said_nothing/market';
import { newt } from '../letter_that_said_nothing/pond';

/** Answers about "The Letter That Said Nothing", 300 by 300. */
export const words = {
  newt: () => at(112, 214, newt(), 0.5),
  adder: () => at(140, 236, adder(), 1.16),
  umpire: () => at(140, 284, umpire(), 0.56),
  apron: () => at(150, 50, apron(0, '#8FB8D4'), 1.5),
};
