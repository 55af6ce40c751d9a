import { afterEach, expect, test } from 'vitest';
import { demo } from '#art';
import { effectsPackage } from '../../common/effects';
import { artOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Tag } from '../../core/declare';
import { definePackage } from '../../core/definePackage';
import type { TestView } from '../../testing';
import { startScene } from '../../testing/startScene';
import { UI_ASSETS, uiPackage } from '../../ui';
import {
  characterPoses,
  charactersPackage,
  createCharacterFactory,
  createEventWatcher,
  createPoseActor,
} from './index';

declare global {
  interface Components {
    ringer: Tag;
  }
}

let view: TestView;
afterEach(() => view?.leave());

test('an actor acts out its poses, with sounds and effects, and its moves can be listened to', async () => {
  const told: string[] = [];
  const hang = { anim: 'hang', loop: true } as const;
  const ringer = createPoseActor<typeof demo, 'demoBell'>('ringer', {
    skeleton: 'demoBell',
    poses: {
      [characterPoses.IDLE]: [hang],
      [characterPoses.WON_POINT]: [{ anim: 'ring' }, hang],
    },
    sounds: { [characterPoses.WON_POINT]: [{ oneOf: ['correct01'], delay: 9, tag: 'cheer' }] },
    effects: { [characterPoses.WON_POINT]: (_, id) => told.push(`${id} won`) },
  });
  const watcher = createEventWatcher('bell_watcher', 'spine', {
    ding: (_, { id, name }) => told.push(`${id} ${name}`),
  });
  view = await startScene({
    moments: {},
    widget: {
      packages: [effectsPackage, charactersPackage, ringer, definePackage({ systems: [watcher] })],
      assets: artOf(demo),
      build({ engine }) {
        createCharacterFactory({ engine }).createCharacter({ id: 'bell' });
        engine.entityApi.addComponent('bell', 'ringer');
      },
    },
  });
  const moves = () => view.component('bell', 'spine').getAnimNamesForTrack();
  view.run(0.1);
  expect(moves()).toEqual(['hang']);
  view.component('bell', 'character').playWonPoint(0.5);
  view.run(0.4);
  expect(moves()).toEqual(['hang']);
  view.run(0.3);
  expect(moves()).toEqual(['ring', 'hang']);
  expect(view.singleton('soundEffect').getSoundBitInstanceNamesWithTag('cheer')).toHaveLength(1);
  view.component('bell', 'character').setPendingPose('unheard of');
  view.run(3);
  expect(moves()).toEqual(['ring', 'hang']);
  expect(told[0]).toBe('bell won');
  expect(new Set(told.slice(1))).toEqual(new Set(['bell ding']));
});

test('a health bar follows its percentage, down to the last of its colours', async () => {
  view = await startScene({
    moments: {},
    widget: {
      packages: [uiPackage, charactersPackage],
      assets: UI_ASSETS,
      build(context) {
        createCoreFactory(context).createContainer({ id: 'knight' });
        context.engine.entityApi.addComponent('knight', 'healthBar');
      },
    },
  });
  view.component('knight', 'healthBar').setPercent(0);
  view.run(1);
  expect(view.component('healthBar_knight_middle', 'uiProgressBar').state).toMatchObject({
    progress: 0,
    progressColour: '#8b0000',
  });
});
