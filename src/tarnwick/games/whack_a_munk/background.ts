import type { whack_a_munk } from '#art';
import { cubicEasing } from '../../common/easing';
import type { AnimationOf, SkinOf, TextureOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomNumber } from '../../core/helpers/randomUtils';
import { createSlidingScenery } from '../common/scenery';
import { HOLE_BACK, HOLE_FRONTS, SFX_SWOOSH } from './assets';

type Texture = TextureOf<typeof whack_a_munk>;
type Bushes = (typeof whack_a_munk)['skeletons']['bushes'];

/** The ground of the levels, one after another. */
const GROUNDS = ['#b39178', '#b2af60', '#79aab3', '#898fb3', '#b39278', '#79b324'];
const WIDTH = 1280;

/** Of each part of the wood one is chosen. In the 1024 by 768 layout. */
const WOOD: readonly { layer: number; kinds: readonly { texture: Texture; x: number; y: number }[] }[] = [
  {
    layer: 5, // far trees
    kinds: [
      { texture: 'bgRear1.png', x: -128, y: 0 },
      { texture: 'bgRear2.png', x: -128, y: 0 },
      { texture: 'bgRear3.png', x: -128, y: 0 },
    ],
  },
  {
    layer: 15, // at the left
    kinds: [
      { texture: 'bgLeft1.png', x: -128, y: 262 },
      { texture: 'bgLeft2.png', x: -128, y: 243 },
      { texture: 'bgLeft3.png', x: -128, y: 256 },
      { texture: 'bgLeft4.png', x: -128, y: 208 },
    ],
  },
  {
    layer: 15, // at the right
    kinds: [
      { texture: 'bgRight1.png', x: 832, y: 255 },
      { texture: 'bgRight2.png', x: 832, y: 241 },
      { texture: 'bgRight3.png', x: 815, y: 255 },
    ],
  },
  {
    layer: 20, // between the rows of holes
    kinds: [
      { texture: 'bgMid1.png', x: 155, y: 286 },
      { texture: 'bgMid2.png', x: 155, y: 309 },
      { texture: 'bgMid3.png', x: 178, y: 264 },
    ],
  },
  {
    layer: 40, // near leaves
    kinds: [
      { texture: 'bgFront1.png', x: -71, y: 639 },
      { texture: 'bgFront2.png', x: -63, y: 696 },
      { texture: 'bgFront3.png', x: -27, y: 650 },
      { texture: 'bgFront4.png', x: 10, y: 692 },
    ],
  },
];

const BUSHES: readonly { x: number; scaleX: number; anim: AnimationOf<Bushes> }[] = [
  { x: -128, scaleX: 1, anim: 'idle1' },
  { x: 1152, scaleX: -1, anim: 'idle2' },
];
const BUSH = { y: 500, layer: 22 };
const BUSH_SKINS: readonly SkinOf<Bushes>[] = ['bush1', 'bush2', 'bush3'];

const REAR_ROW = { scale: 0.8, layer: 10, from: 200, to: 240 };
const FRONT_ROW = { scale: 1, layer: 25, from: 475, to: 600 };
const HOLES = [
  ...[86, 314, 546, 774].map((x) => ({ x, row: REAR_ROW })),
  ...[20, 277, 533, 789].map((x) => ({ x, row: FRONT_ROW })),
];
/** Over who comes out of the hole. */
const LIP = 4;

function createBush(
  context: Context,
  camera: Components['camera'],
  { x, scaleX, anim }: (typeof BUSHES)[number],
) {
  const place = { x: camera.translateX(x), y: camera.translateY(BUSH.y), layer: BUSH.layer, scaleX };
  const id = createCoreFactory(context).createSpineAnim({ assetKey: 'bushes', ...place });
  const spine = context.engine.entityApi.getComponent(id, 'spine');
  spine.setSkin(chooseRandomElement(BUSH_SKINS));
  spine.setAnimation({ anim, loop: true });
  return id;
}

/** Every level is played in a clearing of its own, with two rows of four holes. */
export const background = createSlidingScenery('wam', {
  build(context, { number, camera, add, draw, fill }) {
    const ground = GROUNDS[(number - 1) % GROUNDS.length] ?? '';
    fill(ground);
    for (const { layer, kinds } of WOOD) draw({ ...chooseRandomElement(kinds), layer }, WIDTH);
    for (const bush of BUSHES) add(createBush(context, camera, bush), WIDTH);
    for (const { x, row } of HOLES) {
      const { scale, layer, from, to } = row;
      const place = { x, y: randomNumber(from, to), scale, tint: ground };
      const hole = draw({ ...place, texture: HOLE_BACK, layer }, WIDTH);
      context.engine.entityApi.addComponent(hole, 'wamHole');
      draw({ ...place, texture: chooseRandomElement(HOLE_FRONTS), layer: layer + LIP }, WIDTH);
    }
  },
  seconds: 0.5,
  ease: cubicEasing.easeIn,
  sound: SFX_SWOOSH,
  next: 'showIntroPopup',
});
