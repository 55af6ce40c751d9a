import type { elder } from '#art';
import type { AnimationOf } from '../../core/assets/art';
import { IDLE, LOITER } from '../common/characterPoses';

type ElderAnimation = AnimationOf<typeof elder.skeletons.elder>;

export const WELCOME = 'welcome';
export const PRAISE = 'praise';

const idle = { anim: 'Idle' satisfies ElderAnimation, loop: true };
const LOITER_ANIMS = [
  'loiter1',
  'loiter2',
  'loiter3',
  'loiter4',
  'loiter5',
  'loiter6',
] as const satisfies ElderAnimation[];
const PRAISE_ANIMS = ['praise1', 'praise2', 'praise3', 'praise4'] as const satisfies ElderAnimation[];

export const POSE_ANIMATIONS = {
  [IDLE]: [idle],
  [LOITER]: [{ anim: LOITER_ANIMS }, idle],
  [WELCOME]: [{ anim: 'welcome' satisfies ElderAnimation }, idle],
  [PRAISE]: [{ anim: PRAISE_ANIMS }, idle],
};

export const STAFF_PLANET_LOOP = 'staff_planet_loop' satisfies ElderAnimation;
export const BLINK_ANIMS = ['blink1', 'blink2', 'blink3'] as const satisfies ElderAnimation[];
export const STAFF_TRACK_INDEX = 1;
export const BLINK_TRACK_INDEX = 2;
