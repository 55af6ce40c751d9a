import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { type Act, atFirstAct, inTurn } from '../common/inTurn';
import { fadeFromBlack, fadeToBlack, isFading } from '../common/opening';

/** One a level. */
const PLACES = ['BG_1', 'BG_2', 'BG_3', 'BG_4', 'BG_5', 'BG_6', 'BG_7'];
/** The van drives between the two. */
const SCENERY = [
  { id: 'backgroundID', assetKey: 'cp_backgrounds', layer: 1 },
  { id: 'backgroundGateID', assetKey: 'cp_background_gates', layer: 15 },
];

export const FADE_SECONDS = 0.5;
/** Between two levels the toolbar stays in view. */
const BLACK_LAYER = 700;
/** All have left by then. */
const EXIT_SECONDS = 2.5;

export const places = (context: Context) => {
  const { entityApi } = context.engine;

  function build({ virtualWidth, virtualHeight }: Components['camera']['state'], level: number) {
    const middle = { x: virtualWidth / 2, y: virtualHeight / 2 };
    for (const layer of SCENERY) {
      const id = createCoreFactory(context).createSpineAnim({ ...layer, ...middle });
      const spine = entityApi.getComponent(id, 'spine');
      spine.setSkin(PLACES[level % PLACES.length] ?? '');
      spine.setAnimation({ anim: 'idle' });
      entityApi.addComponent(id, 'cpBackground');
    }
  }

  return defineSystem({
    id: 'cp_background',
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'scenery', components: ['cpBackground'] }],
    state: atFirstAct(),
    system({ game, camera, scenery, state: progress }, dt) {
      const { state } = game;
      const acts: Record<Exclude<typeof state.backgroundState, typeof SLEEP>, readonly Act[]> = {
        stageEnter: [
          () => {
            build(camera.state, state.level);
            fadeFromBlack(context, FADE_SECONDS, state.level > 0 ? BLACK_LAYER : undefined);
          },
        ],
        exit: [
          (seconds) => seconds >= EXIT_SECONDS,
          () => fadeToBlack(context, FADE_SECONDS, BLACK_LAYER),
          () => !isFading(context),
          () => {
            entityApi.destroyAllEntitiesInList(scenery);
            game.setGlobalState('incrementQuestionIndex');
          },
        ],
      };
      if (state.backgroundState !== SLEEP && inTurn(progress, dt, acts[state.backgroundState]))
        state.backgroundState = SLEEP;
    },
  });
};
