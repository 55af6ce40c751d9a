import { useEffect, useMemo, useState } from 'react';
import { EngineActivityView, makeActivityMetadata } from '../../activities/common';
import { makeOptionalAvatar } from '../../app/avatar';
import { EngineFailure, ErrorKind, useErrorModal } from '../../app/errors';
import { type DataOf, useAnswer } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { UserContext, type UserRecord } from '../../app/session';
import { Waiting } from '../../app/Waiting';
import { myWordsGameQuery } from './documents';
import { type GameEvent, gameEvents, initialGame } from './gameState';
import { type GameType, gameTypes } from './gameTypes';

type Answer = DataOf<typeof myWordsGameQuery>;
type WordList = NonNullable<Answer['findCustomWordList']>;

/** The record that every word game is played with. */
const toGameProps = (
  { userId, name }: UserRecord,
  { extraVocals }: GameType,
  list: WordList,
  student: Answer['currentStudent'],
) => ({
  currentStudent: { id: userId, name, avatar: makeOptionalAvatar(student?.avatar ?? null) },
  questionIndex: 0,
  numCorrect: 0,
  activityMetadata: makeActivityMetadata(list.name),
  extraVocals,
  wordGameContent: {
    words: list.words.map(({ gameWord }) => ({ ...gameWord, phonemes: [], distractorPhonemes: [] })),
    stations: [],
    questions: [],
  },
});

type GameProps = { game: GameType; list: WordList; student: Answer['currentStudent']; onBack: () => void };

/** A game with the words of a list, and its results. It sends nothing: nobody is marked here. */
function Game({ game, list, student, onBack }: GameProps) {
  const user = UserContext.use();
  const { onSetError } = useErrorModal();
  const [state, setState] = useState(initialGame);
  const props = useMemo(() => toGameProps(user, game, list, student), [user, game, list, student]);
  const resultProps = useMemo(
    () => ({
      currentStudent: props.currentStudent,
      results: {
        percentCorrect: state.percentCorrect,
        chest: '',
        needsToRefreshDivOffsets: state.showResults,
        needsToShowMissionComplete: false,
      },
    }),
    [props, state.percentCorrect, state.showResults],
  );
  const events = Object.fromEntries(
    (Object.keys(gameEvents) as GameEvent[]).map((name) => [
      name,
      (payload: unknown) => setState((before) => gameEvents[name](before, payload as { question: number })),
    ]),
  );
  const exits = {
    onExit: onBack,
    onFailed: (failure: EngineFailure.EngineFailureReport) =>
      onSetError(EngineFailure.makeError(ErrorKind.ActivityError, failure)),
  };
  return (
    <EngineActivityView
      onDispatchActivityEvents={{ ...events, ...exits }}
      onDispatchResultsEvents={{
        ...events,
        ...exits,
        onRetryActivity: onBack,
        onGoToMissions: onBack,
        onGoToCollections: () => {},
      }}
      tarnwickActivityProps={props}
      tarnwickResultProps={resultProps}
      tarnwickView={game.id}
      title={list.name}
      activityLoaded={state.activityLoaded}
      showResults={state.showResults}
      loadResults={state.loadResults}
    />
  );
}

type Props = { gameId: string; onBack: () => void; customWordListId: string };

/** Plays one of the games on a student's word list. */
export default function MyWordsActivityPage({ gameId, customWordListId, onBack }: Props) {
  const { userId } = UserContext.use();
  const { locale, accent } = LocaleContext.use();
  const { onSetError } = useErrorModal();
  const game = gameTypes.find(({ id }) => id === gameId);
  const variables = { userId, id: customWordListId, locale, accent, isSentenceWhole: game?.isSentenceWhole };
  const { data, error } = useAnswer(myWordsGameQuery, variables, { isWhole: true });
  const list = data?.findCustomWordList;

  const isWithoutList = error !== undefined || list === null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one failure, one report
  useEffect(() => {
    if (!game) onSetError(ErrorKind.GameTypeLookupFailed);
    else if (isWithoutList) onSetError(ErrorKind.ActivityError);
  }, [game, isWithoutList]);

  if (!game || isWithoutList) return null;
  if (!data || !list) return <Waiting />;
  return <Game game={game} list={list} student={data.currentStudent} onBack={onBack} />;
}
