import { answerField, hud } from '../../drawing/hud';
import { at } from '../../drawing/paint';
import { drawMoment } from '../../rigging/preview';
import { hero } from '../avatar/hero';
import { MOVES as AVATAR_MOVES } from '../avatar/moves';
import { bridge, lake } from '../landscapes/lava';
import { ROCKET } from './figure';
import { MOVES } from './moves';

/** A word was right: the student has jumped, and the ruler throws Rocket up. */
export const picture = () =>
  [
    lake(),
    at(378, 325, hero(AVATAR_MOVES.Attack01, 0.5), 0.3575),
    at(928, 370, drawMoment(ROCKET, MOVES.Hit, 0.28), 0.44),
    bridge(),
    answerField(398, 326, 'volcano', true),
    hud(0.4),
  ].join('');
