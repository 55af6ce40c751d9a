import { at, fill } from '../../drawing/paint';
import { oval } from '../../drawing/shapes';
import type { Worth } from '../../drawing/things';
import { banner } from '../collections/cabinet';
import { dormouse } from '../collections/dormouse';

/** 584 by 176 on the stage: the banner on which the words stand, and the letters' keeper, amazed at what comes out. */
export const chestBox = (worth: Worth) =>
  fill(oval(506, 166, 70, 7), '#000', 0.3) +
  at(20, 18, banner(worth, 436, 102)) +
  at(500, 168, dormouse({ mood: 'up', raised: 'armL', pose: { head: { rot: -7 } } }), 0.36);
