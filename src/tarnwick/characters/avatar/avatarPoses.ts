import * as poses from '../common/characterPoses';
import type { AvatarAnimation } from './assets';

export const MC_CORRECT_PHONEME = 'mcCorrectPhoneme';
export const MC_WRONG_PHONEME = 'mcWrongPhoneme';
export const SHOP_BUY_ITEM = 'shopBuyItem';
export const SHOP_TRY_ITEM = 'shopTryItem';
/** All that a page may ask for. */
export const SHOP_POSES: readonly string[] = [SHOP_BUY_ITEM, SHOP_TRY_ITEM];

const idle = { anim: 'Idle' satisfies AvatarAnimation, loop: true };
/** One of these, then back to standing. */
const once = (...anims: AvatarAnimation[]) => [{ anim: anims }, idle];

const wonGame = once('Victory01', 'Victory02');
const tiedGame = once('Angry');

export const POSE_ANIMATIONS = {
  [poses.IDLE]: [idle],
  [poses.EXIT]: [idle],
  [poses.LOITER]: once(
    'Wave01',
    'Wave02',
    'loiter_hand_on_hip',
    'loiter_head_scratch',
    'loiter_stretch_bend',
    'loiter_broken_watch',
  ),
  [poses.WON_POINT]: once('Attack01', 'Attack02'),
  [poses.LOST_POINT]: once('Hit01', 'Hit02'),
  [poses.WON_GAME]: wonGame,
  [poses.CELEBRATION]: wonGame,
  [poses.ACED_ACTIVITY]: wonGame,
  [poses.TIED_GAME]: tiedGame,
  [poses.PASSED_ACTIVITY]: tiedGame,
  [poses.LOST_GAME]: [{ anim: 'Loss' satisfies AvatarAnimation }, ...once('Loss')],
  [poses.FAILED_ACTIVITY]: once('Wave02', 'Footstamp'),
  [MC_CORRECT_PHONEME]: once('mc_flourish_1', 'mc_flourish_2'),
  [MC_WRONG_PHONEME]: once('Hit01', 'mc_error_2'),
  /** Before the mirror. */
  [SHOP_TRY_ITEM]: once('mc_flourish_1', 'mc_flourish_2', 'Wave01', 'Hop', 'Footstamp'),
  [SHOP_BUY_ITEM]: once(
    'Attack01',
    'Hop',
    'Victory01',
    'Victory02',
    'shop_arm_pump',
    'shop_hand_circles',
    'shop_arm_waves',
  ),
};

export const POSES_WITH_FANFARE: readonly string[] = [poses.WON_GAME, poses.CELEBRATION, poses.ACED_ACTIVITY];
