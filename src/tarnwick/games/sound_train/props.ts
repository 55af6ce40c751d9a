import type { AnimationOf } from '../../core/assets/art';
import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { SoundBitRequest } from '../../core/components/soundEffect';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { createKeyChoice } from '../../ui';
import type { TrainArt } from './assets';

type Heard = Omit<SoundBitRequest, 'assetKey'> & { assetKey: keyof TrainArt['sounds'] };
type Reaction<Kind extends keyof TrainArt['skeletons']> = {
  anim: AnimationOf<TrainArt['skeletons'][Kind]>;
  sounds: readonly Heard[];
};
type Prop<Kind extends keyof TrainArt['skeletons']> = {
  name: string;
  /** Where it can be touched, from its place. */
  area: { offsetX: number; offsetY: number; width: number; height: number };
  /** One of them, at random. */
  reactions: readonly Reaction<Kind>[];
};

const jump: Heard = { assetKey: 'chickenCoopJump', volume: 0.5, delay: 0.2 };
const cluck = (assetKey: Heard['assetKey']): Heard => ({ assetKey, volume: 0.5, delay: 0.7 });
const chickenCoop: Prop<'chickenCoop'> = {
  name: 'Hen house',
  area: { offsetX: -90, offsetY: -385, width: 240, height: 340 },
  reactions: [
    { anim: 'chicken_jump', sounds: [jump, cluck('chickenCluck01')] },
    { anim: 'coop_jump', sounds: [jump, cluck('chickenCluck02')] },
    { anim: 'coop_jump2', sounds: [jump, cluck('chickenCluck03')] },
  ],
};

const shake: Heard = { assetKey: 'treeShake', volume: 0.5 };
const bigTree: Prop<'bigTree'> = {
  name: 'Tree',
  area: { offsetX: -185, offsetY: -350, width: 370, height: 500 },
  reactions: [
    { anim: 'shake', sounds: [shake] },
    { anim: 'shakeBees', sounds: [shake, { assetKey: 'beeBuzzing', volume: 0.5, delay: 1.3 }] },
    { anim: 'shakeBirds', sounds: [shake, { assetKey: 'birdsFlyAway', volume: 0.5 }] },
    { anim: 'shakeFruit', sounds: [shake, { assetKey: 'fruitFall', volume: 0.5, delay: 0.3 }] },
  ],
};

const waterTower: Prop<'waterTower'> = {
  name: 'Water tower',
  area: { offsetX: -180, offsetY: -455, width: 220, height: 400 },
  reactions: [
    { anim: 'fall', sounds: [{ assetKey: 'waterTowerFall', volume: 0.3 }] },
    { anim: 'spill', sounds: [{ assetKey: 'waterTowerSpill', volume: 0.3 }] },
    { anim: 'waterflow', sounds: [{ assetKey: 'waterTowerSplash', volume: 0.3 }] },
  ],
};

const PROPS = { chickenCoop, bigTree, waterTower };
export type PropKind = keyof typeof PROPS;

export function createProp(
  context: Context,
  section: string,
  { prop, ...place }: { prop: PropKind; x: number; y: number; layer: number },
) {
  const { name, area } = PROPS[prop];
  const id = createCoreFactory(context).createSpineAnim({ assetKey: prop, ...place });
  context.engine.entityApi.addComponent(id, [
    createChild(section),
    { type: 'stProp', params: { kind: prop } },
    createClick(),
    createHitTest({ type: TYPE_RECT, ...area }),
    createCustomCursor(HAND_CURSOR),
    createKeyChoice(name),
  ]);
  context.engine.entityApi.getComponent(id, 'spine').setAnimation({ anim: 'idle' });
}

/** They would still be at it when the train has passed. */
const HURRY = 1.4;

/** What stands beside the line has one surprise for whoever taps it. */
export const props = () =>
  defineSystem({
    id: 'st_props',
    singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
    entities: [{ name: 'props', components: ['stProp', 'click', 'hitTest', 'spine'] }],
    system({ props, soundEffect }) {
      for (const { stProp, click, hitTest, spine } of props) {
        if (!click.state.clicked) continue;
        hitTest.state.enabled = false;
        const reactions: readonly Reaction<PropKind>[] = PROPS[stProp.state.kind].reactions;
        const { anim, sounds } = chooseRandomElement(reactions);
        spine.setAnimation({ anim });
        spine.setTimeScale(HURRY);
        for (const { delay = 0, ...heard } of sounds) soundEffect.add({ ...heard, delay: delay / HURRY });
      }
    },
  });
