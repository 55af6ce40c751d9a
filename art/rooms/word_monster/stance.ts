import type { Animation, Ease, Key } from '../../rigging/animation';
import { apply } from '../../rigging/place';
import { type Pose, placeBones } from '../../rigging/rig';
import { ARM, HANDS, SHOULDERS, WORD_MONSTER } from './figure';

type Spot = readonly [right: number, down: number, degrees?: number];

/** A whole pose in the words of the body. Everything left out is at rest. */
export type Stance = {
  /** Where the whole body goes. */
  move?: readonly [right: number, down: number];
  lean?: number;
  /** How much lower and wider the body is, below 0 taller. */
  squash?: number;
  /** Where the face goes on the body. */
  face?: readonly [right: number, down: number];
  look?: readonly [right: number, down: number];
  /** How far the mouth pushes beak and eyes up. */
  lift?: number;
  /** Width and height of the mouth. */
  mouth?: readonly [number, number];
  chew?: number;
  /** How full the cheeks are beyond the usual. */
  cheeks?: number;
  /** Where the hands are, seen from their places on the table. */
  left?: Spot;
  right?: Spot;
  /** How high the things on the table jump. */
  clatter?: number;
};

export function pose(stance: Stance): Pose {
  const { move = [0, 0], lean = 0, squash = 0, face = [0, 0], look = [0, 0], lift = 0 } = stance;
  const { mouth = [1, 1], chew = 0, cheeks = 0, clatter = 0 } = stance;
  const body = { x: move[0], y: move[1], rot: lean, sx: 1 + squash * 0.6, sy: 1 - squash };
  const onBody = placeBones(WORD_MONSTER.bones, { body }).body ?? [1, 0, 0, 1, 0, 0];
  const arm = (side: 'L' | 'R', [right, down, degrees = 0]: Spot): Pose => {
    const rest = SHOULDERS[side];
    const shoulder = apply(onBody, rest);
    const [x, y] = [HANDS[side][0] + right - shoulder[0], HANDS[side][1] + down - shoulder[1]];
    const length = Math.hypot(x, y);
    // outwards and up is never the way round through the body
    const outwards = (Math.atan2(side === 'L' ? -x : x, y) * 180) / Math.PI;
    const rot = (side === 'L' ? 1 : -1) * (outwards < -100 ? outwards + 360 : outwards);
    return {
      [`arm${side}`]: { x: shoulder[0] - rest[0], y: shoulder[1] - rest[1], rot },
      [`sleeve${side}`]: { sy: length / ARM },
      [`hand${side}`]: { y: length - ARM, rot: degrees - rot },
    };
  };
  const { left = [0, 0], right = [0, 0] } = stance;
  return {
    body,
    face: { x: face[0], y: face[1] },
    eyes: { y: -lift * 0.6 },
    gaze: { x: look[0] * 13, y: look[1] * 18 },
    mouth: { x: chew * 18, y: -lift, sx: mouth[0], sy: mouth[1] },
    cheeks: { x: chew * 5, sx: 1 + cheeks, sy: 1 + cheeks },
    beak: { x: chew * 4, y: -lift * 0.7 },
    crest: { y: -lift * 0.2 },
    ...arm('L', left),
    ...arm('R', right),
    plate: { y: -clatter * 0.5, rot: clatter * 0.12 },
    shaker: { y: -clatter, rot: clatter * 0.5 },
  };
}

export const at = (time: number, stance: Stance, ease?: Ease): Key => [time, pose(stance), ease];

const CALM = { eyes: 'open', pupils: 'calm', lids: null, mouth: 'smile', cheeks: 'rosy', crest: 'up' };
const FACES = {
  calm: {},
  amazed: { pupils: 'greedy', mouth: 'oh' },
  greedy: { pupils: 'greedy', mouth: 'gape' },
  chewing: { eyes: 'glad', pupils: null, mouth: 'yum', cheeks: 'full' },
  doubting: { pupils: 'small', mouth: 'munch', cheeks: 'full' },
  thinking: { mouth: 'flat' },
  queasy: { pupils: 'small', mouth: 'sorry', crest: 'half' },
  squeezed: { eyes: 'squeezed', pupils: null, mouth: 'sorry', crest: 'limp' },
  sorry: { lids: 'sorry', mouth: 'sorry', crest: 'limp' },
  gulping: { eyes: 'glad', pupils: null },
  sighing: { eyes: 'glad', pupils: null, mouth: 'oh' },
  happy: { eyes: 'glad', pupils: null, mouth: 'laugh' },
} satisfies Record<string, Partial<Record<keyof typeof CALM, string | null>>>;

/** Which face it makes from a time on, and when it blinks. */
export function faces(
  changes: readonly (readonly [time: number, face: keyof typeof FACES])[],
  ...blinks: number[]
): NonNullable<Animation['show']> {
  const list = Object.keys(CALM).map((slot) => [
    slot,
    changes.map(([time, face]) => [time, { ...CALM, ...FACES[face] }[slot as keyof typeof CALM]] as const),
  ]);
  const show: Record<string, (readonly [number, string | null])[]> = Object.fromEntries(list);
  const lids = blinks.flatMap((time) => [[time, 'blink'] as const, [time + 0.12, null] as const]);
  return { ...show, lids: [...(show.lids ?? []), ...lids].sort((a, b) => a[0] - b[0]) };
}
