import { expect, test, vi } from 'vitest';
import { readPixels } from '../../testing/pixels';
import { startStage } from '../../testing/startStage';
import { armAtlas, armFile } from '../skeleton/fixtures';

function createArm() {
  const view = startStage();
  const { spine, atlas } = view.singleton('assets').state;
  spine.arm = armFile;
  atlas.arm = armAtlas();
  view.createSpineAnim({ id: 'arm', assetKey: 'arm', x: 20, y: 90 });
  return { view, arm: view.component('arm', 'spine') };
}

test('what its animations do reaches game logic in the right frame', () => {
  const { view, arm } = createArm();
  arm.setAnimation({ anim: 'wave', loop: true });
  arm.setAnimation({ anim: 'raise' });
  arm.addAnimation({ anim: 'raise' });
  const progress = () => arm.getSpineBitQueueForTrack().map((bit) => [bit.hasStarted, bit.hasFinished]);
  view.frame();
  expect([progress(), arm.hasEventHappened('clap')]).toEqual([
    [
      [true, false],
      [false, false],
    ],
    false,
  ]);
  view.frame();
  expect(arm.hasEventHappened('clap')).toBe(true);
  view.frame();
  expect(arm.hasEventHappened('clap')).toBe(false);
  view.run(1);
  expect(progress()).toEqual([
    [true, true],
    [true, false],
  ]);
  arm.skipTrackToEnd();
  view.frame();
  expect(arm.haveAllSpineBitsInTrackFinished()).toBe(true);
});

test('a paused game holds its skeletons, but not those of the pause menu', () => {
  const { view, arm } = createArm();
  arm.setAnimation({ anim: 'raise' });
  view.frame();
  view.engine.pauseEngine();
  view.run(2);
  expect(arm.haveAllSpineBitsInTrackFinished()).toBe(false);
  view.engine.entityApi.setIsPauseable('arm', false);
  view.run(2);
  expect(arm.haveAllSpineBitsInTrackFinished()).toBe(true);
});

test('pictures, colours and skins on the canvas', async () => {
  const { view, arm } = createArm();
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const colours = async () => {
    view.frame();
    const colourAt = await readPixels(view);
    return [70, 120, 128].map((x) => colourAt(x, 40)); // the sleeve, the palm's middle, its margin
  };
  expect(await colours()).toEqual(['ff0000', '00ff00', '00ff00']);
  arm.setSkin('none such');
  arm.setSkin('gloved');
  expect(await colours()).toEqual(['ff0000', '0000ff', 'none']);
  arm.changeTexture({ slotName: 'sleeve', assetKey: 'white' });
  arm.changeTint({ slotName: 'sleeve', tint: 'lime' });
  arm.changeVisible({ slotName: 'palm', visible: false });
  view.component('arm', 'tint').setTint('red');
  expect(await colours()).toEqual(['00ff00', 'none', 'none']);
  view.component('arm', 'tint').setTint('blue');
  expect(await colours(), 'at once').toEqual(['0000ff', 'none', 'none']);
  arm.setSkin('none such');
  view.frame();
  expect(errors).toHaveBeenCalledWith("Skin not found: 'none such'. Available skins are:", ['gloved']);
});
