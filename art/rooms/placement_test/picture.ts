import { answerField, hud } from '../../drawing/hud';
import { bridge, lake } from '../landscapes/lava';

/** The lake on a quiet day: nobody on the ruler, only the word. */
export const picture = () => [lake(), bridge(), answerField(398, 326, 'umbrella'), hud()].join('');
