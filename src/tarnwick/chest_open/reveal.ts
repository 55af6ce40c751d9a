import { checkAndStartJobs, createJob } from '../common/delayedJobs';
import { bounceEasing } from '../common/easing';
import { createMotions } from '../common/motions';
import { createCoreFactory, createTween } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { CHEST_ID, TEXT_LAYER, WHITE_ON_DARK } from './chest';
import { releaseRewards } from './rewards';
import { EMPTY_CHEST_TEXT_STR } from './texts';

/** Seconds. */
const UNTIL_INVITATION = 1.5;
const UNTIL_REWARDS = 0.8;

const EMPTY_CHEST_TEXT_Y = 260;
const EMPTY_CHEST_TEXT_STYLE = { ...WHITE_ON_DARK, fontSize: 30, letterSpacing: 1 };

type Scene = {
  camera: Components['camera'];
  data: Components['chopenData'];
  dictionaryData: Components['dictionaryData'];
};

/** The closed chest hops until somebody opens it; then out comes what it holds. */
export const reveal = (context: Context) => {
  const { entityApi } = context.engine;
  const playOnChest = (play: 'playIdle' | 'playOpen' | 'playOpenEmpty') =>
    entityApi.getComponent(CHEST_ID, 'animatedChest')[play]();

  function comfort({ camera }: Scene) {
    const maxWidth = camera.state.virtualWidth;
    const id = createCoreFactory(context).createText({
      id: 'chopenEmptyChestText',
      text: EMPTY_CHEST_TEXT_STR,
      style: { ...EMPTY_CHEST_TEXT_STYLE, maxWidth },
      y: EMPTY_CHEST_TEXT_Y,
      layer: TEXT_LAYER,
    });
    entityApi.addComponent(id, createTween());
    entityApi.getComponent(id, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
    const size = { width: maxWidth, height: 2 * EMPTY_CHEST_TEXT_STYLE.fontSize };
    createMotions(context).popIn(id, size, { duration: 1, ease: bounceEasing.easeOut });
  }

  const invitation = [createJob(UNTIL_INVITATION, (_: Scene) => playOnChest('playIdle'))];
  const opening = [
    createJob(0, ({ data }: Scene) => playOnChest(data.chestIsEmpty() ? 'playOpenEmpty' : 'playOpen')),
    createJob(UNTIL_REWARDS, (scene: Scene) => {
      if (scene.data.chestIsEmpty()) comfort(scene);
      else releaseRewards(context, scene.camera, scene.data.state, scene.dictionaryData.state.bannedWords);
    }),
  ];

  return defineSystem({
    id: 'chopen_chest',
    entities: [],
    singleton: [
      { name: 'game', component: 'chopenGameState' },
      { name: 'data', component: 'chopenData' },
      { name: 'camera', component: 'camera' },
      { name: 'dictionaryData', component: 'dictionaryData' },
    ],
    state: { seconds: 0, isOpened: false },
    system({ game, state, ...scene }, dt) {
      if (game.state.step === 'loading') return;
      if (game.state.isOpened && !state.isOpened) Object.assign(state, { seconds: 0, isOpened: true });
      checkAndStartJobs(state.isOpened ? opening : invitation, state.seconds, scene);
      state.seconds += dt;
    },
  });
};
