import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Ease } from '../../../core/components/tween';
import { defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, type Prefix, SLEEP, type StepOf } from '../activity';
import { atFirstAct, inTurn } from '../inTurn';
import { addToScenery } from '../scenery';
import { fadeFromBlack, fadeToBlack, isFading } from './black';
import { openingStateOf } from './openingState';

const PICTURE = 'openingPicture';
const SOUND = 'openingSound';
const LAYER = 1000; // over the toolbar
const WIDTH = 1280;
/** Where a picture so wide lies in the middle of the stage. */
const REST = { x: -128, y: 0 };

/** Seconds of fading. */
type Black = {
  /** The picture comes out of black. */
  before?: number;
  /** It ends in black, and the stage stays black unless the scene comes out of it. */
  after?: number;
  scene?: number;
};
type Opening<Step> = {
  /** Of 1280 by 768, like the widest stage. */
  picture: string;
  /** It is drawn back from here, in the 1024 by 768 layout, until it fills the stage. */
  from: { x: number; y: number; scale: number };
  delay?: number;
  seconds: number;
  ease?: Ease;
  black?: Black;
  sound?: { assetKey: string; volume?: number; fadesOut?: true };
  /** The step that follows; whatever it shows is there before the picture goes. */
  next: Step;
  /** It goes when the first scenery slides in. */
  leavesWithScenery?: true;
};

/**
 * A picture of the whole scene, before the game begins: "showEstablishingShot" shows it, "skipEstablishingShot" takes it
 * away. The game's state has `openingState` among its own.
 */
export const createOpening =
  <P extends Prefix>(
    prefix: P,
    {
      picture,
      from,
      delay = 0,
      seconds,
      ease,
      black = {},
      sound,
      next,
      leavesWithScenery,
    }: Opening<StepOf<P>>,
  ): CreateSystem =>
  (context) => {
    const { entityApi } = context.engine;

    function show({ translateX, translateY }: Components['camera'], soundEffect: Components['soundEffect']) {
      createCoreFactory(context).createSprite({
        id: PICTURE,
        texture: picture,
        layer: LAYER,
        x: translateX(from.x),
        y: translateY(from.y),
        scale: from.scale,
      });
      if (leavesWithScenery) addToScenery(context, PICTURE, WIDTH, false);
      else entityApi.addComponent(PICTURE, createTween());
      entityApi.addComponent(PICTURE, 'keyCover');
      const { add } = entityApi.getComponent(PICTURE, 'tween');
      const props = { delay, ...(ease && { ease }) };
      const drawBack = (type: 'position' | 'scale', values: { x: number; y: number }) =>
        add({ target: entityApi.getComponent(PICTURE, type), duration: seconds, values, props });
      drawBack('position', { x: translateX(REST.x), y: translateY(REST.y) });
      drawBack('scale', { x: 1, y: 1 });
      if (black.before) fadeFromBlack(context, black.before);
      if (sound)
        soundEffect.add({ assetKey: sound.assetKey, volume: sound.volume ?? 1, instanceName: SOUND });
    }
    const isStill = () => entityApi.getComponent(PICTURE, 'tween').isComplete();
    function remove() {
      if (entityApi.hasEntity(PICTURE)) entityApi.destroy(PICTURE);
    }

    return defineSystem({
      id: `${prefix}_establishing_shot`,
      entities: [],
      singleton: [
        { name: 'camera', component: 'camera' },
        { name: 'soundEffect', component: 'soundEffect' },
        { name: 'assets', component: 'assets' },
      ],
      state: atFirstAct(),
      system({ camera, soundEffect, assets, state: progress }, dt) {
        if (sound) assets.needAtOnce(sound.assetKey);
        const game = gameOf(context.engine, prefix);
        const state = openingStateOf(game);
        if (state.establishingShotState === 'skipEstablishingShot') {
          soundEffect.deleteSound(SOUND);
          remove();
          state.establishingShotState = SLEEP;
        }
        if (state.establishingShotState !== 'showEstablishingShot') return;
        const isOver = inTurn(progress, dt, [
          () => show(camera, soundEffect),
          isStill,
          () => {
            if (!black.after) return;
            fadeToBlack(context, black.after);
            if (sound?.fadesOut) soundEffect.fadeVolume(SOUND, 0, black.after);
          },
          () => !isFading(context),
          () => {
            if (black.scene === undefined) return;
            remove();
            fadeFromBlack(context, black.scene);
          },
          () => !isFading(context),
          () => game.setGlobalState(next),
          () => {
            if (!leavesWithScenery) remove();
          },
        ]);
        if (isOver) state.establishingShotState = SLEEP;
      },
    });
  };
