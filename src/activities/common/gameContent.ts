/** What an activity is played with: one record for each kind of content. */
import { g } from '../../app/graphql';

const audio = g.object('ContentAudio', { source: g.maybe(g.string) });
const word = { id: g.string, name: g.maybe(g.string), audio: g.maybe(audio) };
const words = g.maybe(g.list(g.maybe(g.object('ContentWord', word))));
const exampleSentence = g.object('ContentExampleSentence', { id: g.string, text: g.maybe(g.string), words });
const wordsWithSentences = g.maybe(
  g.list(g.maybe(g.object('ContentWord', { ...word, exampleSentence: g.maybe(exampleSentence) }))),
);

const sound = g.object('ContentPhonemeAudioSource', { source: g.string });
const whackQuestion = g.object('ContentWAMQuestion', {
  name: g.string,
  audio: sound,
  phonemes: g.list(
    g.object('ContentWAMResponse', { name: g.string, isCorrect: g.boolean, isFlipped: g.boolean }),
  ),
});
const trainQuestion = g.object('ContentSTQuestion', {
  phoneme: g.object('ContentSTPhoneme', { location: g.string, name: g.string, audio: sound }),
  words: g.list(
    g.object('ContentSTWord', {
      name: g.string,
      isCorrect: g.boolean,
      image: g.object('ContentPhonemeWordImageSource', { source: g.string }),
      audio: g.object('ContentPhonemeWordAudioSource', { source: g.string, phonemeSource: g.string }),
    }),
  ),
});
const phonemes = g.list(g.object('ContentMCPhoneme', { name: g.string, audio }));

export const tupperwareLayouts = ['PieceOfCake', 'Skilful', 'Vanilla'] as const;
export type TupperwareLayout = (typeof tupperwareLayouts)[number];

export const gameContent = g.union('GameContent', {
  WordGameData: {
    kind: g.maybe(g.string),
    extraVocals: words,
    wordGameContent: g.maybe(g.object('WordGameContent', { words: wordsWithSentences })),
  },
  ComprehensionPlaceholderData: { id: g.string },
  VideoData: {
    kind: g.maybe(g.string),
    video: g.maybe(
      g.object('ContentVideo', {
        id: g.string,
        description: g.maybe(g.string),
        sources: g.list(g.object('ContentVideoSource', { source: g.string })),
      }),
    ),
  },
  TupperwareData: {
    id: g.string,
    content: g.string,
    layout: g.oneOf('TupperwareLayout', tupperwareLayouts),
  },
  WhackAMunkData: { id: g.string, extraVocals: words, questions: g.list(whackQuestion) },
  SoundTrainData: {
    id: g.string,
    extraVocals: words,
    stations: g.list(g.object('ContentSTStation', { questions: g.list(trainQuestion) })),
  },
  MonsterChefData: {
    extraVocals: words,
    words: g.list(
      g.object('ContentMCWord', {
        id: g.string,
        name: g.string,
        audio,
        phonemes,
        distractorPhonemes: phonemes,
      }),
    ),
  },
  UnkownGameType: { error: g.maybe(g.string) },
});

export type GameContent = ReturnType<typeof gameContent.read>;
/** One member of the union: `ContentOf<'WordGameData'>`. */
export type ContentOf<Name extends GameContent['__typename']> = Extract<GameContent, { __typename: Name }>;
