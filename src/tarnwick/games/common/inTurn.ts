/** Told how many seconds it has run; `false` keeps it on for another frame. */
export type Act = (seconds: number) => unknown;
export const atFirstAct = () => ({ act: 0, seconds: 0 });

/** One act a frame, each as long as it answers `false`; true when the last has ended, and ready to begin again. */
export function inTurn(progress: ReturnType<typeof atFirstAct>, dt: number, acts: readonly Act[]) {
  const isOver = acts[progress.act]?.(progress.seconds) !== false;
  progress.seconds = isOver ? 0 : progress.seconds + dt;
  if (isOver) progress.act += 1;
  if (progress.act < acts.length) return false;
  progress.act = 0;
  return true;
}
