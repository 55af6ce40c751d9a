import { makeVocal, makeWordGameType } from '../../activities/common';
import type { DiagnosticEvent, ExtraVocals } from './diagnosticDocuments';

type Spoken = { audio: { source: string | null } | null } | null;
const isSpoken = <Word extends Spoken>(word: Word): word is NonNullable<Word> => Boolean(word?.audio?.source);

export const makeExtraVocals = (vocals: ExtraVocals) => (vocals ?? []).filter(isSpoken).map(makeVocal);

/** Words that nobody can hear can't be asked; one whose sentence has a silent word is heard alone. */
function wordsOf(event: DiagnosticEvent) {
  if (event.__typename !== 'DiagnosticBatchOfQuestions') return [];
  if (event.questions.__typename !== 'WordGameData') return [];
  return (event.questions.wordGameContent?.words ?? []).filter(isSpoken).map((word) => ({
    ...word,
    exampleSentence: word.exampleSentence?.words?.every(isSpoken) ? word.exampleSentence : null,
  }));
}

/** What the view is given for one event of the test: more words, or the end. */
export const makeProps = (event: DiagnosticEvent, extraVocals: ReturnType<typeof makeExtraVocals>) => ({
  questionIndex: 0,
  numCorrect: 0,
  activityMetadata: { splashInstrStr: '', pauseInstrStr: '', title: 'Placement Test' },
  extraVocals,
  wordGameContent: makeWordGameType({
    __typename: 'WordGameData',
    kind: 'sd',
    extraVocals: null,
    wordGameContent: { words: wordsOf(event) },
  }),
  ...(event.__typename === 'DiagnoticTerminationEvent' && { status: 'finished' }),
});
