import type { Atlas, SkeletonJson } from '../assets/loaded';
import { defineSystem } from '../declare';
import { toRgb } from '../helpers/colourUtils';
import { logError, logWarning } from '../logger';
import { Puppet, readSkeleton, type SkeletonData, type SkeletonFile } from '../skeleton';
import { copyDisplay, removeDeleted, writeSize } from './drawnObjects';
import { findTexture } from './findTexture';

type Spine = Components['spine']['state'];
type Assets = Components['assets']['state'];

const WHITE = 0xffffff;

/** Draws skeletons: hands on what game logic asks of them, moves them by the frame time and collects their news. */
export const create = () =>
  defineSystem({
    id: 'renderSpine',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
      { name: 'assets', component: 'assets' },
    ],
    entities: [{ name: 'spines', components: ['display', 'spine'], optional: ['tint'] }],
    deleted: [
      { name: 'deleted', components: ['display', 'spine'] },
      { name: 'untinted', components: ['display', 'spine', 'tint'] },
    ],
    system({ camera, render, assets, spines, deleted, untinted }, dt) {
      const { drawnSpines } = render.state;
      const { stage } = camera.state;
      if (!stage) return;
      removeDeleted(drawnSpines, deleted);
      for (const id of untinted) drawnSpines[id]?.tintAllSlots(WHITE);
      for (const { id, display, spine, tint } of spines) {
        const puppet = drawnSpines[id] ?? createPuppet(spine.state, assets.state, id);
        if (!puppet) continue;
        if (!drawnSpines[id]) drawnSpines[id] = stage.addChild(puppet);
        copyDisplay(puppet, display.state);
        puppet.position.set(display.state.x, display.state.y);
        playTracks(puppet, spine.state);
        changeSlots(puppet, spine.state, assets.state, id);
        passEventsOn(spine.state);
        for (const track of spine.state.tracksIndexesToSkipToEnd.splice(0)) puppet.skipToEnd(track);
        if (tint?.state.hexUpdated && !spine.state.justTintedSlots) puppet.tintAllSlots(tint.state.hex);
        if (tint) tint.state.hexUpdated = false;
        spine.state.justTintedSlots = false;
        puppet.advance(dt);
        writeSize(puppet, display.state);
      }
    },
  });

const skeletons = new WeakMap<SkeletonJson, SkeletonData>();

/** Puppets share what is read from one file. */
function skeletonOf(json: SkeletonJson, atlas: Atlas) {
  const skeleton = skeletons.get(json) ?? readSkeleton(json as SkeletonFile, atlas.text, atlas.pages);
  skeletons.set(json, skeleton);
  return skeleton;
}

function createPuppet(spine: Spine, assets: Assets, entityID: string) {
  const json = assets.spine[spine.assetKey];
  const atlas = assets.atlas[spine.assetKey];
  if (!json || !atlas) {
    logError(`Skeleton not found: '${spine.assetKey}'`, 'Needed for entity id:', entityID);
    return;
  }
  // One animation may stand on a track several times: the one that plays is the last that has started.
  const bitsOf = (track: number, name: string) =>
    spine.tracks[track]?.filter(({ anim }) => anim === name) ?? [];
  return new Puppet(skeletonOf(json, atlas), {
    start(track, name) {
      const bit = bitsOf(track, name).find(({ hasStarted }) => !hasStarted);
      if (bit) bit.hasStarted = true;
    },
    complete(track, name) {
      const bit = bitsOf(track, name).findLast(({ hasStarted }) => hasStarted);
      if (bit?.loop) bit.numLoopsCompleted++;
      else if (bit) bit.hasFinished = true;
    },
    event(event) {
      spine.customEventsSinceLastFrame.push(event);
    },
  });
}

function playTracks(puppet: Puppet, spine: Spine) {
  if (spine.timeScale >= 0) puppet.timeScale = spine.timeScale;
  else logWarning('timeScale must be positive');
  for (const { fromName, toName, duration } of spine.mixes.splice(0))
    puppet.setFade(fromName, toName, duration);
  for (const bits of Object.values(spine.tracks))
    for (const bit of bits) {
      if (bit.hasBeenAddedToQueue) continue;
      if (bit.needsToClearQueue) puppet.setAnimation(bit.trackIndex, bit.anim, bit.loop);
      else puppet.addAnimation(bit.trackIndex, bit.anim, bit.loop, bit.delay);
      bit.hasBeenAddedToQueue = true;
    }
}

function changeSlots(puppet: Puppet, spine: Spine, { texture }: Assets, entityID: string) {
  if (spine.justUpdatedSkin) changeSkin(puppet, spine.skinName);
  spine.justUpdatedSkin = false;
  for (const { slotName, assetKey } of spine.textureQueue.splice(0))
    puppet.replacePicture(slotName, findTexture(texture, assetKey, entityID));
  for (const { slotName, tint } of spine.tintQueue.splice(0)) {
    const { r, g, b } = toRgb(tint);
    puppet.tintSlot(slotName, (r << 16) | (g << 8) | b);
    spine.justTintedSlots = true;
  }
  for (const { slotName, visible } of spine.visibleQueue.splice(0)) puppet.showSlot(slotName, visible);
}

function changeSkin(puppet: Puppet, name: string) {
  if (puppet.skinNames.includes(name)) puppet.setSkin(name);
  else logError(`Skin not found: '${name}'. Available skins are:`, puppet.skinNames);
}

/** What the skeletons told in the last frame is visible to all systems until the next. */
function passEventsOn(spine: Spine) {
  spine.customEventsToNotifyOtherSystems = spine.customEventsSinceLastFrame;
  spine.customEventsSinceLastFrame = [];
}
