import type { word_builder } from '#art';
import type { AnimationOf, SkinOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { picture } from './assets';

type Skeletons = typeof word_builder.skeletons;

/** Moves on different tracks go on side by side. */
export const TRACKS = {
  sea: { clouds: 0, waves: 1, deck: 2, ship: 3, place: 4, fire: 10 },
  penguins: { cannons: 0, crew: 1, deck: 2 },
} as const;

/** A skeleton of the scene, known by its name. */
function createActor<Name extends keyof Skeletons>({ engine }: Pick<Context, 'engine'>, name: Name) {
  type Move = AnimationOf<Skeletons[Name]>;
  const spine = () => engine.entityApi.getComponent(name, 'spine');
  return {
    play: (trackIndex: number, anim: Move) => spine().setAnimation({ anim, trackIndex }),
    loop: (trackIndex: number, anim: Move) => spine().setAnimation({ anim, trackIndex, loop: true }),
    /** When the move before it has ended. */
    thenLoop: (trackIndex: number, anim: Move) => spine().addAnimation({ anim, trackIndex, loop: true }),
    isStill: (trackIndex: number) => spine().haveAllSpineBitsInTrackFinished(trackIndex),
    isPlaying: (trackIndex: number, part: string) =>
      spine()
        .getAnimNamesForTrack(trackIndex)
        .some((anim) => anim.includes(part)),
    skip: (trackIndex: number) => spine().skipTrackToEnd(trackIndex),
    dress: (skin: SkinOf<Skeletons[Name]>) => spine().setSkin(skin),
    fade: (fromName: Move, toName: Move, duration: number) => spine().setMix({ fromName, toName, duration }),
    show(isShown: boolean) {
      engine.entityApi.getComponent(name, 'visible').state.visible = isShown;
    },
  };
}

/** The sea with the crocodiles' ship, the penguins' tub, and the foam before it. */
export const castOf = (context: Pick<Context, 'engine'>) => ({
  sea: createActor(context, 'wbOceanTargetSpine'),
  penguins: createActor(context, 'wbPenguinShipSpine'),
  foam: createActor(context, 'wbPenguinShipFGSpine'),
});

const LAYERS = { wbOceanTargetSpine: 1, wbPenguinShipSpine: 15, wbPenguinShipFGSpine: 30 };
const FADE = 0.2; // seconds
const REACTIONS = [
  'pegs_feedback_sunk_loop',
  'pegs_feedback_crippled_loop',
  'pegs_feedback_missed_loop',
] as const;

export const scene = (context: Context) => {
  const { sea, penguins } = castOf(context);
  const { createSprite, createSpineAnim } = createCoreFactory(context);

  return defineSystem({
    id: 'wb_scene',
    entities: [],
    singleton: [
      { name: 'game', component: 'wbGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game: { state }, camera }) {
      if (state.sceneState !== 'init') return;
      state.sceneState = SLEEP;
      const { virtualWidth, virtualHeight } = camera.state;
      createSprite({ texture: picture('wb_sky_1.png'), scaleX: virtualWidth, layer: 0 });
      for (const [id, layer] of Object.entries(LAYERS))
        createSpineAnim({ id, assetKey: id, x: virtualWidth / 2, y: virtualHeight / 2, layer });

      sea.loop(TRACKS.sea.clouds, 'clouds');
      sea.loop(TRACKS.sea.waves, 'waves');
      penguins.loop(TRACKS.penguins.crew, 'pegs_idle');
      penguins.fade('pegs_idle', 'pegs_fire', FADE);
      penguins.fade('pegs_idle', 'pegs_spot_target', FADE);
      for (const reaction of REACTIONS) penguins.fade(reaction, 'pegs_spot_target', FADE);
      sea.fade('ship_idle_near', 'ship_sink', FADE);
      sea.fade('ship_idle_near', 'ship_exit', FADE);
    },
  });
};
