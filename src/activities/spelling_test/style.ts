/** A sheet of paper with one word a line. The line that is being written stands out. */
import { block } from '../../core_styles/style';
import * as theme from '../../core_styles/theme';

export const spellTestStyle = block(
  'spellTest',
  () => `
  .SpellTest-words {
    position: fixed; inset: ${theme.SECONDARY_TOOLBAR_HEIGHT} 0 ${theme.SECONDARY_NAV_HEIGHT}; overflow: auto;
  }
  .SpellTest-words::-webkit-scrollbar { width: 16px; background: var(--tint); }
  .SpellTest-words::-webkit-scrollbar-thumb { background: #a9cfe3; border: 4px solid var(--tint); border-radius: 8px; }
  .SpellTest-paper { box-sizing: border-box; width: min(100%, 860px); margin: 0 auto; padding: 24px 16px 32px; }
  .Exercise .SpellTest .MultiChoiceInstruction { font-size: var(--text); font-weight: 700; text-align: center; }
  .Exercise .SpellTest ol {
    margin-top: 24px; padding: 0; overflow: hidden; list-style: none; background: white; border-radius: 20px;
    box-shadow: 0 1px 3px #062c451f;
  }
  .SpellTest li { padding: 12px 32px; }
  .SpellTest li + li { border-top: 1px solid var(--line); }
  .SpellTest li:first-child { border-top: 8px solid transparent; }
  .SpellTest li:last-child { border-bottom: 8px solid transparent; }
  .SpellTest li:focus-within { background: #e3f3fd; }
  .Exercise .SpellTest .MultiChoiceStem { font-size: calc(var(--text) + 1px); line-height: 48px; }

  .SpellTest-answer { display: inline-flex; align-items: center; gap: 10px; margin: 0 2px; vertical-align: middle; }
  .Exercise .SpellTest .AudioPlayButton {
    flex: none; background: var(--missions-deep); font-size: 22px; box-shadow: 0 2px 5px #062c4540;
  }
  .Exercise .SpellTest .AudioPlayButton:is(:hover, .isPlaying) { background: #005f90; }
  .SpellTest .TextInput { min-width: 150px; max-width: none; margin: 0; white-space: normal; }
  .Exercise .SpellTest .TextInput textarea { border-width: 3px; }
  .Exercise .SpellTest .TextInput textarea:focus {
    background: white; border-color: transparent; border-radius: 10px; outline: 3px solid var(--missions-deep);
    outline-offset: 0;
  }
  .Exercise .SpellTest .TextInput:is(.Correct, .Incorrect, .Shown)::before { padding-right: 40px; }
  .Exercise .SpellTest .TextInput:is(.Correct, .Shown) textarea { color: inherit; background: #e6f7eb; }
  .Exercise .SpellTest .TextInput.Incorrect textarea { color: inherit; background: #f8dddf; }
  .SpellTest .MarkBadge { right: 8px; top: 9px; width: 26px; height: 26px; border-radius: 50%; font-size: 15px; }

  .SpellTest .ExerciseLayoutContainer-navigation {
    grid-template-columns: auto auto; justify-content: center; gap: 16px;
  }
  .ExerciseLayoutContainer-showAnswer .ExerciseButton { min-width: 226px; } /* as wide with either text */
  @media (max-height: 560px), (max-width: 820px) {
    .SpellTest-paper { padding: 12px 12px 20px; }
    .Exercise .SpellTest ol { margin-top: 12px; }
    .SpellTest li { padding: 6px 16px; }
    .SpellTest .TextInput::before, .Exercise .SpellTest .TextInput textarea { padding-top: 10px; }
  }
  @media (max-width: 640px) {
    .SpellTest .ExerciseLayoutContainer-navigation { gap: 8px; }
    .SpellTest .SubmitWarning:not(:empty) { margin: 0; padding: 2px 12px; font-size: 14px; text-wrap: balance; }
    .ExerciseLayoutContainer-showAnswer .ExerciseButton { min-width: 174px; }
  }
  `,
);
