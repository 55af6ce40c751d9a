import { isMoveOver, letSniff, placeVaveriza, startMove } from '../../characters/vaveriza';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { SLEEP, type StepOf } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';

/** In the 1024 by 768 layout. */
const PLACE = { x: 240, y: 100, layer: 6 };
const SNIFFS = { minDelay: 1.5, maxDelay: 7 }; // seconds

/** It stretches after its card that is pulled away, and lets go at 1. */
export function stretch(
  vaverizas: readonly EntityView<'vaveriza' | 'character' | 'loiter'>[],
  share: number,
  isFirst: boolean,
) {
  for (const { vaveriza, character, loiter } of vaverizas) {
    loiter.disable();
    if (isFirst) character.playIdle(); // cuts a sniff short
    vaveriza.setDragDistancePercent(share);
  }
}

/** Comes up with the word, cheers when it stands in its place, and leaves. */
export const vaveriza = ({ engine }: Context) =>
  defineSystem({
    id: 'ss_character',
    singleton: [
      { name: 'game', component: 'ssGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'vaverizas', components: ['vaveriza', 'character', 'loiter'] }],
    state: atFirstAct(),
    system({ game, camera, vaverizas, state: progress }, dt) {
      const { state } = game;
      function goOn(step: StepOf<'ss'>) {
        state.characterState = SLEEP;
        game.setGlobalState(step);
      }
      function create() {
        const [x, y] = [camera.translateX(PLACE.x), camera.translateY(PLACE.y)];
        placeVaveriza({ engine }, { ...PLACE, x, y }, SNIFFS);
      }
      function waitWithCard() {
        for (const { character } of vaverizas) character.playIdle();
        letSniff(vaverizas);
        goOn('look');
      }
      const move = (name: 'enter' | 'correct' | 'exit') => [
        () => startMove(vaverizas, name),
        () => isMoveOver(vaverizas, name),
      ];
      if (state.characterState === 'enter') inTurn(progress, dt, [create, ...move('enter'), waitWithCard]);
      else if (state.characterState === 'leave')
        inTurn(progress, dt, [...move('correct'), ...move('exit'), () => goOn('vaverizaOffStage')]);
    },
  });
