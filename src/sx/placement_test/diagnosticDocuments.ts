import { type DataOf, g } from '../../app/graphql';
import type { Accent, Locale } from '../../app/locale';

declare global {
  interface GraphqlInputs {
    Locale: Locale;
    Accent: Accent;
    GetVocalsInput: { kind: 'sd'; locale?: Locale; accent?: Accent };
    DiagnosticWordAnswer: { name: string; id: string; response: string | null };
  }
}

const spoken = {
  id: g.string,
  name: g.maybe(g.string),
  audio: g.maybe(g.object('ContentAudio', { source: g.maybe(g.string) })),
};
const spokenWords = g.maybe(g.list(g.maybe(g.object('ContentWord', spoken))));

export const getVocals = g.query(
  'getVocals',
  { params: 'GetVocalsInput!' },
  { getExtraVocalsForGameKind: g.field('params: $params', spokenWords) },
);
export type ExtraVocals = DataOf<typeof getVocals>['getExtraVocalsForGameKind'];

const exampleSentence = g.object('ContentExampleSentence', {
  id: g.string,
  text: g.maybe(g.string),
  words: spokenWords,
});
const word = g.object('ContentWord', { ...spoken, exampleSentence: g.maybe(exampleSentence) });

export const diagnosticEvents = g.subscription(
  'diagnosticEvents',
  { userId: 'String!', studentDiagnosticId: 'String!', locale: 'Locale', accent: 'Accent' },
  {
    diagnosticEvents: g.field(
      'userId: $userId, studentDiagnosticId: $studentDiagnosticId, locale: $locale, accent: $accent',
      g.union('DiagnosticEvent', {
        DiagnosticBatchOfQuestions: {
          userId: g.string,
          questions: g.union('GameContent', {
            WordGameData: {
              wordGameContent: g.maybe(
                g.object('WordGameContent', { words: g.maybe(g.list(g.maybe(word))) }),
              ),
            },
            // The test is made of words: anything else holds none.
            ComprehensionPlaceholderData: {},
            VideoData: {},
            TupperwareData: {},
            WhackAMunkData: {},
            SoundTrainData: {},
            MonsterChefData: {},
            UnkownGameType: {},
          }),
        },
        DiagnoticTerminationEvent: { status: g.string },
      }),
    ),
  },
);
export type DiagnosticEvent = DataOf<typeof diagnosticEvents>['diagnosticEvents'];

export const startDiagnostic = g.mutation(
  'startDiagnostic',
  { studentDiagnosticId: 'String!' },
  { startDiagnostic: g.field('studentDiagnosticId: $studentDiagnosticId', g.boolean) },
);

export const diagnosticResponse = g.mutation(
  'diagnosticResponse',
  { studentDiagnosticId: 'String!', words: '[DiagnosticWordAnswer!]!' },
  {
    diagnosticResponse: g.field('studentDiagnosticId: $studentDiagnosticId, words: $words', g.boolean),
  },
);
