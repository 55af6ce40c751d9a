/** Answers that are cards. The layout names their colours, and its design pixel `--u`. */
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';

const u = (pixels: number) => `calc(${pixels} * var(--u))`;
const softShadow = `0 ${u(2)} ${u(8)} rgb(90 60 0 / 0.3)`;

export const answerBoxStyle = `
  .K2AnswerWrap-Answer {
    position: relative; display: grid; height: 100%; border: ${u(7)} solid white; border-radius: ${u(20)}; background: white;
    box-shadow: ${softShadow}; text-align: center; text-wrap: balance;
  }
  .K2AnswerWrap-Box { display: grid; align-items: center; min-width: 0; padding: ${u(10)}; }
  .K2AnswerWrap-Answer.AnswerBox { font-size: ${u(40)}; }
  .K2AnswerWrap-Answer.AnswerBoxMed { font-size: ${u(30)}; }
  .K2AnswerWrap-Answer.AnswerBoxSlim { font-size: ${u(24)}; }
  @media (hover: hover) { .unselected:hover .K2AnswerWrap-Answer { border-color: #cdeafa; } }
  .selected .K2AnswerWrap-Answer { border-color: var(--primary); }
  label:has(input:focus-visible) .K2AnswerWrap-Answer { outline: 3px solid var(--ink); outline-offset: 2px; }
  .ImageSoundQuestion { display: grid; align-content: end; justify-items: center; gap: ${u(8)}; height: 100%; }
  .ImageSoundQuestion:not(:has(img)) { align-content: center; }
  .ImageSoundQuestion.hasSound { padding-top: ${u(14)}; }
  .AnswerImage { max-width: 100%; height: ${u(170)}; object-fit: contain; border-radius: ${u(10)}; }
  .AnswerText:empty { display: none; }
  .ImageSoundQuestion .AudioQueryComponentButtonContainer {
    position: absolute; z-index: 1; top: ${u(-32)}; left: calc(50% - ${u(46)}); width: ${u(92)}; height: ${u(40)};
    border-radius: ${u(20)}; background: var(--primary); font-size: ${u(30)}; box-shadow: ${softShadow};
  }
  .ImageSoundQuestion .AudioQueryComponentButtonContainer::before { /* room for a finger */
    content: ''; position: absolute; inset: min(0px, calc((100% - 44px) / 2)) 0;
  }
  ${PHONE_SIDEWAYS} {
    .ImageSoundQuestion .AudioQueryComponentButtonContainer {
      top: -17px; left: calc(50% - 32px); width: 64px; height: 30px; border-radius: 15px; font-size: 22px;
    }
    .ImageSoundQuestion:not(:has(img)) .AudioQueryComponentButtonContainer::before { inset: -14px 0 0; } /* leaves the words free */
    .ImageSoundQuestion.hasSound:not(:has(img)) { padding-top: 8px; }
  }
  .PieceOfCake .ImageSoundQuestion .ExerciseButton-spinner { width: ${u(24)}; height: ${u(24)}; border-width: ${u(4)}; }

  .CorrectAnswer, .WrongAnswer {
    position: absolute; z-index: 1; right: ${u(-25)}; top: calc(50% - ${u(20)}); display: none; place-items: center;
    width: ${u(40)}; height: ${u(40)}; border: ${u(3)} solid white; border-radius: 50%; color: white; font-size: ${u(25)};
    box-shadow: ${softShadow};
  }
  .CorrectAnswer { background: var(--mark); }
  .WrongAnswer { background: var(--wrong); }
  :is(.selected.correct, .selected.shown, .unselected.wrong) .CorrectAnswer, .selected.wrong .WrongAnswer { display: grid; }
`;
