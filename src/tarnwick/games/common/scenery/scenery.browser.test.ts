import { afterEach, expect, test } from 'vitest';
import { PLANET, WRONG_01 } from '../../../common/commonGameAssets';
import { createCoreFactory } from '../../../core/componentFactories';
import { startView, type TestView } from '../../../testing';
import { defineActivity } from '../activity';
import { activityProps } from '../activity/fixtures';
import { showOf } from '../fixtures';
import { createOpening } from '../opening';
import { createSlidingScenery, sceneryPackage } from './index';

const play = defineActivity(
  showOf({
    packages: [sceneryPackage],
    opening({ state }) {
      state.establishingShotState = 'showEstablishingShot';
    },
    steps: {
      play({ state }) {
        state.backgroundState = 'setupNextQuestion';
      },
      there: ({ next }) => next('incrementQuestionIndex'),
    },
    systems: [
      createOpening('show', {
        picture: PLANET,
        from: { x: 0, y: 0, scale: 1 },
        seconds: 1,
        next: 'startActivity',
        leavesWithScenery: true,
      }),
      createSlidingScenery('show', {
        build(context, { number, add }) {
          const id = `hill${number}`;
          createCoreFactory(context).createSprite({ id, texture: PLANET, x: 50 });
          add(id, 1280);
        },
        seconds: 0.5,
        sound: WRONG_01,
        next: 'there',
      }),
    ],
  }),
);

let view: TestView;
afterEach(() => view?.leave());

test('each scenery slides the one before it out, and the opening picture with the first', async () => {
  view = startView(play, { props: activityProps({ words: ['ant', 'bee'] }) });
  await view.launch();
  const pieces = () => view.engine.getIDsOfFilteredEntities('scenery').sort();
  expect(pieces()).toEqual(['hill0', 'openingPicture']);
  view.run(0.3);
  expect(pieces()).toEqual(['hill0', 'hill1', 'openingPicture']);
  view.run(0.6);
  expect(pieces()).toEqual(['hill1', 'hill2']);
  view.run(1);
  expect(pieces()).toEqual(['hill2']);
  expect(view.component('hill2', 'position').state.x).toBe(50);
});
