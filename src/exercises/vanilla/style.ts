/** One question at a time, on a sheet of paper in front of a land, between the toolbar and the bar with the way on. */
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { block } from '../../core_styles/style';
import * as theme from '../../core_styles/theme';

const toolbar = theme.SECONDARY_TOOLBAR_HEIGHT;
const nav = theme.SECONDARY_NAV_HEIGHT;
const OPENING = '225ms';
const CLOSING = '195ms';

export const vanillaStyle = block(
  'vanillaExercise',
  () => `
  .Exercise { --drawer: 60vw; --edge-width: 10px; --bar-right: #76d691; --bar-wrong: #e16b73; }
  .ExerciseLayoutContainer { user-select: none; }
  .ExerciseScene { background: #e9f6fb left bottom / max(100%, 900px) no-repeat; }
  .ExerciseScene:not([hidden]) { display: flex; flex-direction: column; }
  .ExerciseScene > :not(.SceneFigures) { flex: none; }
  .SceneFigures { position: sticky; bottom: 0; flex: 1 0 0; container-type: size; pointer-events: none; }
  .SceneFigures > div { /* beside the paper */
    --ground: max(4.5cqw, 40px); position: absolute; bottom: calc(var(--ground) - 14px); height: 260px;
    width: calc((100cqw - 840px) / 2 - 20px); background: bottom / contain no-repeat;
  }
  .SceneFigures-home { left: 10px; }
  .SceneFigures-hero { right: 10px; }
  @container (max-width: 1160px) { .SceneFigures > div { display: none; } }
  @container (min-height: 150px) { /* under it */
    .SceneFigures > div { width: 42cqw; height: min(100cqh - var(--ground), 260px); }
    .SceneFigures > .SceneFigures-hero { display: block; }
  }
  @container (min-height: 150px) and (min-width: 640px) { .SceneFigures > .SceneFigures-home { display: block; } }
  @container (min-height: 150px) and (max-width: 640px) { .SceneFigures > .SceneFigures-hero { width: calc(100cqw - 20px); } }
  .Toolbar-logo .ExerciseIcon { color: white; font-size: 26px; }

  .question {
    --edge: var(--missions); position: fixed; inset: ${toolbar} 0 ${nav}; overflow: hidden scroll; padding: 7px 0 0 22.68px;
    border: solid var(--edge); border-width: 3px 0 0 var(--edge-width);
  }
  .question.correct { --edge: var(--bar-right); --badge: var(--right); border-block-width: var(--edge-width); }
  .question.wrong { --edge: var(--bar-wrong); --badge: var(--wrong); border-block-width: var(--edge-width); }
  .question:is(.correct, .wrong) { padding-top: 0; } /* the edge has grown into it: the words stay where they were */
  .question.openDrawer { left: var(--drawer); transition: left ${OPENING}; }
  .question.closeDrawer { padding-right: 22.68px; transition: left ${CLOSING}; }
  .Exercise .question:focus-visible { outline-offset: -3px; }
  .question::-webkit-scrollbar { width: var(--edge-width); background: var(--edge); }
  .question::-webkit-scrollbar-thumb { background: white; border: 2px solid var(--edge); border-radius: 5px; }
  @media (pointer: coarse) { /* scroll bars lie over the page there, or don't show: the edge goes round without them */
    .question { border-right-width: var(--edge-width); }
    .question::-webkit-scrollbar { width: 0; }
  }
  .question-badge {
    position: relative; z-index: 1; display: grid; place-items: center; width: 72px; height: 25px; margin: 0 auto -25px;
    color: white; background: var(--badge); border-radius: 0 0 14px 14px; font-size: 17px;
  }
  .question-content {
    width: min(840px, 100% - 32px); margin: 36px auto 32px; padding: 28px 40px 40px; background: white; border-radius: 20px;
    box-shadow: 0 2px 12px #062c4529;
  }
  .openDrawer .question-content { padding: 20px 20px 28px; }

  .SideDrawer {
    position: fixed; z-index: 2; inset: ${toolbar} auto ${nav} 0; width: var(--drawer); overflow: auto;
    background: #fffaef; box-shadow: 2px 0 10px #062c4526;
  }
  .SideDrawer.openDrawer { transition: transform ${OPENING}; }
  .SideDrawer.closeDrawer {
    transform: translateX(-100%); visibility: hidden; transition: transform ${CLOSING}, visibility 0s ${CLOSING};
  }
  .SideDrawer::-webkit-scrollbar { width: 14px; }
  .SideDrawer::-webkit-scrollbar-thumb { background: #d9c7a3; border: 4px solid #fffaef; border-radius: 7px; }
  .SideDrawer-tabs {
    position: sticky; top: 0; z-index: 1; display: flex; gap: 8px; padding: 0 32px; overflow-x: auto;
    background: #fffaef; box-shadow: 0 1px 0 #eadfc8;
  }
  .Exercise .SideDrawer-tabs button {
    flex: none; height: 54px; padding: 0 16px; border: 0; border-bottom: 4px solid transparent; background: none;
    color: var(--ink-soft); font-size: var(--small); font-weight: 700; cursor: pointer;
  }
  .Exercise .SideDrawer-tabs button[aria-selected='true'] { color: var(--ink); border-color: var(--missions); }
  .SideDrawer-tabs button:focus-visible { outline-offset: -4px; }
  .ShowContent {
    max-width: 660px; margin: 0 auto; padding: 24px 32px 48px; font-size: calc(var(--text) - 2px); line-height: 1.6;
    user-select: text;
  }
  .Exercise .ShowContent .title { font-size: var(--large); font-weight: 900; line-height: 1.2; }
  .Exercise .ShowContent :is(img, p) { margin-top: 16px; }
  .ShowContent img { border-radius: 16px; }
  .SideDrawer-handle {
    position: fixed; z-index: 3; left: calc(var(--drawer) - 19.32px); top: calc(50vh - 66px); width: 42px; height: 66px;
    display: grid; place-items: center; padding: 0; border: 0; border-radius: 12px; color: white;
    background: var(--missions-deep); box-shadow: 0 2px 8px #062c4540; cursor: pointer; transition: left ${OPENING};
  }
  .Exercise .SideDrawer-handle { color: white; font-size: 26px; }
  .SideDrawer-handle.closeDrawer { left: -19.32px; transition: left ${CLOSING}; }
  @media (hover: hover) { .SideDrawer-handle:hover { background: #005f90; } }
  .SideDrawer-handle .ExerciseIcon { transition: transform 500ms; }
  .SideDrawer-handle.closeDrawer .ExerciseIcon { transform: translateX(7px) rotate(180deg); }

  .ExerciseLayoutContainer-navigation {
    position: fixed; z-index: 10; inset: auto 0 0; height: ${nav}; padding: 0 16px; display: grid;
    grid-template-columns: 1fr auto 1fr; align-items: center; background: white; box-shadow: 0 -1px 0 var(--line);
  }
  .ExerciseLayoutContainer-navigation.Correct { background: var(--bar-right); box-shadow: none; }
  .ExerciseLayoutContainer-navigation.Incorrect { background: var(--bar-wrong); box-shadow: none; }
  .Correct .ExerciseButton, .Incorrect .ExerciseButton { box-shadow: none; }
  .Correct .ExerciseButton:disabled, .Incorrect .ExerciseButton:disabled { color: #062c4580; }
  .ExerciseLayoutContainer-back { justify-self: start; }
  .ExerciseLayoutContainer-next { justify-self: end; }

  .QuestionSummary {
    position: fixed; inset: ${toolbar} 0 0; overflow: hidden auto; padding: 32px 16px 0; text-align: center;
  }
  .Exercise .QuestionSummary ol { width: min(100%, 760px); margin: 0 auto; padding: 0; display: grid; gap: 12px; }
  .QuestionSummary-wayOn { position: sticky; bottom: 0; padding: 16px 0; }
  .QuestionSummary li { list-style: none; }
  .QuestionButton {
    width: 100%; min-height: 64px; padding: 0 24px; display: grid; align-items: center; gap: 0 8px; text-align: left;
    grid-template-columns: 1fr 112px 82px 112px 68px 22px; background: white; border: 4px solid hsl(0 0% 100%);
    border-radius: 14px; cursor: pointer; transition: border-color 250ms;
  }
  .Exercise .QuestionButton { font-size: 20px; }
  @media (hover: hover) { .QuestionButton:hover { border-color: hsl(0 0% 90%); } }
  .QuestionButton.green { border-color: hsl(137 54% 65%); }
  @media (hover: hover) { .QuestionButton.green:hover { border-color: hsl(137 54% 55%); } }
  .QuestionButton.red { border-color: hsl(4 90% 80%); }
  @media (hover: hover) { .QuestionButton.red:hover { border-color: hsl(4 90% 70%); } }
  .QuestionButton .ExerciseIcon { font-size: 22px; }
  .QuestionButton-star { color: #e0a100; }
  .QuestionButton-way { color: var(--missions); }
  .green .QuestionButton-mark { color: var(--right); }
  .red .QuestionButton-mark { color: var(--wrong); }
  @media (max-height: 680px) { /* seven questions and the way on fit a small laptop */
    .QuestionSummary { padding-top: 12px; }
    .Exercise .QuestionSummary ol { gap: 6px; }
    .QuestionSummary-wayOn { padding: 8px 0; }
    .QuestionButton { min-height: 56px; }
  }
  @media (max-height: 560px) {
    .question-content, .openDrawer .question-content { width: calc(100% - 16px); margin: 8px auto; padding: 12px 16px 16px; }
    .question-badge { height: 18px; margin-bottom: -18px; font-size: 13px; }
    @container (max-height: 150px) { .question .SceneFigures > div { display: none; } } /* nothing is beside so wide a paper */
    .QuestionSummary { padding: 12px 16px 0; background-size: 0 0; }
    .Exercise .QuestionSummary ol { gap: 6px; }
    .QuestionSummary-wayOn { margin: 6px -16px 0; padding: 4px 0; background: white; box-shadow: 0 -1px 0 var(--line); }
    .QuestionButton { min-height: 48px; }
  }
  ${PHONE_SIDEWAYS} {
    .question-content, .openDrawer .question-content { margin-top: 4px; padding-top: 8px; }
    .question-badge { height: 14px; margin-bottom: -14px; font-size: 12px; } /* it ends above the first words */
  }
  @media (max-width: 620px) { /* seven questions and the way on fit a phone */
    .QuestionSummary { padding-top: 12px; }
    .Exercise .QuestionSummary ol { gap: 6px; }
    .QuestionSummary-wayOn { padding: 8px 0; }
    .QuestionButton { padding: 4px 12px; grid-template-columns: 1fr 104px 30px 22px; }
    .QuestionButton b { grid-row: span 2; }
    .QuestionButton-way { grid-area: 1 / 4 / span 2; }
  }
  /* on a tablet the last answer would lie below the edge, and the others run down a narrow column */
  @media (min-width: 821px) and (max-width: 1200px) and (min-height: 561px) {
    .question.openDrawer { --small: 17px; --large: 25px; }
    .openDrawer .MultiChoiceOption { min-height: 60px; margin-top: 10px; padding: 4px 44px 4px 6px; gap: 4px; }
    .openDrawer .stem { margin-bottom: 14px; }
  }
  @media (max-width: 900px) { .Exercise { --drawer: 50vw; } }
  @media (max-width: 640px) {
    .Exercise { --drawer: 100vw; }
    .SideDrawer-handle.openDrawer { left: calc(100vw - 42px); }
    .ShowContent { padding-inline: 24px 50px; } /* the handle lies beside the words */
    .question-content { width: 100%; padding: 20px 12px; }
    .ExerciseLayoutContainer-navigation { gap: 6px; padding: 0 8px; }
    .Exercise .ExerciseLayoutContainer-navigation .ExerciseButton {
      padding: 0 12px; font-size: 16px; line-height: 1.1; white-space: normal;
    }
  }
  @media (prefers-reduced-motion: reduce) {
    .question, .Exercise .SideDrawer, .Exercise .SideDrawer-handle { transition: none; }
  }`,
);
