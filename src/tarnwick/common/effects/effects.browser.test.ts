import { afterEach, expect, test } from 'vitest';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { ComponentRequest } from '../../core/declare';
import { definePackage } from '../../core/definePackage';
import { preloaderPackage } from '../../loading_screen';
import type { TestView } from '../../testing';
import { startScene } from '../../testing/startScene';
import { COMMON_GAME_ASSETS } from '../commonGameAssets';
import {
  burst,
  createAmbience,
  createCoreExtendedFactory,
  createWindowLoop,
  effectsPackage,
  PUFFS,
  startTrail,
} from './index';
import { createStr } from './systems/tickerText';

let view: TestView;
afterEach(() => view?.leave());

/** A box of 20 by 20 with some behaviour. */
async function showBox(place: { x: number; y: number }, components: readonly ComponentRequest[]) {
  view = await startScene({
    moments: {},
    widget: {
      packages: [effectsPackage],
      assets: COMMON_GAME_ASSETS,
      build({ engine }) {
        createCoreFactory({ engine }).createSprite({ id: 'box', texture: WHITE_PIXEL, scale: 20, ...place });
        engine.entityApi.addComponent('box', components);
      },
    },
  });
  return view.engine.entityApi;
}

test.each([
  { xVeloc: -30, isExact: false, why: 'comes back at the other edge' },
  { xVeloc: -30, isExact: true, why: 'keeps its overshoot' },
])('what leaves the stage $why', async ({ xVeloc, isExact }) => {
  const loop = createWindowLoop();
  await showBox({ x: 10, y: 100 }, [
    createMovement({ xVeloc }),
    { ...loop, params: { ...loop.params, needsExactLoop: isExact } },
  ]);
  for (let frame = 0; frame < 4; frame += 1) {
    const { x } = view.component('box', 'position').state;
    if (x > 600) break;
    view.run(1 / 60);
  }
  const { x } = view.component('box', 'position').state;
  if (isExact) expect(x).toBeLessThan(1280);
  else expect(x).toBe(1280);
});

test('a box flung from a drag goes on as fast as it was pulled', async () => {
  await showBox({ x: 100, y: 100 }, ['movement', 'momentum']);
  const position = view.component('box', 'position');
  for (let frame = 0; frame < 8; frame += 1) {
    position.move({ x: position.state.x + 5 });
    view.run(1 / 60);
  }
  view.component('box', 'momentum').release();
  view.component('box', 'momentum').disableAfterThisFrame();
  view.run(1 / 60);
  expect(view.component('box', 'movement').state.xVeloc).toBeCloseTo(5);
  view.run(0.1);
  expect(view.component('box', 'movement').state.xVeloc).toBeCloseTo(5);
});

test('a box that falls off the stage is gone; above the stage it lives on', async () => {
  const entities = await showBox({ x: 100, y: 700 }, ['movement', 'gravity', 'killOnStageExit']);
  view.component('box', 'position').move({ y: -500 });
  view.run(0.1);
  expect(entities.hasEntity('box')).toBe(true);
  view.run(2);
  expect(entities.hasEntity('box')).toBe(false);
});

test('an ambient track plays one sound after the other, each under its own name', async () => {
  await showBox({ x: 0, y: 0 }, []);
  const soundsAr = [{ assetKey: 'silentAudioJumpstart', volume: 0 }];
  createCoreExtendedFactory(view).createSoundBitRandomiser({
    id: 'gulls',
    soundsAr,
    minDelay: 0,
    maxDelay: 0,
  });
  const track = view.component('gulls', 'soundBitRandomiser').state;
  view.run(0.5);
  expect(track.soundBitInstanceName).toBe('gulls1');
  view.run(1);
  expect(track.soundBitInstanceName).toBe('gulls2');
});

test('a scene is heard from its launch on, though nothing loads behind it', async () => {
  const loops = [{ assetKey: 'silentAudioJumpstart', volume: 0, tag: 'wind' }];
  const soundEffects = definePackage({ systems: [createAmbience('box', { loops })] });
  view = await startScene({
    moments: {},
    widget: { packages: [preloaderPackage, effectsPackage, soundEffects], build() {} },
  });
  view.run(3);
  expect(view.singleton('soundEffect').hasSoundBitWithTag('wind')).toBe(true);
});

test('a counter made again under its old name shows its number again', async () => {
  const entities = await showBox({ x: 0, y: 0 }, []);
  const { createText } = createCoreFactory(view);
  for (let round = 0; round < 2; round += 1) {
    createText({ id: 'score', text: 'Ready?' });
    entities.addComponent('score', { type: 'tickerText', params: { value: 7 } });
    view.run(1 / 60);
    expect(view.component('score', 'text').state.text).toBe('7');
    entities.destroy('score');
  }
});

test.each([
  [{ value: 1234.9, needsCommas: true }, (1234).toLocaleString()],
  [{ value: 1234.9, suffix: '%' }, '1234%'],
  [{ value: null, prefix: 'x', suffix: '!' }, 'x!'],
  [{ value: 'many' }, 'many'],
])('a ticker of %j shows %s', (ticker, shown) => {
  expect(createStr({ prefix: null, suffix: null, needsCommas: false, ...ticker })).toBe(shown);
});

test('particles go by themselves, and a trail with what it follows', async () => {
  const entities = await showBox({ x: 100, y: 100 }, [createMovement({ xVeloc: 5 })]);
  const size = { width: 20, height: 20 };
  burst(view, { ...size, x: 300, y: 300, layer: 5, kinds: [PUFFS] });
  startTrail(view, 'box', { ...size, layer: 5 });
  startTrail(view, 'box', { ...size, layer: 5 }); // picked up again before the last one had gone
  const left = () => view.engine.getIDsOfFilteredEntities('particle');
  view.run(1);
  expect(left()).toHaveLength(2);
  expect(view.component('box_trail', 'particle').state.ownerXPos).toBeGreaterThan(350);
  view.run(1);
  expect(left()).toEqual(['box_trail']);
  entities.destroy('box');
  view.run(2);
  expect(left()).toEqual([]);
});
