import { static_words as art } from '#art';
import { type AnimationOf, artOf, type SkinOf, type TextureOf } from '../../core/assets/art';
import { ZOZIREZI_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;
type Crab = typeof art.skeletons.swCrab;
export type CrabMove = AnimationOf<Crab>;
export type CrabSkin = SkinOf<Crab>;

export const CRAB = 'swCrab' satisfies keyof typeof art.skeletons;
export const BEACH = 'swBackground.png' satisfies Texture;
export const GRIT = ['grit1.png', 'grit2.png'] satisfies Texture[];
export const FOOTPRINTS = ['footprint1.png', 'footprint2.png', 'footprint3.png'] satisfies Texture[];

export const CLOSE_WAVES = 'beachLoopClose' satisfies Sound;
export const DISTANT_WAVES = 'beachLoopDistant' satisfies Sound;
export const GULLS = ['seaGull1', 'seaGull2', 'seaGull3', 'seaGull4', 'seaGull5'] satisfies Sound[];
export const SCUTTLE = 'crabScuttleLoop' satisfies Sound;
/** By what the skeleton tells. */
export const CRAB_SOUNDS = { CRAB_1: 'crab1', CRAB_2: 'crab2', CRAB_3: 'crab3' } satisfies Record<
  string,
  Sound
>;

/** What a crab does to pass the time; it looks around twice as often as all else. */
export const FIDGETS = [
  'idle_blink_short',
  'idle_blink_double',
  'idle_look_left_right',
  'idle_periscope_left',
  'idle_periscope_right',
  'idle_periscope_both',
  'idle_periscope_stay',
  'idle_look_left',
  'idle_look_right',
  'idle_look_left_right',
  'idle_shake',
  'idle_bob',
  'idle_pop',
  'idle_claw_clack_left',
  'idle_claw_clack_right',
  'idle_lean_left',
  'idle_lean_right',
  'idle_deep_breath',
  'idle_sleepy',
  'idle_pullup_left',
  'idle_pullup_right',
  'idle_bounce',
] satisfies CrabMove[];

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [...artOf(art), ...ZOZIREZI_ASSETS];
