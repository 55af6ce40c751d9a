import { spelling_rocket } from '#art';
import { createPoseActor, characterPoses as poses } from '../../characters/common';
import { artOf } from '../../core/assets/art';
import type { Context } from '../../core/context';
import { duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import { ROCKET } from '../../popups';
import { dropRubble } from './rubble';
import { SHAKES, type Shake, shakeScene } from './shake';

type Sound = keyof typeof spelling_rocket.sounds;
const WON_POINT_JUMP_AR = [
  'rocketWonPointJump01',
  'rocketWonPointJump02',
  'rocketWonPointJump03',
  'rocketWonPointJump04',
  'rocketWonPointJump05',
] as const satisfies readonly Sound[];
const WON_POINT_GRUNT_AR = [
  'rocketWonPointGrunt01',
  'rocketWonPointGrunt02',
  'rocketWonPointGrunt03',
  'rocketWonPointGrunt04',
  'rocketWonPointGrunt05',
] as const satisfies readonly Sound[];
const LOST_POINT_FALL_AR = [
  'rocketLostPointFall01',
  'rocketLostPointFall02',
  'rocketLostPointFall03',
] as const satisfies readonly Sound[];
const LOST_POINT_GRUNT_AR = [
  'rocketLostPointGrunt01',
  'rocketLostPointGrunt02',
  'rocketLostPointGrunt03',
  'rocketLostPointGrunt04',
  'rocketLostPointGrunt05',
] as const satisfies readonly Sound[];

/** Two different ones, for the first two of his three jumps. */
function soundJumps({ engine }: Context) {
  const [first, second] = duplicateThenRandomise(WON_POINT_JUMP_AR) as [Sound, Sound];
  const soundEffect = engine.getSingleton('soundEffect');
  soundEffect.add({ assetKey: first, volume: 0.4, delay: 0.1 });
  soundEffect.add({ assetKey: second, volume: 0.4, delay: 0.6 });
}

const shake = (how: Shake) => (context: Context) => shakeScene(context, how);

const idle = { anim: 'Idle', loop: true } as const;
const MOVES = ['Attack', 'Hit', 'Happy', 'Angry', 'Loss'] as const;
const FADE_SECONDS = 0.15;

/** The rival: heavy, loud and easily cross. Whatever he does shakes the bridge. */
export const rocketPackage = createPoseActor<typeof spelling_rocket, 'Rocket'>('rocket', {
  skeleton: 'Rocket',
  poses: {
    [poses.IDLE]: [idle],
    [poses.WON_POINT]: [{ anim: 'Attack' }, idle],
    [poses.LOST_POINT]: [{ anim: 'Hit' }, idle],
    [poses.WON_GAME]: [{ anim: 'Happy' }, idle],
    [poses.TIED_GAME]: [{ anim: 'Angry' }, idle],
    [poses.LOST_GAME]: [{ anim: 'Loss' }],
  },
  fades: MOVES.flatMap((move) => [
    ['Idle', move, FADE_SECONDS] as const,
    [move, 'Idle', FADE_SECONDS] as const,
  ]),
  sounds: {
    [poses.WON_POINT]: [
      { oneOf: ['rocketWonPointTripleJump'], volume: 0.5, delay: 0.1 },
      { oneOf: WON_POINT_GRUNT_AR, volume: 0.2, delay: 0.1 },
    ],
    [poses.LOST_POINT]: [
      { oneOf: LOST_POINT_GRUNT_AR, volume: 0.3 },
      { oneOf: LOST_POINT_FALL_AR, volume: 0.3 },
    ],
    [poses.WON_GAME]: [
      { oneOf: ['rocketWonGameLaugh'], volume: 0.3 },
      { oneOf: ['rocketWonGameRubble'], volume: 0.3 },
    ],
    [poses.TIED_GAME]: [
      { oneOf: ['rocketTiedGameGrunt'], volume: 0.3 },
      { oneOf: ['rocketTiedGameEruption'], volume: 0.3 },
    ],
    [poses.LOST_GAME]: [
      { oneOf: ['rocketLostGameGrunt01'], volume: 0.2, delay: 0.2 },
      { oneOf: ['rocketLostGame01'], volume: 0.5 },
    ],
  },
  effects: {
    [poses.WON_POINT](context) {
      soundJumps(context);
      shakeScene(context, SHAKES.wonPoint);
    },
    [poses.LOST_POINT]: shake(SHAKES.lostPoint),
    [poses.WON_GAME](context) {
      shakeScene(context, SHAKES.wonGame);
      dropRubble(context);
    },
    [poses.TIED_GAME]: shake(SHAKES.tiedGame),
    [poses.LOST_GAME]: shake(SHAKES.lostGame),
  },
  portrait: ROCKET,
  assets: artOf(spelling_rocket),
});
