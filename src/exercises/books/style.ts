/** Books and their questions. One `--u` is a design pixel of the screen of 1280 by 768, of 1024 by 768 on tablets. */
import { exercises } from '#art';
import { PHONE_SIDEWAYS, PHONE_UPRIGHT } from '../../core_styles/breakpoints';
import { block } from '../../core_styles/style';
import { roundedFont } from '../font';
import { answerBoxStyle } from '../one_by_one';

const u = (pixels: number) => `calc(${pixels} * var(--u))`;
const softShadow = `0 ${u(2)} ${u(8)} rgb(90 60 0 / 0.3)`;

/** Pages lie upon one another while one is turned. */
export const pagesStyle = `
  .BookPages { position: relative; width: fit-content; margin: 0 auto; }
  .BookPage.isHidden { position: absolute; inset: 0; visibility: hidden; }
  .BookPage .react-pdf__Page { overflow: hidden; border-radius: 6px; box-shadow: 0 3px 12px rgb(90 60 0 / 0.35); }
  .BookPage .textLayer { user-select: text; } /* else Safari finds no word under the finger */
  .BookPage .textLayer span { cursor: pointer; }
  .BookSpinner {
    width: 1em; height: 1em; border: 0.15em solid; border-right-color: transparent; border-radius: 50%;
    animation: bookSpinner 1s linear infinite;
  }
  @keyframes bookSpinner { to { transform: rotate(1turn); } }
`;

