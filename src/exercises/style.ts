/** The sheet that exercises of every layout share: colours and sizes, their texts, and answers with their marks. */
import { block } from '../core_styles/style';

export const exerciseStyle = block(
  'exercise',
  () => `
  .Exercise {
    --ink: #062c45; --ink-soft: #3d5b70; --line: #d3e3ee; --tint: #eef7fc;
    --missions: #0c9ce5; --missions-deep: #0077b3; --disabled: #b4c6d3;
    --right: #1d7a3c; --wrong: #c0212f; --shown: #0077b3;
    --small: 19px; --text: 23px; --large: 31px; --answer: 27px; --line-height: 66px;
    color: var(--ink); font-family: Lato, sans-serif; font-size: var(--text); line-height: 1.4;
  }
  @media (max-height: 560px), (max-width: 820px) {
    .Exercise { --small: 16px; --text: 18px; --large: 22px; --answer: 20px; --line-height: 54px; }
  }
  .Exercise h1, .Exercise h2, .Exercise p, .Exercise ul, .Exercise ol { margin: 0; padding: 0; font-weight: inherit; }
  .Exercise ol, .Exercise ul { padding-left: 1.4em; }
  .Exercise button, .Exercise input, .Exercise textarea { font: inherit; color: inherit; }
  .Exercise img { max-width: 100%; }
  .Exercise strong { font-weight: 900; }
  .Exercise :focus-visible { outline: 3px solid var(--ink); outline-offset: 2px; }
  .ExerciseHiddenText {
    position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: nowrap;
  }
  .ExerciseIcon { display: block; flex: none; width: 1em; height: 1em; }
  .ExerciseTable { border-collapse: collapse; width: 15%; }
  .ExerciseTable tr { border: solid var(--line); border-width: 0 1px 1px 0; }
  .ExerciseTable td { border: solid var(--line); border-width: 0 1px; padding: 4px 10px; }

  .ExerciseButton {
    display: inline-flex; align-items: center; justify-content: center; gap: 5px; height: 40px; padding: 0 20px;
    border: 0; border-radius: 20px; background: white; box-shadow: inset 0 0 0 2px var(--line);
    font-size: 19px; font-weight: 700; white-space: nowrap; cursor: pointer; transition: background 150ms;
  }
  .ExerciseButton:hover { background: var(--tint); }
  .ExerciseButton:disabled { color: var(--disabled); background: none; box-shadow: none; cursor: default; }
  .ExerciseButton .ExerciseIcon { font-size: 18px; }
  .Exercise .ExerciseButton { font-size: 19px; font-weight: 700; }
  .Exercise .ExerciseButton--main { padding: 0 28px; color: white; background: var(--missions); box-shadow: none; }
  .Exercise .ExerciseButton--main:hover { background: var(--missions-deep); }
  .ExerciseButton-spinner {
    width: 20px; height: 20px; border: 3px solid; border-right-color: transparent; border-radius: 50%;
    animation: exerciseSpinner 1s linear infinite;
  }
  @keyframes exerciseSpinner { to { transform: rotate(1turn); } }

  .Exercise .instruction { color: var(--ink-soft); font-size: var(--small); }
  .Exercise .stem { margin: 8px 0 24px; font-size: var(--large); line-height: 1.3; text-wrap: pretty; }

  .MultiChoiceOption {
    position: relative; overflow: hidden; display: flex; align-items: center; gap: 12px; min-height: 70px;
    margin-top: 15px; padding: 8px 56px 8px 24px; border-radius: 14px; box-shadow: inset 0 0 0 2px var(--line);
  }
  .MultiChoiceOption::before { content: ''; position: absolute; inset: 0 auto 0 0; width: 8px; }
  .MultiChoiceOption input {
    appearance: none; flex: none; width: 44px; height: 44px; margin: 0; border-radius: 50%; cursor: pointer;
    background: radial-gradient(circle, transparent 0 10.5px, var(--missions) 11px 14px, transparent 14.5px);
  }
  .MultiChoiceOption input:checked {
    background: radial-gradient(circle, var(--missions) 0 7px, white 7px 10.5px, var(--missions) 11px 14px, transparent 14.5px);
  }
  .MultiChoiceOption input:hover:enabled { background-color: var(--tint); }
  .MultiChoiceOption input:disabled { cursor: default; }
  .MarkCorrect, .MarkWrong, .MarkShown {
    position: absolute; right: 16px; display: none; font: 900 28px/1 'DejaVu Sans', 'Segoe UI Symbol', sans-serif;
  }
  .selected.correct .MarkCorrect { display: block; color: var(--right); }
  .unselected.wrong .MarkCorrect { display: block; color: #5b6770; }
  .selected.wrong .MarkWrong { display: block; color: var(--wrong); }
  .MultiChoiceOption.selected.wrong { background: #f8dddf; box-shadow: none; }
  .MultiChoiceOption.selected.wrong::before { background: var(--wrong); }
  .MultiChoiceOption.unselected.wrong { background: #fcfbd7; box-shadow: none; }
  .MultiChoiceOption.unselected.wrong::before { background: #f68016; }
  .shown .MarkShown { display: block; color: var(--shown); }
  .MultiChoiceOption.shown { background: #e3f6ea; box-shadow: inset 0 0 0 2px var(--bar-right); }
  @media (max-height: 560px), (max-width: 820px) {
    .MultiChoiceOption { min-height: 52px; margin-top: 8px; padding: 4px 48px 4px 12px; }
  }
  `,
);
