import { Container, type Matrix, type Texture } from 'pixi.js';
import { VALUES_PER_BONE, VALUES_PER_SLOT } from './animation';
import { placeBones } from './bones';
import type { Region, SkeletonData } from './skeletonData';
import { DrawnSlot } from './slot';
import { type PuppetReport, Track } from './track';

const WHITE = 0xffffff;
const DEFAULT_SKIN = 'default';

/** A drawn skeleton. It moves only when it is advanced. */
export class Puppet extends Container {
  timeScale = 1;
  private readonly tracks: Track[] = [];
  private readonly fades = new Map<string, number>();
  private readonly slots: DrawnSlot[];
  private readonly rest: Float64Array;
  private readonly pose: Float64Array;
  private readonly pictures: (string | null)[];
  private readonly bones: Matrix[] = [];
  private skin = DEFAULT_SKIN;

  constructor(
    private readonly data: SkeletonData,
    private readonly report: PuppetReport,
  ) {
    super();
    this.rest = data.rest.slice();
    this.pose = data.rest.slice();
    this.pictures = data.slots.map(({ picture }) => picture);
    this.slots = data.slots.map(({ bone, blend }) => this.addChild(new DrawnSlot(data, bone, blend)));
    this.draw();
  }

  get skinNames() {
    return Object.keys(this.data.skins).filter((name) => name !== DEFAULT_SKIN);
  }

  setAnimation(track: number, name: string, loop: boolean) {
    this.trackAt(track).set(this.animationOf(name), loop);
  }

  /** After what is on the track; a delay above 0 counts from the start of the animation before it. */
  addAnimation(track: number, name: string, loop: boolean, delay: number) {
    this.trackAt(track).add(this.animationOf(name), loop, delay);
  }

  setFade(from: string, to: string, seconds: number) {
    this.fades.set(`${from} ${to}`, seconds);
  }

  /** Colours and pictures that slots were given before go with the old skin. */
  setSkin(name: string) {
    this.skin = name;
    this.tintAllSlots(WHITE);
    for (const slot of this.slots) slot.replacePicture(null);
  }

  /** Jumps to the end of the animation on the track: its events and its end are told now. */
  skipToEnd(track: number) {
    this.tracks[track]?.skipToEnd();
  }

  /** Names of slots that the skeleton lacks are passed over, here and below. */
  replacePicture(slotName: string, picture: Texture) {
    this.slotAt(slotName)?.replacePicture(picture);
  }

  /** Hidden slots stay hidden whatever the animations do. */
  showSlot(slotName: string, isShown: boolean) {
    const slot = this.slotAt(slotName);
    if (slot) slot.isHidden = !isShown;
  }

  tintSlot(slotName: string, colour: number) {
    const slot = this.placeOf(slotName);
    if (slot >= 0) this.rest.set(partsOf(colour), this.colourAt(slot));
  }

  /** White gives all slots their own colours back. */
  tintAllSlots(colour: number) {
    const first = this.colourAt(0);
    if (colour === WHITE) this.rest.set(this.data.rest.subarray(first), first);
    else for (const slot of this.slots.keys()) this.rest.set(partsOf(colour), this.colourAt(slot));
  }

  advance(seconds: number) {
    this.tracks.forEach((track) => {
      track.advance(seconds * this.timeScale);
    });
    this.draw();
  }

  private draw() {
    const { bones, slots } = this.data;
    this.pose.set(this.rest);
    slots.forEach(({ picture }, index) => {
      this.pictures[index] = picture;
    });
    let drawOrder: readonly number[] | undefined;
    this.tracks.forEach((track) => {
      drawOrder = track.pose(this.pose, this.pictures, bones.length) ?? drawOrder;
    });
    placeBones(bones, this.pose, this.bones);
    this.slots.forEach((slot, index) => {
      slot.show(this.regionOf(index), this.bones);
      const colour = this.colourAt(slots[index]?.colour ?? index);
      slot.tint = colourOf(this.pose, colour);
      slot.alpha = this.pose[colour + 3] as number;
      slot.zIndex = drawOrder ? drawOrder.indexOf(index) : index;
    });
  }

  private regionOf(slot: number): Region | undefined {
    const picture = this.pictures[slot];
    const { name } = this.data.slots[slot] as { name: string };
    const { skins } = this.data;
    if (picture) return skins[this.skin]?.[name]?.[picture] ?? skins[DEFAULT_SKIN]?.[name]?.[picture];
  }

  private trackAt(number: number) {
    const fadeBetween = (from: string, to: string) => this.fades.get(`${from} ${to}`) ?? 0;
    this.tracks[number] ??= new Track(number, this.report, fadeBetween);
    return this.tracks[number];
  }

  private animationOf(name: string) {
    const animation = this.data.animations[name];
    if (!animation) throw new Error(`The skeleton has no animation '${name}'`);
    return animation;
  }

  private placeOf = (slotName: string) => this.data.slots.findIndex(({ name }) => name === slotName);
  private slotAt = (slotName: string) => this.slots[this.placeOf(slotName)];
  private colourAt = (slot: number) => this.data.bones.length * VALUES_PER_BONE + slot * VALUES_PER_SLOT;
}

/** Red, green and blue from 0 to 1. */
const partsOf = (colour: number) => [colour >> 16, colour >> 8, colour].map((part) => (part & 255) / 255);

const colourOf = (parts: Float64Array, first: number) =>
  (Math.round(255 * (parts[first] as number)) << 16) |
  (Math.round(255 * (parts[first + 1] as number)) << 8) |
  Math.round(255 * (parts[first + 2] as number));
