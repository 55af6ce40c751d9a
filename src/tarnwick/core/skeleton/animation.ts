import { Color } from 'pixi.js';
import { type Channel, readChannel } from './curve';
import type { AnimationFile, EventValues } from './file';

/** A pose is one list: five numbers for each bone, then four colour channels for each slot. */
export const VALUES_PER_BONE = 5;
export const X = 0;
export const Y = 1;
export const ROTATION = 2;
export const SCALE_X = 3;
export const SCALE_Y = 4;
export const VALUES_PER_SLOT = 4;

type Timed<Value> = { time: number; value: Value };
type Combine = 'add' | 'multiply' | 'replace'; // with the value at rest

export type AnimationEvent = { name: string; intValue: number; floatValue: number; stringValue: string };

export type Animation = {
  name: string;
  duration: number;
  channels: (Channel & { index: number; combine: Combine })[];
  pictures: { slot: number; keys: Timed<string | null>[] }[];
  drawOrders: Timed<readonly number[]>[];
  events: Timed<AnimationEvent>[];
};

/** What an animation may name. */
export type Names = {
  bones: readonly string[];
  slots: readonly string[];
  events: Record<string, EventValues>;
};

const DEGREES = Math.PI / 180;

const placeIn = (names: readonly string[], name: string) => {
  const place = names.indexOf(name);
  if (place < 0) throw new Error(`The skeleton has no '${name}'`);
  return place;
};

/** The screen counts y downwards and turns clockwise, the file neither. */
function readChannels(file: AnimationFile, { bones, slots }: Names) {
  const channels: Animation['channels'] = [];
  for (const [name, { rotate, translate, scale }] of Object.entries(file.bones ?? {})) {
    const first = placeIn(bones, name) * VALUES_PER_BONE;
    const add = (value: number, combine: Combine, channel: Channel) =>
      channels.push({ ...channel, index: first + value, combine });
    if (rotate)
      add(
        ROTATION,
        'add',
        readChannel(rotate, 0, ({ value = 0 }) => value, -DEGREES),
      );
    if (translate) {
      add(
        X,
        'add',
        readChannel(translate, 0, ({ x = 0 }) => x),
      );
      add(
        Y,
        'add',
        readChannel(translate, 1, ({ y = 0 }) => y, -1),
      );
    }
    if (scale) {
      add(
        SCALE_X,
        'multiply',
        readChannel(scale, 0, ({ x = 1 }) => x),
      );
      add(
        SCALE_Y,
        'multiply',
        readChannel(scale, 1, ({ y = 1 }) => y),
      );
    }
  }
  for (const [name, { rgba }] of Object.entries(file.slots ?? {})) {
    if (!rgba) continue;
    const first = bones.length * VALUES_PER_BONE + placeIn(slots, name) * VALUES_PER_SLOT;
    for (let part = 0; part < VALUES_PER_SLOT; part++) {
      const channel = readChannel(rgba, part, ({ color }) => readColour(color)[part] as number);
      channels.push({ ...channel, index: first + part, combine: 'replace' });
    }
  }
  return channels;
}

/** Red, green, blue and alpha from 0 to 1. */
export const readColour = (digits = 'ffffffff') => new Color(`#${digits}`).toArray();

/** Slots that moved stand at their new places, all others keep their order around them. */
function readDrawOrder(offsets: readonly { slot: string; offset: number }[], slots: readonly string[]) {
  const moved = new Map(
    offsets.map(({ slot, offset }) => [placeIn(slots, slot) + offset, placeIn(slots, slot)]),
  );
  const stayed = slots.map((_, slot) => slot).filter((slot) => ![...moved.values()].includes(slot));
  return slots.map((_, place) => moved.get(place) ?? (stayed.shift() as number));
}

const lastOf = (times: readonly number[]) => times.at(-1) ?? 0;
const timesOf = (keys: readonly { time: number }[]) => keys.map(({ time }) => time);

export function readAnimation(name: string, file: AnimationFile, names: Names): Animation {
  const channels = readChannels(file, names);
  const pictures = Object.entries(file.slots ?? {}).flatMap(([slot, { attachment }]) => {
    const keys = attachment?.map((key) => ({ time: key.time ?? 0, value: key.name ?? null }));
    return keys ? [{ slot: placeIn(names.slots, slot), keys }] : [];
  });
  const drawOrders = (file.drawOrder ?? []).map(({ time = 0, offsets = [] }) => ({
    time,
    value: readDrawOrder(offsets, names.slots),
  }));
  const events = (file.events ?? []).map(({ time = 0, name: event, ...own }) => {
    const { int = 0, float = 0, string = '' } = { ...names.events[event], ...own };
    return { time, value: { name: event, intValue: int, floatValue: float, stringValue: string } };
  });
  const ends = [
    ...channels.map(({ times }) => lastOf(times)),
    ...pictures.map(({ keys }) => lastOf(timesOf(keys))),
    lastOf(timesOf(drawOrders)),
    lastOf(timesOf(events)),
  ];
  return { name, duration: Math.max(...ends), channels, pictures, drawOrders, events };
}
