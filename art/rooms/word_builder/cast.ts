// Figures as parts of a whole scene on bones.
import { at, flip } from '../../drawing/paint';
import type { Animation, Ease, EventValues, Key } from '../../rigging/animation';
import type { Bones, Pose, Rig, Slot } from '../../rigging/rig';

type Pictures = NonNullable<Animation['show']>;

/** A figure in its place: its rig, and what turns its own keys and pictures into those of the scene. */
export type Actor = {
  rig: Rig;
  keys: (...list: Key[]) => Key[];
  show: (changes: Pictures) => Pictures;
};

type Place = {
  /** The bone it stands on, and where. */
  on: readonly [parent: string, x: number, y: number];
  scale: number;
  isMirrored?: boolean;
  /** Slots that stay at home. */
  without?: readonly string[];
};

/** Its bones and slots get the name as a prefix; `name` itself is a bone that moves the whole figure. */
export function actor(name: string, rig: Rig, { on, scale, isMirrored = false, without = [] }: Place): Actor {
  const side = isMirrored ? -1 : 1;
  const long = (bone: string) => `${name}/${bone}`;
  const bones: Bones = {
    [name]: on,
    ...Object.fromEntries(
      Object.entries(rig.bones).map(([bone, [parent, x, y]]) => [
        long(bone),
        [parent ? long(parent) : name, x * scale * side, y * scale] as const,
      ]),
    ),
  };
  const drawn = (draw: () => string) => () => at(0, 0, isMirrored ? flip(draw) : draw(), scale);
  const slots = rig.slots
    .filter((slot) => !without.includes(slot.name))
    .map(
      (slot): Slot => ({
        ...slot,
        name: long(slot.name),
        bone: long(slot.bone),
        pictures: Object.fromEntries(
          Object.entries(slot.pictures).map(([picture, draw]) => [picture, drawn(draw)]),
        ),
      }),
    );
  const trails = Object.fromEntries(
    Object.entries(rig.trails ?? {}).map(([bone, { end, ...trail }]) => [
      long(bone),
      { ...trail, end: [end[0] * scale * side, end[1] * scale] as const },
    ]),
  );
  const placed = (pose: Pose) =>
    Object.fromEntries(
      Object.entries(pose).map(([bone, { rot = 0, x = 0, y = 0, ...rest }]) => [
        long(bone),
        { ...rest, rot: rot * side, x: x * scale * side, y: y * scale },
      ]),
    );
  return {
    rig: { bones, slots, trails },
    keys: (...list) => list.map(([time, pose, ease]) => [time, placed(pose), ease] as const),
    show: (changes) =>
      Object.fromEntries(Object.entries(changes).map(([slot, pictures]) => [long(slot), pictures])),
  };
}

/** One of the scene's bones ticks through every animation, so that it lasts as long as it says. */
export const CLOCK = 'clock';
export const lasting = (seconds: number, animation: Omit<Animation, 'seconds'>): Animation => ({
  seconds,
  ...animation,
  keys: [...animation.keys, [0, { [CLOCK]: {} }], [seconds, { [CLOCK]: { x: 1 } }, 'even']],
});

export const loops = (seconds: number, animation: Omit<Animation, 'seconds' | 'isLoop'>) =>
  lasting(seconds, { ...animation, isLoop: true });

/** Keys for one bone. */
export const moves = (bone: string, ...list: (readonly [time: number, pose: Pose[string], ease?: Ease])[]) =>
  list.map(([time, pose, ease]): Key => [time, { [bone]: pose ?? {} }, ease]);

/** A bone that stays where it is put. */
export const stays = (bone: string, seconds: number, pose: Pose[string]) =>
  moves(bone, [0, pose], [seconds, pose]);

type Told = readonly [time: number, name: string, values?: EventValues];

/** A sound by its name; `loud` in percent, `side` from -1 (left) to 1. */
export const sfx = (
  time: number,
  string: string,
  { loud = 0, side = 0 }: { loud?: number; side?: number | undefined } = {},
): Told => [time, 'sfx', { string, ...(loud && { int: loud }), ...(side && { float: side }) }];

export const vfx = (time: number, string: string, int = 0): Told => [
  time,
  'vfx',
  { string, ...(int && { int }) },
];

/** Eyes that close for a moment. */
export const blinks = (open: string, ...times: number[]) =>
  times.flatMap(
    (time) =>
      [
        [time, 'shut'],
        [time + 0.12, open],
      ] as const,
  );
