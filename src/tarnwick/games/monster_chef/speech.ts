import { COMES, DOES_NOT_COME, IN, PROMPTS } from './assets';

type Questions = Components['mcQuestionData'];

const word = (questions: Questions) => questions.getCurrentWordAudioKey();
const expected = (questions: Questions) => questions.getCurrentPhoneme().audio.source;

function placeOf(questions: Questions) {
  if (questions.getPhonemeIndex() === 0) return 'first';
  return questions.isThereAnotherPhonemeForThisWord() ? 'middle' : 'last';
}

/** "sh" "does not come at the start of" "cake"; "sh" "does not come after" "c" "in" "cake". */
function aboutPlace(questions: Questions, clip: string, texts: typeof COMES) {
  const place = placeOf(questions);
  const before = questions.getPhonemes()[questions.getPhonemeIndex() - 1]?.audio.source;
  const where = place === 'middle' && before ? [before, IN] : [];
  return [clip, texts[place], ...where, word(questions)];
}

/** What is said, by the order that asks for it. */
export const PLAYLISTS = {
  hearWord: (questions: Questions) => [word(questions)],
  hearCan: (questions: Questions) => [questions.state.canClip],
  hearExpectedPhoneme: (questions: Questions) => [expected(questions)],
  hearBakedPhoneme: (questions: Questions) => [
    questions.getPhonemes()[questions.state.bakedPhoneme]?.audio.source ?? '',
  ],
  hearDetailedPrompt: (questions: Questions) => [PROMPTS[placeOf(questions)], word(questions)],
  hearWrongFeedback: (questions: Questions) => aboutPlace(questions, questions.state.canClip, DOES_NOT_COME),
  hearExpectedAnswerFeedback: (questions: Questions) => aboutPlace(questions, expected(questions), COMES),
};
