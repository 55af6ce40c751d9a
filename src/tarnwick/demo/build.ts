import { WHITE_PIXEL } from '../core/assets/coreAssets';
import {
  createClick,
  createCoreFactory,
  createCustomCursor,
  createDrag,
  createHitTest,
  createInputTextComponent,
  createMaskableByRect,
  createMaskableBySprite,
  createRenderFilter,
  createTween,
} from '../core/componentFactories';
import { TYPE_RECT } from '../core/components/hitTestTypes';
import type { Context } from '../core/context';
import { HAND_CURSOR } from '../core/helpers/cursors';
import { PANEL } from './assets';
import { BUBBLES } from './particleConfigs';

const GEM_TINTS = ['#ffffff', '#ffb0c8', '#ffe27a'];
const BUBBLE_FRAMES = ['bubble01.png', 'bubble02.png', 'bubble03.png'];
const FONT = 'Roboto, sans-serif';

type Stage = ReturnType<typeof createCoreFactory> & {
  engine: Context['engine'];
  /** A place of the middle 1024 pixels. */
  at(x: number, y: number): { x: number; y: number };
};

/** Shows something of everything that the engine draws, on a stage of any width. */
export function build({ engine }: Context) {
  const camera = engine.getSingleton('camera');
  const at = (x: number, y: number) => ({ x: camera.translateX(x), y: camera.translateY(y) });
  const stage = { ...createCoreFactory({ engine }), engine, at };

  stage.createSprite({ texture: 'background.png', scaleX: camera.state.virtualWidth / 1280, layer: 0 });
  stage.createHTMLText({
    ...at(162, 28),
    text: 'Drag the gems into the chest. Ring the bell. Type a word.',
    style: { fontFamily: FONT, fontSize: 25, fontWeight: 500, alignH: 'center', maxWidth: 700 },
    tint: 'white',
  });
  buildBell(stage);
  buildChest(stage);
  buildWindow(stage);
  buildWord(stage);
}

function buildBell({ engine, at, createSpineAnim, createBitmapText }: Stage) {
  createSpineAnim({ id: 'bell', ...at(130, 170), layer: 5, assetKey: 'demoBell' });
  engine.entityApi.addComponent('bell', [
    createClick(),
    createCustomCursor(HAND_CURSOR),
    createHitTest({ type: TYPE_RECT, width: 170, height: 180, offsetX: -85, offsetY: -10 }),
  ]);
  engine.entityApi.getComponent('bell', 'spine').setAnimation({ anim: 'hang', loop: true });
  const style = { fontSize: 60, maxWidth: 200, alignH: 'center' } as const;
  createBitmapText({ id: 'rings', ...at(30, 345), layer: 6, text: '0', style });
}

function buildChest({ engine, at, createSpineAnim, createParticle, createSprite }: Stage) {
  createSpineAnim({ id: 'chest', ...at(830, 600), scale: 0.37, layer: 10, assetKey: 'rareChestSpine' });
  engine.entityApi.getComponent('chest', 'spine').setAnimation({ anim: 'static' });
  const bubbles = createParticle({ ...at(830, 700), layer: 3 });
  engine.entityApi.getComponent(bubbles, 'particle').add({ assetKeys: BUBBLE_FRAMES, config: BUBBLES });

  for (const [index, tint] of GEM_TINTS.entries()) {
    const place = at(330 + 100 * index, 180);
    const gem = createSprite({ ...place, scale: 0.35, layer: 30 + index, texture: 'gem.png', tint });
    engine.entityApi.addComponent(gem, [
      'demoGem',
      createDrag(),
      createHitTest({}),
      createCustomCursor(HAND_CURSOR),
      createRenderFilter(),
    ]);
  }
}

/** A landscape that passes behind a window in the shape of a gem. */
function buildWindow({ engine, at, createSprite, createSpriteAnim }: Stage) {
  const size = { scaleX: 248, scaleY: 256 };
  const sky = createSprite({ ...at(730, 110), ...size, layer: 6, texture: WHITE_PIXEL, tint: '#bfe8ea' });
  const view = createSprite({ ...at(700, 110), scale: 0.85, layer: 7, texture: 'planet.png' });
  createSprite({ id: 'window', ...at(730, 110), layer: 7, texture: 'gem.png' });
  for (const id of [sky, view]) engine.entityApi.addComponent(id, createMaskableBySprite('window'));
  engine.entityApi.addComponent(view, createTween());
  const { add } = engine.entityApi.getComponent(view, 'tween');
  const position = engine.entityApi.getComponent(view, 'position');
  const props = { repeatCount: 1000, reflect: true };
  add({ target: position, duration: 12, values: { x: at(0, 0).x }, props });

  const bubble = createSpriteAnim({ ...at(945, 60), scale: 0.45, layer: 8, frames: BUBBLE_FRAMES });
  engine.entityApi.getComponent(bubble, 'animation').play({ speed: 0.05 });
}

/** What is typed stands below the field, cut off at the edge of its panel. */
function buildWord({ engine, at, createSvg, createText }: Stage) {
  createSvg({ ...at(60, 520), layer: 20, svgKey: PANEL });
  const field = { width: 460, height: 54, fontSize: 32, placeholder: 'Type a word', maxChars: 20 };
  engine.entityApi.create({
    id: 'field',
    components: [
      'display',
      { type: 'position', params: at(90, 540) },
      createInputTextComponent({ ...field, fontFamily: FONT, fontColour: '#062c45', resize: 'none' }),
    ],
  });
  const box = { maxWidth: 460, maxHeight: 90, alignH: 'center', alignV: 'center' } as const;
  const look = { fontFamily: FONT, fontWeight: '900', fontSize: 72, stroke: '#0077b3', strokeThickness: 8 };
  createText({ id: 'word', ...at(90, 602), layer: 21, text: '', style: { ...box, ...look } });
  const edge = createMaskableByRect({ ...at(72, 528), width: 496, height: 174 });
  engine.entityApi.addComponent('word', edge);
}
