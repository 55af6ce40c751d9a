import type { EntityView } from '../../core/declare';

const POSES = {
  enter: 'playEnter',
  correct: 'playWonPoint',
  wrong: 'playLostPoint',
  exit: 'playExit',
} as const;
type Move = keyof typeof POSES;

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
