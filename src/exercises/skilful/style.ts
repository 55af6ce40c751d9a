/** Questions for older students. One `--u` is a design pixel of the screen of 1280 by 768, of 1024 by 768 on tablets. */
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { block } from '../../core_styles/style';
import { roundedFont } from '../font';
import { answerBoxStyle } from '../one_by_one';

const u = (pixels: number) => `calc(${pixels} * var(--u))`;
/** On phones the room between things goes on shrinking; texts and whatever is pressed stay large enough. */
const atLeast = (least: number, pixels: number) => `max(${least}px, ${u(pixels)})`;
const text = (pixels: number) => atLeast(Math.max(15, 0.75 * pixels), pixels);
const target = (pixels: number) => atLeast(Math.min(44, pixels), pixels);
const cardEdges = `margin: 0 ${u(30)} 0 ${u(20)};`;

export const skilfulStyle = block(
  'skilfulExercise',
  () => `${roundedFont}
  .Exercise.Skilful {
    --u: min(calc(100vw / 1280), calc(100vh / 768)); --press: #0077b3; --pale-blue: #d3ebf8;
    --right-back: #e1ffdf; --right-edge: #1ecc10; --right: #14700c; --wrong-back: #ffd9da; --wrong-edge: #ff6667; --wrong: #a81f22;
    --small: ${text(20)}; --text: ${text(20)}; --large: ${text(22)}; --answer: ${text(20)}; --line-height: ${u(48)}; --bar-right: var(--right-edge);
    --primary: var(--missions); --mark: var(--right-edge);
    display: grid; grid-template-rows: ${target(90)} minmax(0, 1fr); overflow: hidden; background: var(--tint);
    height: 100vh; height: 100dvh; /* a phone's address bar would hide the way on */
    font-family: museo-sans-rounded, sans-serif; font-weight: 500; user-select: none;
  }
  @media (max-aspect-ratio: 4/3) { .Exercise.Skilful { --u: min(calc(100vw / 1024), calc(100vh / 768)); } }
  .Skilful ::-webkit-scrollbar { width: 14px; }
  .Skilful ::-webkit-scrollbar-thumb { background: #b9d5e5; border: 4px solid white; border-radius: 7px; }

  .SkilfulLayoutContainer-Header {
    display: grid; grid-template-columns: 2fr 1fr; align-items: center; padding: 0 ${u(30)}; color: white; background: var(--press);
  }
  .SkilfulLayoutContainer-Header h1 { font-size: ${text(28)}; font-weight: 900; line-height: 1.2; }
  @media (max-width: 640px) { .SkilfulLayoutContainer-Header h1 { font-size: 16px; } } /* two lines of it fit */
  .Exercise .SkilfulLayoutContainer-Exit {
    justify-self: end; display: flex; align-items: center; gap: ${u(12)}; height: ${target(90)}; margin: 0 calc(-1 * ${u(16)}); padding: 0 ${u(16)}; border: 0; color: white;
    background: none; font-size: ${text(22)}; font-weight: 900; cursor: pointer;
  }
  .SkilfulLayoutContainer-Exit .ExerciseIcon { font-size: ${text(44)}; }
  .Skilful .SkilfulLayoutContainer-Exit:focus-visible { outline-color: white; outline-offset: -8px; }
  .SkilfulLayoutContainer-NoStimulus { display: grid; overflow: hidden; }
  .SkilfulLayoutContainer-HasStimulus { display: grid; grid-template-columns: ${atLeast(52, 60)} minmax(0, 1fr); overflow: hidden; }
  .SkilfulLayoutContainer-HasStimulus.isOpen { grid-template-columns: ${atLeast(320, 500)} minmax(0, 1fr); }
  @media (max-width: 640px) { .SkilfulLayoutContainer-HasStimulus.isOpen { grid-template-columns: 100% 0; } }

  .SkilfulStimulus { position: relative; min-height: 0; }
  .SkilfulStimulus-panel { display: flex; flex-direction: column; height: 100%; margin-right: ${u(30)}; background: white; }
  .SkilfulStimulus-tabs { flex: none; display: grid; grid-template-columns: 1fr 1fr; }
  .Exercise .SkilfulStimulus-tabs button {
    min-height: ${target(56)}; border: 0; color: #005c8c; background: var(--pale-blue); font-size: ${text(19)}; font-weight: 900; cursor: pointer;
  }
  .Exercise .SkilfulStimulus-tabs button[aria-selected='true'] { color: white; background: var(--press); cursor: default; }
  .SkilfulStimulus-text {
    flex: 1; overflow: hidden auto; margin-right: ${atLeast(34, 30)}; padding: ${u(24)} ${u(12)} ${u(32)} ${u(30)}; line-height: 1.6; user-select: text;
  }
  .Exercise .SkilfulStimulus-text .title { font-size: ${text(28)}; font-weight: 900; line-height: 1.25; }
  .Exercise .SkilfulStimulus-text :is(p, img) { margin-top: ${u(14)}; }
  .SkilfulStimulus-text img { max-width: 90%; border-radius: ${u(14)}; }
  .Exercise .SkilfulStimulus-handle {
    position: absolute; z-index: 2; right: ${u(10)}; top: calc(50% - ${u(40)}); display: grid; place-items: center; width: ${target(50)};
    height: ${target(80)}; padding: 0; border: 0; border-radius: ${u(16)}; color: white; background: var(--press); font-size: ${text(30)};
    box-shadow: 0 ${u(2)} ${u(8)} #062c4540; cursor: pointer;
  }
  @media (hover: hover) { .SkilfulStimulus-handle:hover { background: #005f90; } }

  .Exercise .SkilfulButton.SkilfulStimulus-wayOn {
    display: none;
    @media (max-width: 640px) { display: inline-flex; flex: none; margin: 4px auto; } /* the text hides that there are any */
  }

  .SkilfulQuestion { position: relative; min-width: 0; min-height: 0; }
  .SkilfulQuestion-card { position: absolute; inset: 0; display: grid; grid-template-rows: ${target(70)} minmax(0, 1fr) ${atLeast(52, 70)}; }
  .SkilfulQuestion-card[hidden] { display: none; }
  .SkilfulQuestion-header { display: grid; grid-template-columns: 1fr auto 1fr; align-items: center; ${cardEdges} }
  .Exercise .SkilfulQuestion-summary {
    justify-self: start; display: grid; place-items: center; width: ${target(48)}; height: ${target(48)}; padding: 0; border: 0; color: var(--press);
    background: none; font-size: ${text(34)}; cursor: pointer;
  }
  .SkilfulQuestion-progress { display: flex; align-items: center; gap: ${u(12)}; font-weight: 900; white-space: nowrap; }
  .ActivityProgressMeter { width: ${u(120)}; height: ${u(20)}; overflow: hidden; border-radius: ${u(10)}; background: #c8dce8; }
  .ActivityProgressMeter > span { display: block; height: 100%; border-radius: ${u(10)}; background: var(--press); transition: width 200ms; }
  .CorrectCount, .IncorrectCount {
    display: flex; align-items: center; justify-content: center; gap: ${u(8)}; width: ${atLeast(50, 70)}; height: ${atLeast(28, 40)}; border-radius: ${u(12)}; background: white;
  }
  .CorrectCount .ExerciseIcon, .EndScreenTable .correct .ExerciseIcon { color: #17a00b; font-size: ${text(22)}; }
  .IncorrectCount .ExerciseIcon, .EndScreenTable .wrong .ExerciseIcon { color: #e5383b; font-size: ${text(22)}; }
  .Skilful [tabindex='-1']:focus-visible { outline-offset: -3px; }
  .SkilfulQuestion-content {
    overflow: hidden auto; border-radius: ${u(20)}; background: white; box-shadow: 0 ${u(1)} ${u(4)} #062c4526; ${cardEdges}
  }
  .SkilfulMarkStatus {
    display: grid; place-items: center; height: ${u(80)}; border: ${u(3)} solid; border-radius: ${u(20)} ${u(20)} 0 0; font-size: ${text(36)};
  }
  .SkilfulMarkStatus.correct { color: #17a00b; background: var(--right-back); border-color: var(--right-edge); }
  .SkilfulMarkStatus.wrong { color: #e5383b; background: var(--wrong-back); border-color: var(--wrong-edge); }
  .SkilfulQuestion-footer { display: grid; grid-template-columns: 1fr auto 1fr; align-items: center; ${cardEdges} }
  .SkilfulQuestion-footer > :last-child { justify-self: end; }
  .SkilfulQuestion-footer > :first-child { justify-self: start; }
  .Exercise .SkilfulButton {
    display: inline-flex; align-items: center; justify-content: center; gap: ${u(8)}; min-width: ${u(100)}; height: ${target(50)}; padding: 0 ${u(18)};
    border: 0; border-radius: ${target(25)}; color: #005c8c; background: white; box-shadow: inset 0 0 0 ${u(2)} #a9cfe3; font-size: ${text(20)};
    font-weight: 900; white-space: nowrap; cursor: pointer;
  }
  .SkilfulButton .ExerciseIcon { font-size: ${text(20)}; }
  @media (hover: hover) { .Exercise .SkilfulButton:hover { background: var(--pale-blue); } }
  .Exercise .SkilfulButton.MarkButton { min-width: ${atLeast(88, 120)}; color: white; background: var(--press); box-shadow: none; }
  @media (hover: hover) { .Exercise .SkilfulButton.MarkButton:hover { background: #005f90; } }
  .Exercise .SkilfulButton.MarkButton:disabled { color: #4c4c4c; background: #cccccc; cursor: default; }
  .Exercise .ShowCorrectAnswerButton {
    width: ${atLeast(176, 220)}; padding: 0; font-size: ${text(19)};
    @media (max-width: 640px) { width: 116px; line-height: 1.1; white-space: normal; }
  }

  .SkilfulMultiChoice { display: grid; column-gap: ${u(25)}; padding: ${u(24)} ${u(30)}; }
  .SkilfulStemHeading { display: flex; align-items: center; gap: ${u(12)}; font-size: ${text(22)}; }
  .Exercise .SkilfulInstruction { font-size: ${text(22)}; font-weight: 900; line-height: 1.35; }
  .SkilfulStemHeading .AudioQueryComponentButtonContainer {
    flex: none; width: ${target(44)}; height: ${target(44)}; background: var(--press); font-size: ${text(24)};
  }
  .SkilfulStemHeading:has(+ .SkilfulContent > .stem) .SkilfulInstruction { color: var(--ink-soft); font-size: ${text(18)}; }
  .SkilfulContent { line-height: var(--line-height); word-spacing: ${u(2)}; }
  .Exercise .SkilfulContent .stem { margin: ${u(8)} 0 ${u(18)}; font-size: ${text(22)}; font-weight: 900; line-height: 1.35; }
  .Exercise .SkilfulContent .sentence { margin-top: ${u(12)}; }
  .SkilfulContent .stem strong { color: var(--press); }
  .SkilfulMultiChoice label:has(> .ResponseOptionContainer) { display: block; margin-top: ${u(10)}; cursor: pointer; }
  .ResponseOptionContainer {
    display: grid; grid-template-columns: ${atLeast(28, 30)} 1fr ${atLeast(24, 30)}; align-items: center; min-height: ${target(56)}; padding: ${u(8)} ${u(16)};
    border-radius: ${u(14)}; box-shadow: inset 0 0 0 ${u(2)} var(--line); line-height: 1.35;
  }
  @media (hover: hover) { label:hover > .ResponseOptionContainer { background: var(--tint); } }
  label:has(input:disabled) { cursor: default; }
  label:has(input:focus-visible) > .ResponseOptionContainer { outline: 3px solid var(--ink); outline-offset: 2px; }
  .SkilfulOption-mark { display: grid; place-items: center; width: ${atLeast(18, 20)}; height: ${atLeast(18, 20)}; border: ${u(2)} solid var(--press); border-radius: 50%; background: white; }
  input[type='checkbox'] + .ResponseOptionContainer .SkilfulOption-mark { border-radius: ${u(5)}; }
  .selected .SkilfulOption-mark::after { content: ''; width: 62%; height: 62%; border-radius: inherit; background: var(--press); }
  .CorrectIcon, .IncorrectIcon { display: none; grid-column: 3; font-size: ${text(24)}; }
  :is(.selected.correct, .selected.shown, .unselected.wrong) .CorrectIcon { display: block; color: #17a00b; }
  .selected.wrong .IncorrectIcon { display: block; color: #e5383b; }
  :is(.selected.correct, .selected.shown) > .ResponseOptionContainer { background: var(--right-back); box-shadow: inset 0 0 0 ${u(2)} var(--right-edge); }
  .selected.wrong > .ResponseOptionContainer { background: var(--wrong-back); box-shadow: inset 0 0 0 ${u(2)} var(--wrong-edge); }
  .SkilfulMultiChoice label:has(.K2AnswerWrap-Answer) { display: block; margin-top: ${u(25)}; cursor: pointer; }
  ${answerBoxStyle}
  .Skilful .TextInput { min-width: ${u(150)}; }
  .Skilful .TextInput::before, .Skilful .TextInput::after, .Exercise.Skilful .TextInput textarea { padding-block: 9px; }
  .Skilful .TextInput:has(.TextInput-label) { margin-block: 16px; } /* the label would lie over the line before */
  @media (min-height: 481px) {
    .Skilful :is(.TextInput:focus-within, .isFilled) .TextInput-label { transform: translateY(-29px) scale(0.85); }
  }
  .Skilful .TextInput.largeField { display: inline-grid; width: auto; min-width: ${u(300)}; margin: 20px 1px 0 4px; } /* the label has its place above it */
  .Skilful .TextInput.largeField::before { min-height: 46px; }
  .Skilful :is(.DropDown, .ClozeDropContainer) { margin-block: 6px; } /* room for the mark on its corner */
  .Skilful :is(.TextInput textarea, .DropDown, .ClozeDropContainer):is(.Correct, .Shown), .Skilful .TextInput:is(.Correct, .Shown) textarea { background: var(--right-back); }
  .Skilful :is(.DropDown, .ClozeDropContainer).Incorrect, .Skilful .TextInput.Incorrect textarea { background: var(--wrong-back); }

  .Exercise.Skilful .groups { margin: ${u(20)} 0 ${u(12)}; }
  .Exercise.Skilful .GroupButton { border-radius: ${u(12)}; font-weight: 900; }
  .Exercise.Skilful .ClozeWord, .Skilful .ClozeDropContainer { min-width: ${u(150)}; min-height: ${u(38)}; border-radius: ${u(10)}; }
  .Exercise.Skilful .ClozeWord { min-height: ${target(44)}; line-height: 1.2; }
  @media (max-aspect-ratio: 4/3) { .Exercise.Skilful .ClozeWord { min-width: ${u(126)}; } } /* in few rows, which hide no gap */
  .Exercise.Skilful .ClozeWord, .Exercise.Skilful .ClozeDropContainer.dropped { color: var(--ink); font-weight: 700; }
  .Exercise.Skilful .ClozeWord, .Exercise.Skilful .ClozeDropContainer.dropped:enabled:not(.over) { background: #bfe3f6; }
  .Exercise.Skilful .ClozeDropContainer.dropped { min-width: ${u(150)}; }
  .Exercise.Skilful .ClozeWord.isCopy { opacity: 0.3; cursor: pointer; }
  @media (max-height: 560px), (max-width: 820px) {
    .Exercise.Skilful { --line-height: 52px; }
    .Exercise.Skilful .ClozeWord, .Skilful .ClozeDropContainer { min-height: 44px; }
  }
  ${PHONE_SIDEWAYS} { /* as many answers as possible are in sight */
    .SkilfulMultiChoice { padding-top: 8px; }
    .Exercise .SkilfulContent .stem { margin: 0 0 8px; }
    .SkilfulMultiChoice label:has(> .ResponseOptionContainer) { margin-top: 4px; }
    .ResponseOptionContainer { padding-block: 0; }
  }
  .SkilfulDragPanelSticky {
    position: sticky; bottom: 0; z-index: 2; display: flex; flex-wrap: wrap; gap: ${u(12)}; margin: ${u(20)} ${u(-30)} ${u(-24)};
    padding: ${u(16)} ${u(30)}; border-top: ${u(2)} solid var(--line); background: white;
  }
  .SkilfulDragPanelSticky:empty { display: none; }

  .Exercise .EndScreenHeader { align-self: center; text-align: center; font-size: ${text(26)}; font-weight: 900; }
  .EndScreenFooter { display: grid; place-items: center; }
  .EndScreenFooter > div { display: flex; align-items: center; }
  .EndScreenFooter .SkilfulButton { flex: none; }
  @media (max-width: 640px) {
    .EndScreenFooter { padding: 0 8px; }
    .EndScreenFooter .SubmitWarning:not(:empty) { margin-right: 6px; padding: 4px 12px; font-size: 14px; text-wrap: balance; }
  }
  .EndScreenTable {
    width: min(${atLeast(420, 524)}, calc(100% - ${u(24)})); margin: ${u(2)} auto 0; border-spacing: 0 ${u(8)}; table-layout: fixed; text-align: left;
  }
  .EndScreenTable :is(td, th) { height: ${target(50)}; padding: 0; }
  .EndScreenTable :is(td, th):is(:first-child, :last-child) { width: ${atLeast(50, 56)}; text-align: center; }
  .EndScreenTable thead :is(td, th) { height: ${u(26)}; color: var(--ink-soft); font-size: ${text(16)}; font-weight: 900; }
  .EndScreenTable tbody th { font-weight: 900; }
  .EndScreenTable tbody tr { cursor: pointer; }
  .EndScreenTable tbody :is(td, th) { border: solid var(--line); border-width: ${u(2)} 0; } /* Safari draws no frame around a row */
  .EndScreenTable tbody th { border-left-width: ${u(2)}; border-radius: ${u(14)} 0 0 ${u(14)}; }
  .EndScreenTable tbody td:last-child { border-right-width: ${u(2)}; border-radius: 0 ${u(14)} ${u(14)} 0; }
  @media (hover: hover) { .EndScreenTable tbody tr:hover :is(td, th) { background: var(--tint); } }
  .EndScreenTable td > .ExerciseIcon { display: inline-block; margin-right: ${u(10)}; vertical-align: ${u(-4)}; }
  .Exercise .EndScreenPlayIcon {
    display: inline-grid; place-items: center; width: ${atLeast(34, 40)}; height: ${atLeast(34, 40)}; padding: 0; border: 0; border-radius: 50%; color: white;
    background: #1ecc11; font-size: ${text(22)}; vertical-align: middle; cursor: pointer;
  }
  @media (prefers-reduced-motion: reduce) { .ActivityProgressMeter > span { transition: none; } }`,
);
