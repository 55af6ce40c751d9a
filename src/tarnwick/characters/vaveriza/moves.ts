import type { Context } from '../../core/context';
import type { EntityView } from '../../core/declare';
import { createCharacterFactory, createLoiter } from '../common';

const POSES = {
  enter: 'playEnter',
  correct: 'playWonPoint',
  wrong: 'playLostPoint',
  exit: 'playExit',
} as const;
type Move = keyof typeof POSES;

type Place = Parameters<ReturnType<typeof createCharacterFactory>['createCharacter']>[0];

/** It is in its hole until it is told to enter; the sniffs are its pauses between them, in seconds. */
export function placeVaveriza(
  { engine }: Pick<Context, 'engine'>,
  place: Place,
  sniffs: { minDelay: number; maxDelay: number },
) {
  const id = createCharacterFactory({ engine }).createCharacter(place);
  engine.entityApi.addComponent(id, ['vaveriza', createLoiter(sniffs)]);
  return id;
}

/** One after the other, `gap` seconds apart. Nobody sniffs meanwhile: that would end the move half way. */
export function startMove(
  vaverizas: readonly EntityView<'character' | 'loiter'>[],
  move: Move,
  gap = 0, // seconds
) {
  vaverizas.forEach(({ character, loiter }, index) => {
    loiter.disable();
    character[POSES[move]](index * gap);
  });
}

export const isMoveOver = (vaverizas: readonly EntityView<'vaveriza'>[], move: Move) =>
  vaverizas.every(({ vaveriza }) => vaveriza.state[`${move}AnimComplete`]);

/** Now and then, while they wait. */
export function letSniff(vaverizas: readonly EntityView<'loiter'>[]) {
  for (const { loiter } of vaverizas) {
    loiter.reset();
    loiter.enable();
  }
}
