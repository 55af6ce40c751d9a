/** The sheet that exercises of every layout share: colours and sizes, their texts, and answers with their marks. */
import { PHONE_SIDEWAYS } from '../core_styles/breakpoints';
import { block } from '../core_styles/style';

const drawnBox = (inside: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 28">${inside}</svg>`)}`;
const box = drawnBox(
  '<rect x="1.5" y="1.5" width="25" height="25" rx="6" fill="none" stroke="#0c9ce5" stroke-width="3"/>',
);
const tickedBox = drawnBox(
  '<rect width="28" height="28" rx="7" fill="#0c9ce5"/><path d="M7 15L12 20L21 9" fill="none" stroke="white" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>',
);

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
    .Exercise { --small: 16px; --text: 18px; --large: 22px; --answer: 20px; --line-height: 58px; }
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
  .ExerciseNoBreak { white-space: nowrap; }
  .ExerciseIcon { display: block; flex: none; width: 1em; height: 1em; }
  .ExerciseTable { border-collapse: collapse; width: 15%; }
  .ExerciseTable tr { border: solid var(--line); border-width: 0 1px 1px 0; }
  .ExerciseTable td { border: solid var(--line); border-width: 0 1px; padding: 4px 10px; }

  .ExerciseButton {
    display: inline-flex; align-items: center; justify-content: center; gap: 5px; height: 48px; padding: 0 22px;
    border: 0; border-radius: 24px; background: white; box-shadow: inset 0 0 0 2px var(--line);
    font-size: 19px; font-weight: 700; white-space: nowrap; cursor: pointer; transition: background 150ms;
  }
  @media (hover: hover) { .ExerciseButton:hover { background: var(--tint); } }
  .ExerciseButton:disabled { color: var(--disabled); background: none; box-shadow: none; cursor: default; }
  .ExerciseButton .ExerciseIcon { font-size: 18px; }
  .Exercise .ExerciseButton { font-size: 19px; font-weight: 700; }
  .Exercise .ExerciseButton--main { padding: 0 28px; color: white; background: var(--missions); box-shadow: none; }
  @media (hover: hover) { .Exercise .ExerciseButton--main:hover { background: var(--missions-deep); } }
  .Exercise .ExerciseButton--main:disabled { color: var(--ink-soft); background: var(--line); }
  .SubmitWarning:not(:empty) {
    display: inline-block; margin: 0 12px 4px 0; padding: 8px 16px; border-radius: 20px; background: #fff3c4; font-size: 16px;
    font-weight: 700; line-height: 1.2;
  }
  .ExerciseButton-spinner {
    width: 20px; height: 20px; border: 3px solid; border-right-color: transparent; border-radius: 50%;
    animation: exerciseSpinner 1s linear infinite;
  }
  @keyframes exerciseSpinner { to { transform: rotate(1turn); } }

  .AudioPlayButton, .AudioQueryComponentButtonContainer {
    display: inline-grid; place-items: center; width: 44px; height: 44px; padding: 0; border: 0; border-radius: 50%;
    background: var(--missions); cursor: pointer;
  }
  .Exercise :is(.AudioPlayButton, .AudioQueryComponentButtonContainer) { color: white; font-size: 26px; }
  .AudioPlayButton.isPlaying { background: var(--missions-deep); }
  /* on a tablet the last thing touched would look as if it still played */
  @media (hover: hover) {
    :is(.AudioPlayButton, .AudioQueryComponentButtonContainer):hover { background: var(--missions-deep); }
  }

  .Exercise .instruction { color: var(--ink-soft); font-size: var(--small); }
  .Exercise .stem { margin: 8px 0 24px; font-size: var(--large); line-height: 1.3; text-wrap: pretty; }

  .MultiChoiceOption {
    position: relative; overflow: hidden; display: flex; align-items: center; gap: 12px; min-height: 70px;
    margin-top: 15px; padding: 8px 56px 8px 24px; border-radius: 14px; box-shadow: inset 0 0 0 2px var(--line);
  }
  .MultiChoiceOption::before { content: ''; position: absolute; inset: 0 auto 0 0; width: 8px; }
  .MultiChoiceOption input {
    appearance: none; flex: none; width: 48px; height: 48px; margin: 0; border-radius: 50%; cursor: pointer;
    background: radial-gradient(circle, white 0 12px, var(--missions) 12.5px 16px, transparent 16.5px);
  }
  .MultiChoiceOption input.isPulsing { animation: exerciseRing 450ms 2; }
  @keyframes exerciseRing { 40% { scale: var(--pulse, 1.2); background-color: #a5dbf8; } }
  @media (prefers-reduced-motion: reduce) { .Exercise :is(.MultiChoiceOption, .GroupButton) { --pulse: 1; } }
  .MultiChoiceOption.selected { background: var(--tint); box-shadow: inset 0 0 0 3px var(--missions); }
  .MultiChoiceOption.selected.correct { background: none; box-shadow: inset 0 0 0 3px var(--right); }
  .MultiChoiceOption input:checked {
    background: radial-gradient(circle, var(--missions) 0 8px, white 8.5px 12px, var(--missions) 12.5px 16px, transparent 16.5px);
  }
  .MultiChoiceOption input[type='checkbox'] {
    border-radius: 12px; background: center / 32px no-repeat url("${box}");
  }
  .MultiChoiceOption input[type='checkbox']:checked { background-image: url("${tickedBox}"); }
  @media (hover: hover) { .MultiChoiceOption input:hover:enabled { background-color: var(--tint); } }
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
  ${PHONE_SIDEWAYS} { /* an answer out of sight is an answer that nobody chooses */
    .Exercise .stem { margin: 4px 0 10px; }
    .MultiChoiceOption { min-height: 44px; margin-top: 5px; padding-block: 0; }
    .MultiChoiceOption input { height: 44px; }
  }

  .Exercise .sentence { margin-top: 8px; font-size: var(--answer); line-height: var(--line-height); word-spacing: 1px; }
  .MarkBadge {
    position: absolute; z-index: 1; right: -6px; top: -11px; display: grid; place-items: center; width: 24px; height: 20px;
    border-radius: 7px; color: white; font-size: 14px; line-height: 1; pointer-events: none;
  }
  .MarkBadge.Correct { background: var(--right); }
  .MarkBadge.Incorrect { background: var(--wrong); }
  .MarkBadge.Shown { background: var(--shown); }

  .DropDown {
    position: relative; display: inline-flex; align-items: center; justify-content: center; vertical-align: middle;
    min-width: 100px; min-height: 46px; margin: 0 1px 0 4px; padding: 0 14px; border: 0; border-bottom: 2px solid var(--missions-deep);
    border-radius: 10px; background: var(--tint); line-height: 1.2;
  }
  .Exercise .DropDown { font-weight: 700; }
  button.DropDown { cursor: pointer; }
  .DropDown > .ExerciseIcon { color: #5b6770; font-size: 15px; }
  .DropDown.Correct, .DropDown.Shown { color: var(--right); box-shadow: inset 0 0 0 2px var(--right); border-color: var(--right); }
  .DropDown.Incorrect { color: var(--wrong); box-shadow: inset 0 0 0 2px var(--wrong); border-color: var(--wrong); }
  .PopupSelect-list {
    position: fixed; z-index: 10000000; left: 0; top: 0; min-width: 150px; max-width: 90%; max-height: 90%; overflow: auto;
    padding: 8px 0; border-radius: 12px; background: white;
    box-shadow: 0 6px 24px #062c4540, 0 0 0 1px var(--line);
  }
  .PopupSelect-list > div { padding: 6px 20px; cursor: pointer; @media (pointer: coarse) { padding: 10px 20px; } }
  .PopupSelect-list > .isActive { background: #d9effb; }
  .PopupSelect-list > [aria-selected='true'] { font-weight: 700; }

  .TextInput {
    position: relative; display: inline-grid; vertical-align: middle; min-width: 51px; max-width: calc(100% - 8px);
    margin: 0 1px 0 4px; line-height: 1.3; cursor: text;
  }
  .TextInput::before, .TextInput::after, .Exercise .TextInput textarea {
    grid-area: 1 / 1; min-height: 46px; padding: 5px 12px 5px 9px; font-weight: 700; white-space: pre-wrap; overflow-wrap: anywhere;
  }
  .TextInput::before { content: attr(data-text); visibility: hidden; }
  .TextInput::after { content: attr(data-label); visibility: hidden; font-weight: 400; }
  .TextInput textarea {
    width: 100%; height: 100%; margin: 0; border: 0; border-bottom: 2px solid var(--missions-deep); overflow: hidden; resize: none;
    border-radius: 10px 10px 0 0; background: var(--tint); word-spacing: inherit; user-select: text;
  }
  .TextInput textarea:focus-visible { outline-offset: -3px; } /* leaves the label above it in sight */
  .TextInput-label {
    position: absolute; z-index: 1; left: 9px; top: 9px; color: #5b6770; font-size: 0.8em; white-space: pre; pointer-events: none;
    transform-origin: 0 0; transition: transform 200ms;
  }
  :is(.TextInput:focus-within, .isFilled) .TextInput-label {
    transform: translateY(-28px) scale(0.7);
    ${PHONE_SIDEWAYS} { transform: translateY(-27px) scale(0.85); }
  }
  .TextInput.largeField { display: grid; width: 100%; max-width: 660px; margin: 20px 0 0; }
  .TextInput.largeField::before { min-height: 116px; }
  .TextInput.Correct textarea, .TextInput.Shown textarea { border-color: var(--right); color: var(--right); }
  .TextInput.Incorrect textarea { border-color: var(--wrong); color: var(--wrong); }

  .Exercise .groups { display: flex; flex-wrap: wrap; gap: 12px; margin: 16px 0; }
  .Grouped.blue { --back: #336beb; --front: white; --under: dotted; }
  .Grouped.red { --back: #ed3333; --front: white; --under: solid; }
  .Grouped.green { --back: #38a833; --front: white; --under: double; }
  .Grouped.yellow { --back: yellow; --front: blue; --under: dashed; }
  .Grouped.magenta { --back: magenta; --front: black; --under: wavy; }
  .Grouped { /* in Safari their shorthand is none */
    text-decoration-line: underline; text-decoration-style: var(--under); text-decoration-thickness: 3px;
    text-underline-offset: 5px; text-decoration-skip-ink: none;
  }
  .GroupButton {
    position: relative; min-height: 48px; padding: 4px 24px 4px 46px; border: 0; border-radius: 24px; background: white;
    box-shadow: inset 0 0 0 3px var(--back, var(--line)), 0 0 0 1px #062c4533; cursor: pointer;
  }
  .Exercise .GroupButton { font-weight: 700; }
  .GroupButton::before {
    content: ''; position: absolute; left: 12px; top: calc(50% - 12px); display: grid; place-items: center; width: 24px;
    height: 24px; border-radius: 50%; background: var(--back); box-shadow: 0 0 0 1px #062c4559;
    font: 900 16px/1 'DejaVu Sans', 'Segoe UI Symbol', sans-serif;
  }
  .GroupButton.isPulsing { --pulse: 1.06; animation: exerciseRing 450ms 2; }
  .GroupButton[aria-pressed='true']::before { /* Safari before 17.4 knows only the first */
    content: '✓'; content: '✓' / ''; color: var(--back); background: var(--front);
  }
  .GroupWord {
    position: relative; padding: 5px 4px 8px; margin-left: -3px; border-radius: 9px; line-height: 1.2;
    box-decoration-break: clone; -webkit-box-decoration-break: clone;
  }
  .Exercise p:has(.GroupWord) { word-spacing: 4px; } /* between the frames of two words */
  .Exercise p .GroupWord { padding-inline: 5px 4px; margin-inline: -5px 0; } /* no blank before a full stop */
  ${PHONE_SIDEWAYS} { /* a finger may press between the lines */
    .Exercise p .GroupWord { border: solid transparent; border-width: 8px 0; border-radius: 9px / 17px; background-clip: padding-box; }
  }
  .GroupWord[role='button'] { cursor: pointer; box-shadow: inset 0 0 0 2px var(--line); }
  @media (hover: hover) { .GroupWord[role='button']:hover { background-color: var(--tint); } }
  .GroupWord.Grouped.Grouped, .Exercise .GroupButton[aria-pressed='true'] { color: var(--front); background-color: var(--back); box-shadow: none; }
  .Exercise ul:has(.GroupWord) { display: flex; flex-wrap: wrap; gap: 14px; margin-top: 20px; padding: 0; list-style: none; }
  li > .GroupWord { display: block; margin: 0; padding: 8px 16px 11px; box-shadow: inset 0 0 0 2px var(--line); }

  .Exercise .bank {
    display: flex; flex-wrap: wrap; gap: 12px; min-height: 74px; margin: 12px 0 16px; padding: 14px; border-radius: 16px;
    background: var(--tint);
  }
  .ClozeWord, .source-preview {
    min-height: 46px; padding: 4px 16px; border: 0; border-radius: 10px; color: white; background: #1e9de3; cursor: move;
    touch-action: none; -webkit-touch-callout: none;
  }
  .Exercise .ClozeWord { color: white; font-weight: 700; }
  .Exercise .ClozeWord[aria-pressed='true'] { background: var(--missions-deep); outline: 3px solid var(--ink); outline-offset: 2px; }
  .ClozeWord:disabled { opacity: 0.6; cursor: default; }
  .isCarried { opacity: 0; }
  .source-preview {
    position: fixed; z-index: 10000000; display: inline-grid; place-items: center; margin: 0; opacity: 0.8; pointer-events: none;
    box-shadow: 0 8px 16px #062c4559;
  }
  .ClozeDropContainer {
    position: relative; display: inline-flex; align-items: center; justify-content: center; vertical-align: middle;
    min-width: 120px; min-height: 46px; margin: 0 2px; padding: 3px; border: 2px solid #1e9de3; border-radius: 7px;
    background: white;
  }
  .Exercise .ClozeDropContainer, .Exercise .DropDown { line-height: 1.2; white-space: normal; }
  .Exercise .ClozeDropContainer.dropped { min-width: 0; padding: 3px 12px; color: #0077b3; font-weight: 700; }
  .ClozeDropContainer.dropped:enabled { cursor: pointer; touch-action: none; }
  .isHolding .ClozeDropContainer { cursor: pointer; background: var(--tint); border-style: dashed; }
  .ClozeDropContainer.over { background: #b5c7d2; }
  .ClozeDropContainer.Correct, .ClozeDropContainer.Shown { border-color: var(--right); }
  .ClozeDropContainer.Incorrect { border-color: var(--wrong); }
  `,
);
