import { afterEach, expect, test } from 'vitest';
import { CORRECT_AR, PLANET } from '../../../common/commonGameAssets';
import { startView, type TestView } from '../../../testing';
import { defineActivity, SLEEP } from '../activity';
import { activityProps } from '../activity/fixtures';
import { showOf } from '../fixtures';
import { createOpening, createSkip } from './index';

const PICTURE = 'openingPicture';

const play = defineActivity(
  showOf({
    opening({ state }) {
      state.establishingShotState = 'showEstablishingShot';
      state.skipBtnState = 'skipEstablishingShot';
    },
    steps: {
      showIntro({ state }) {
        state.skipBtnState = SLEEP;
        state.introState = 'showIntro';
      },
      skipEstablishingShot({ state, next }) {
        state.establishingShotState = 'skipEstablishingShot';
        next('startActivity');
      },
      play() {},
    },
    systems: [
      createOpening('show', {
        picture: PLANET,
        from: { x: -500, y: -200, scale: 1.5 },
        seconds: 2,
        black: { after: 1, scene: 1 },
        sound: { assetKey: CORRECT_AR[0] },
        next: 'showIntro',
      }),
      createSkip('show', { fromBlack: ['skipEstablishingShot'] }),
    ],
  }),
);

let view: TestView;
afterEach(() => view?.leave());

async function open() {
  view = startView(play, { props: activityProps({ words: ['ant'] }) });
  await view.launch(); // and a second of the opening
  return view.engine.entityApi;
}
test('its own sound is there before it begins, all others may come later', () => {
  view = startView(play, { props: activityProps({ words: ['ant'] }) });
  const { queue, nonEssentialQueue } = view.engine.getSingleton('assets').state;
  const keys = (assets: typeof queue) =>
    assets.map(({ name }) => name).filter((name) => (CORRECT_AR as readonly string[]).includes(name));
  expect(keys(queue)).toEqual([CORRECT_AR[0]]);
  expect(keys(nonEssentialQueue)).toEqual(CORRECT_AR.slice(1));
});

const blackness = () => view.component('black', 'alpha').state.alpha;

test('the picture is drawn back, goes in the dark, and the instruction follows', async () => {
  const { hasEntity } = await open();
  expect(view.choices()).toEqual(['Skip']); // the toolbar lies under the picture
  view.run(0.9);
  expect(view.component(PICTURE, 'scale').state.x).toBeLessThan(1.1);
  view.run(1);
  expect(blackness()).toBeGreaterThan(0.8);
  view.run(0.3);
  expect(hasEntity(PICTURE)).toBe(false);
  expect(hasEntity('introPopup')).toBe(false);
  view.run(1);
  expect(blackness()).toBe(0);
  expect(hasEntity('introPopup')).toBe(true);
  expect(view.component('skipBtn', 'visible').state.visible).toBe(false);
});

test('Skip leads past picture and instruction, once', async () => {
  const { hasEntity } = await open();
  for (let press = 0; press < 3; press += 1) view.tap('skipBtn');
  expect(hasEntity(PICTURE)).toBe(false);
  expect(blackness()).toBeGreaterThan(0.8);
  view.run(4);
  expect(blackness()).toBe(0);
  expect(hasEntity('introPopup')).toBe(false);
  expect(view.host.names().filter((name) => name === 'onActivityStarted')).toHaveLength(1);
});
