import { Matrix, type Texture } from 'pixi.js';
import { type Animation, readAnimation, readColour } from './animation';
import { readAtlas } from './atlas';
import { placeBones } from './bones';
import type { BoneFile, RegionFile, SkeletonFile } from './file';

export type Bone = { name: string; parent: number };

/** A picture as it lies in its slot: `place` leads from its middle to the slot's bone. */
export type Region = {
  texture: Texture;
  width: number;
  height: number;
  place: Matrix;
  halves: readonly [number, number] | null;
  waist: number;
};

/** `colour` is the slot that gives it its colour, as a rule itself. */
export type Slot = { name: string; bone: number; picture: string | null; blend: string; colour: number };

/** Pictures by slot and by their name in the slot. */
export type Skin = Record<string, Record<string, Region>>;

/** All that puppets of one kind share. */
export type SkeletonData = {
  bones: readonly Bone[];
  slots: readonly Slot[];
  skins: Record<string, Skin>;
  animations: Record<string, Animation>;
  /** The pose at rest. */
  rest: Float64Array;
  restPlaces: readonly Matrix[];
};

const DEGREES = Math.PI / 180;

const restOf = ({ x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }: BoneFile) => [
  x,
  -y,
  -rotation * DEGREES,
  scaleX,
  scaleY,
];

const placeOf = ({ x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }: RegionFile) =>
  new Matrix().setTransform(x, -y, 0, 0, scaleX, scaleY, -rotation * DEGREES, 0, 0);

/** Puts a skeleton together from its file, the text of its atlas and the atlas's pages by name. */
export function readSkeleton(
  file: SkeletonFile,
  atlas: string,
  pages: Readonly<Record<string, Texture>>,
): SkeletonData {
  const textures = readAtlas(atlas, pages);
  const bones = file.bones.map(({ name }) => name);
  const slots = file.slots ?? [];

  const readRegion = (name: string, region: RegionFile): Region => {
    const texture = textures[region.path ?? name];
    if (!texture) throw new Error(`The atlas has no picture '${region.path ?? name}'`);
    const [left, right] = region.halves ?? [];
    return {
      texture,
      width: region.width,
      height: region.height,
      place: placeOf(region),
      halves: left && right ? [bones.indexOf(left), bones.indexOf(right)] : null,
      waist: region.waist ?? 0,
    };
  };
  const readSkin = (attachments: Record<string, Record<string, RegionFile>> = {}): Skin =>
    mapValues(attachments, (slot) => mapValues(slot, (region, name) => readRegion(name, region)));

  const rest = Float64Array.from([
    ...file.bones.flatMap(restOf),
    ...slots.flatMap(({ color }) => readColour(color)),
  ]);
  const frame = { bones, slots: slots.map(({ name }) => name), events: file.events ?? {}, rest };
  const joints = file.bones.map(({ name, parent }) => ({
    name,
    parent: parent ? bones.indexOf(parent) : -1,
  }));
  return {
    bones: joints,
    slots: slots.map(({ name, bone, attachment = null, blend = 'normal', colorOf = name }) => ({
      name,
      colour: slots.findIndex((slot) => slot.name === colorOf),
      bone: bones.indexOf(bone),
      picture: attachment,
      blend,
    })),
    skins: Object.fromEntries((file.skins ?? []).map((skin) => [skin.name, readSkin(skin.attachments)])),
    animations: mapValues(file.animations ?? {}, (animation, name) => readAnimation(name, animation, frame)),
    rest,
    restPlaces: placeBones(joints, rest, []),
  };
}

const mapValues = <From, To>(record: Record<string, From>, change: (value: From, key: string) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));
