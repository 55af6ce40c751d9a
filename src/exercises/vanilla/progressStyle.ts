/** One dot a question, in the middle of the toolbar, or beside its exit where the title needs the middle. */
import { block } from '../../core_styles/style';

export const progressStyle = block(
  'exerciseProgress',
  () => `
  .ExerciseProgress {
    position: fixed; z-index: 11; top: 0; left: 50%; display: flex; align-items: center; gap: 6px; height: 39px;
    max-width: 45vw; translate: -50%; font-size: 17px; font-weight: 700; white-space: nowrap; pointer-events: none;
  }
  .ExerciseProgress > span { margin-right: 6px; }
  .ExerciseProgress-dot {
    display: grid; place-items: center; width: 22px; min-width: 0; aspect-ratio: 1; border-radius: 50%; color: white;
    background: white; box-shadow: inset 0 0 0 2px #a9c3d3;
  }
  .ExerciseProgress-dot.answered { background: var(--missions); box-shadow: none; }
  .ExerciseProgress-dot.right { background: var(--right); box-shadow: none; }
  .ExerciseProgress-dot.wrong { background: var(--wrong); box-shadow: none; }
  .ExerciseProgress-dot.current { outline: 3px solid var(--ink); outline-offset: 1px; }
  .ExerciseProgress-dot .ExerciseIcon { width: 70%; height: 70%; }
  @media (max-width: 900px) { .ExerciseProgress { left: auto; right: 76px; translate: none; } }
  @media (max-width: 640px) {
    .ExerciseProgress { right: 56px; padding-left: 24px; background: linear-gradient(90deg, #fff0, white 20px); } /* a long title fades */
    .ExerciseProgress-dot { display: none; }
  }`,
);
