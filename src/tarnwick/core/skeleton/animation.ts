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

export type AnimationEvent = { name: string; intValue: number; floatValue: number; stringValue: string };

export type Animation = {
  name: string;
  duration: number;
  channels: (Channel & { index: number })[]; // one number of the pose each
  pictures: { slot: number; keys: Timed<string | null>[] }[];
  drawOrders: Timed<readonly number[]>[];
  events: Timed<AnimationEvent>[];
};

/** What an animation builds on. */
export type Frame = {
  bones: readonly string[];
  slots: readonly string[];
  events: Record<string, EventValues>;
  rest: Float64Array;
};

const DEGREES = Math.PI / 180;

const placeIn = (names: readonly string[], name: string) => {
  const place = names.indexOf(name);
  if (place < 0) throw new Error(`The skeleton has no '${name}'`);
  return place;
};

/** Bones are keyed as differences from their rest. The screen counts y downwards and turns clockwise, the file neither. */
function readChannels(file: AnimationFile, { bones, slots, rest }: Frame) {
  const channels: Animation['channels'] = [];
  for (const [name, { rotate = [], translate = [], scale = [] }] of Object.entries(file.bones ?? {})) {
    const first = placeIn(bones, name) * VALUES_PER_BONE;
    const [x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1] = rest.subarray(first);
    const add = (value: number, channel: Channel) => {
      if (channel.times.length > 0) channels.push({ ...channel, index: first + value });
    };
    add(
      X,
      readChannel(translate, 0, (key) => key.x ?? 0, 1, x),
    );
    add(
      Y,
      readChannel(translate, 1, (key) => key.y ?? 0, -1, y),
    );
    add(
      ROTATION,
      readChannel(rotate, 0, (key) => key.value ?? 0, -DEGREES, rotation),
    );
    add(
      SCALE_X,
      readChannel(scale, 0, (key) => key.x ?? 1, scaleX),
    );
    add(
      SCALE_Y,
      readChannel(scale, 1, (key) => key.y ?? 1, scaleY),
    );
  }
  for (const [name, { rgba }] of Object.entries(file.slots ?? {})) {
    if (!rgba) continue;
    const first = bones.length * VALUES_PER_BONE + placeIn(slots, name) * VALUES_PER_SLOT;
    for (let part = 0; part < VALUES_PER_SLOT; part++)
      channels.push({
        ...readChannel(rgba, part, ({ color }) => readColour(color)[part] as number),
        index: first + part,
      });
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

export function readAnimation(name: string, file: AnimationFile, frame: Frame): Animation {
  const channels = readChannels(file, frame);
  const pictures = Object.entries(file.slots ?? {}).flatMap(([slot, { attachment }]) => {
    const keys = attachment?.map((key) => ({ time: key.time ?? 0, value: key.name ?? null }));
    return keys ? [{ slot: placeIn(frame.slots, slot), keys }] : [];
  });
  const drawOrders = (file.drawOrder ?? []).map(({ time = 0, offsets = [] }) => ({
    time,
    value: readDrawOrder(offsets, frame.slots),
  }));
  const events = (file.events ?? []).map(({ time = 0, name: event, ...own }) => {
    const { int = 0, float = 0, string = '' } = { ...frame.events[event], ...own };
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
