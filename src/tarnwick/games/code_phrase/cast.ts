import { createCharacterFactory } from '../../characters/common';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { type Act, atFirstAct, inTurn } from '../common/inTurn';
import { feelingFor, LOSE_EXIT, WIN_EXIT } from './figures';
import { TRUST } from './rules';

/** In the 1024 by 768 layout. The van stands behind the gates, the others before them. */
const GUARD = { id: 'adversaryID', kind: 'cpAdversary', x: 800, y: 768, layer: 25 } as const;
const VAN = { id: 'vanID', kind: 'cpVan', x: 400, y: 550, layer: 10 } as const;
const SPY = { id: 'spyID', kind: 'cpSpy', x: 175, y: 768, layer: 20 } as const;

/** Seconds from one to the next who enters, and from the last to the first word. */
const ENTRY = { gap: 0.25, toChallenge: 0.5 };
/** Seconds until each leaves: a guard makes way for those it trusts, and runs after those it has caught. */
const EXITS = {
  [WIN_EXIT]: { [GUARD.id]: 0, [SPY.id]: 0.5, [VAN.id]: 1.25 },
  [LOSE_EXIT]: { [SPY.id]: 0, [GUARD.id]: 0.25, [VAN.id]: 1 },
};
const GONE = 2;

const after =
  (pause: number): Act =>
  (seconds) =>
    seconds >= pause;

/** Who plays in a level: they enter, take each answer to heart, and leave. */
export const cast = (context: Context) => {
  const { entityApi } = context.engine;

  return defineSystem({
    id: 'cp_character',
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'figures', components: ['cpCharacter', 'character'] }],
    state: atFirstAct(),
    system({ game, camera, figures, state: progress }, dt) {
      const { state } = game;
      const enter =
        ({ id, kind, x, y, layer }: typeof GUARD | typeof VAN | typeof SPY) =>
        () => {
          const place = { x: camera.translateX(x), y: camera.translateY(y), layer };
          createCharacterFactory(context).createCharacter({ id, ...place });
          entityApi.addComponent(id, ['cpCharacter', kind]);
        };
      function leave() {
        const exit = state.trust === TRUST.caught ? LOSE_EXIT : WIN_EXIT;
        const delays: Record<string, number> = EXITS[exit];
        for (const { id, character } of figures) character.setPendingPose(exit, delays[id]);
      }

      const acts: Record<Exclude<typeof state.characterState, typeof SLEEP>, readonly Act[]> = {
        stageEnter: [
          enter(GUARD),
          after(ENTRY.gap),
          enter(VAN),
          after(ENTRY.gap),
          enter(SPY),
          after(ENTRY.toChallenge),
          () => game.setGlobalState('adversaryChallenge'),
        ],
        showAnswerFeedback: [
          () => {
            for (const { character } of figures)
              character.setPendingPose(feelingFor(state.trust, state.previousTrust));
          },
        ],
        exit: [leave, after(GONE), () => entityApi.destroyAllEntitiesInList(figures)],
      };
      if (state.characterState !== SLEEP && inTurn(progress, dt, acts[state.characterState]))
        state.characterState = SLEEP;
    },
  });
};