export const bookStyle = block(
  'bookExercise',
  () => `${roundedFont}
  .Exercise.PieceOfCake {
    --u: min(calc(100vw / 1280), calc(100vh / 768));
    --sand: rgb(255 223 159); --primary: #0c9ce5; --deep: rgb(14 69 120);
    --mark: rgb(30 204 16); --next: rgb(0 174 255); --wrong: rgb(241 87 91); --disabled: rgb(204 204 204);
    position: relative; height: 100vh; height: 100dvh; overflow: hidden; background: #7fcfe9; user-select: none;
    font-family: museo-sans-rounded, sans-serif; font-weight: 700; font-size: ${u(30)}; line-height: 1.2;
  }
  @media (max-aspect-ratio: 4/3) { .Exercise.PieceOfCake { --u: min(calc(100vw / 1024), calc(100vh / 768)); } }
  .PieceOfCake button { padding: 0; border: 0; background: none; cursor: pointer; }
  .PieceOfCake button:disabled { cursor: default; }

  .PieceOfCakeLayoutContainer-Layout { display: grid; grid-template: 100% / 1fr 1fr; gap: ${u(20)}; height: 100%; }
  .K2BookQuestions, .K2Answers {
    position: relative; min-width: 0; overflow: hidden auto; background: var(--sand);
    box-shadow: ${u(1)} ${u(2)} ${u(8)} rgb(0 0 0 / 0.5);
  }
  /* a question without a picture has a listener */
  .K2BookQuestions:not(:has(.StemHeading img, .K2BookQuestions-book)) {
    background: url("${exercises.images.listener}") bottom / ${u(1000)} no-repeat var(--sand);
    & .QuestionContent { padding-bottom: ${u(290)}; }
  }
  .PieceOfCake ::-webkit-scrollbar { width: ${u(24)}; }
  .PieceOfCake ::-webkit-scrollbar-thumb { background: rgb(0 154 232); border-radius: ${u(12)}; }
  .PieceOfCake ::-webkit-scrollbar-track { background: rgb(255 241 212); border-radius: ${u(12)}; }

  .PieceOfCake .MainNav {
    position: absolute; z-index: 2; inset: 0 auto auto 0; display: grid; place-items: center; width: ${u(80)}; height: ${u(54)};
    padding: 0 ${u(12)} ${u(4)} 0; border-radius: 0 0 ${u(54)} 0; color: var(--primary); background: white; font-size: ${u(40)};
  }
  .PieceOfCake .RoundButton {
    display: grid; place-items: center; width: ${u(60)}; height: ${u(60)}; border-radius: 50%; color: var(--primary);
    background: white; font-size: ${u(34)}; box-shadow: ${softShadow};
  }
  .PieceOfCake .BookButton {
    position: absolute; z-index: 3; top: calc(50% - ${u(34)}); display: grid; place-items: center; width: ${u(68)};
    height: ${u(68)}; border: ${u(8)} solid white; border-radius: 50%; color: white; background: var(--deep);
    font-size: ${u(36)}; box-shadow: ${softShadow}; --cut: rgb(14 69 120);
  }
  .PieceOfCake .OpenBookButton { left: ${u(6)}; }
  .PieceOfCake .CloseBookButton { right: ${u(6)}; }

  .QuestionContent {
    display: grid; align-content: center; justify-items: center; gap: ${u(26)}; min-height: 100%;
    padding: ${u(60)} ${u(24)} ${u(40)}; text-align: center;
  }
  .OpenBookButton + .QuestionContent { padding-left: ${u(84)}; }
  .QuestionContent > .Show { display: contents; }
  .QuestionContent.isAboveBook {
    position: absolute; inset: 0 ${u(84)} auto; align-content: safe center; gap: 0; height: ${u(120)}; min-height: 0;
    padding: ${u(6)} 0 ${u(10)}; overflow: hidden auto;
  }
  .isAboveBook .StemHeading { gap: ${u(8)}; }
  .isAboveBook .StemHeading .K2Stem { font-size: ${u(26)}; }
  .isAboveBook .StemHeading:has(img) { display: none; }
  .StemHeading { display: flex; align-items: center; justify-content: center; gap: ${u(16)}; max-width: ${u(540)}; }
  .StemHeading .K2Stem { font-size: ${u(36)}; line-height: 1.2; font-weight: 900; text-wrap: balance; }
  .K2Stem strong { color: #0077b3; }
  .StemHeading .MultiChoiceInstruction { font-size: ${u(30)}; }
  .StemHeading:has(img) { width: 100%; }
  .StemHeading :has(> img) { display: contents; }
  .StemHeading img {
    display: block; max-width: 90%; height: ${u(280)}; object-fit: contain; border: ${u(10)} solid white; border-radius: ${u(20)}; background: white;
    box-shadow: ${softShadow};
  }
  .StemHeading .AudioQueryComponentButtonContainer {
    flex: none; width: ${u(56)}; height: ${u(56)}; color: var(--primary); background: none; font-size: ${u(42)};
  }
  .PieceOfCake .ExerciseButton-spinner { width: ${u(32)}; height: ${u(32)}; border-width: ${u(5)}; }

  .Exercise .QuestionContent:focus-visible { outline: 0; } /* nothing to press: browsers ring it after some mouse presses, too */
  .K2Answers { display: grid; grid-template-rows: 1fr auto; }
  .K2Answers-options { align-self: end; }
  .PieceOfCakeOptions { display: grid; grid-auto-rows: 1fr; gap: ${u(25)}; margin: ${u(36)} ${u(25)} ${u(25)}; }
  .PieceOfCakeOptions > label { position: relative; display: block; cursor: pointer; }
  ${answerBoxStyle}

  .K2Answers-foot { position: sticky; bottom: 0; z-index: 2; }
  .PieceOfCake .MarkStatusPanel {
    display: flex; align-items: center; justify-content: center; gap: ${u(10)}; height: ${u(53)}; font-size: ${u(24)}; font-weight: 900;
  }
  .PieceOfCake .CorrectPanel { background: var(--mark); }
  .PieceOfCake .IncorrectPanel { background: var(--wrong); }
  .SubmitAnswerPanel {
    display: flex; align-items: center; justify-content: center; height: ${u(100)}; padding: 0 ${u(25)}; background: rgb(225 245 255);
  }
  :is(.correct, .wrong) > .SubmitAnswerPanel { justify-content: end; }
  .PieceOfCake .Button {
    display: flex; align-items: center; justify-content: center; gap: ${u(15)}; width: ${u(209)}; height: ${u(64)};
    border-radius: ${u(32)}; color: white; font-size: ${u(24)}; font-weight: 900; text-shadow: 0 ${u(1)} ${u(3)} rgb(0 50 20 / 0.75);
  }
  .Button .ExerciseIcon { font-size: ${u(26)}; filter: drop-shadow(0 1px 1px rgb(0 50 20 / 0.5)); }
  .PieceOfCake .MarkButton { background: var(--mark); }
  .PieceOfCake .NextButton { background: var(--next); }
  .PieceOfCake .Button:disabled { background: var(--disabled); }

  .K2BookQuestions-book { display: grid; justify-items: center; padding-top: ${u(120)}; }
  .PieceOfCake .FullScreenButton { position: absolute; right: ${u(12)}; top: ${u(60)}; }
  .FullPageBook { display: grid; place-items: center; height: 100%; background: var(--sand); }
  .PieceOfCake .FullPageBook-minimize { position: absolute; right: ${u(24)}; top: ${u(24)}; }
  .BookContent { display: grid; gap: ${u(20)}; width: ${u(480)}; }
  .FullPageBook .BookContent { width: ${u(600)}; }
  .BookContent-page { position: relative; display: grid; align-items: center; aspect-ratio: 1; }
  .BookContent-controls { display: grid; grid-template-columns: 1fr auto 1fr; min-height: ${u(60)}; }
  .BookContent-controls > :last-child { justify-self: end; }
  .PieceOfCake .PlayBookAudioButton {
    display: grid; place-items: center; width: ${u(138)}; height: ${u(60)}; border-radius: ${u(30)}; color: white;
    background: var(--primary); font-size: ${u(44)};
  }
  .PieceOfCake .PlayBookAudioButton.isPlaying { background: var(--deep); }
  @media (max-aspect-ratio: 4/3) {
    .K2BookQuestions .BookContent { width: ${u(410)}; margin-right: ${u(60)}; }
    .K2BookQuestions-book { padding-top: ${u(160)}; }
    .QuestionContent.isAboveBook { height: ${u(160)}; }
    .isAboveBook .StemHeading .K2Stem { font-size: ${u(24)}; }
  }
  /* the page takes the whole height, and its buttons stand beside it */
  ${PHONE_SIDEWAYS} and (orientation: landscape) {
    .PieceOfCake .MainNav { width: 68px; height: 46px; font-size: 32px; }
    .PieceOfCake .Button { width: 150px; height: 42px; border-radius: 21px; font-size: 18px; }
    .PieceOfCake .MarkStatusPanel { font-size: 16px; }
    .StemHeading .AudioQueryComponentButtonContainer { width: 44px; height: 44px; font-size: 30px; }
    .PieceOfCakeOptions:not(:has(img)) { row-gap: 30px; margin-top: 32px; } /* room for a finger that wants to hear the next one */
    .FullPageBook .BookContent { grid-template: 100vh / 76px minmax(0, 1fr) 76px; gap: 12px; width: calc(100% - 24px); }
    .FullPageBook .BookContent { grid-template-rows: 100dvh; }
    .FullPageBook .BookContent-page { grid-area: 1 / 2; align-items: safe center; aspect-ratio: auto; overflow: hidden auto; }
    .FullPageBook .BookContent-controls { display: contents; }
    .FullPageBook .BookContent-controls > * { grid-area: 1 / 3; place-self: center; }
    .FullPageBook .BookContent-controls > :first-child { grid-column: 1; }
    .FullPageBook .RoundButton { width: 56px; height: 56px; font-size: 32px; }
    .FullPageBook .PlayBookAudioButton { align-self: end; width: 76px; height: 48px; margin-bottom: 12px; border-radius: 24px; font-size: 32px; }
    .PieceOfCake .FullPageBook-minimize { right: 22px; top: 12px; }
  }
  @media (orientation: portrait) { /* the way out stays free above it */
    .FullPageBook .BookContent { width: min(100vw - 24px, 100vh - 220px); }
    .FullPageBook .RoundButton { width: 56px; height: 56px; font-size: 32px; }
    .FullPageBook .PlayBookAudioButton { width: 110px; height: 56px; border-radius: 28px; font-size: 40px; }
  }
  /* the answers stand below their question, which gives way to an open book */
  ${PHONE_UPRIGHT} {
    .Exercise.PieceOfCake { --u: min(calc(100vw / 640), calc(100vh / 1320)); }
    .PieceOfCakeLayoutContainer-Layout { grid-template: minmax(0, 5fr) minmax(0, 7fr) / 100%; }
    .PieceOfCakeLayoutContainer-Layout:has(.K2BookQuestions-book) { grid-template-rows: minmax(0, 3fr) minmax(0, 2fr); }
    .PieceOfCake .MainNav { min-width: 68px; min-height: 46px; }
    .PieceOfCake .Button { min-height: 44px; }
  }
  .BookContent .BookPages { position: static; }
  .BookPages-lastSight canvas {
    position: absolute; inset: 0; width: 100%; height: 100%; object-fit: contain; filter: drop-shadow(0 3px 6px rgb(90 60 0 / 0.35));
  }
  .BookPages-notice {
    position: absolute; inset: 0; display: grid; place-content: center; justify-items: center; gap: ${u(20)}; padding: ${u(40)};
    border-radius: ${u(6)}; color: var(--ink); background: rgb(255 253 246 / 0.6); text-align: center; text-wrap: balance;
  }
  .PieceOfCake .BookPages-notice .ExerciseButton { height: ${u(54)}; padding: 0 ${u(28)}; border-radius: ${u(27)}; background: white; font-size: ${u(24)}; }
  ${pagesStyle}`,
);
