import { answerField, hud } from '../../drawing/hud';
import { at } from '../../drawing/paint';
import { drawMoment } from '../../rigging/preview';
import { bridge, lake } from '../landscapes/lava';
import { ZOZIREZI } from '../zozirezi/figure';
import { MOVES } from '../zozirezi/moves';
import { reef } from './reef';

/** The lake on a quiet day: nobody on the ruler, only the word. */
export const lakePicture = () => [lake(), bridge(), answerField(398, 326, 'umbrella'), hud()].join('');

/** The reading reef: Zozirezi holds a shell to where its ear must be. */
export const reefPicture = () =>
  [
    reef(),
    at(640, 604, drawMoment(ZOZIREZI, MOVES.ListenIdle, 0.8), 0.62),
    answerField(398, 326, 'umbrella'),
    hud(),
  ].join('');
