import { useEffect, useRef } from 'react';
import { ErrorKind } from '../../app/errors';
import { LearningEventsContext } from '../../app/events';
import { useAnswer } from '../../app/graphql';
import { type GameResponse, gameContentQuery } from './gameAnswer';
import { accentStringToQueryParam, localeStringToQueryParam } from './localeQueryParams';
import { isOverByNow, withUnsentWork } from './newerWork';

const ASK_AGAIN_MS = 1000;

function useGame(userId: string, studentActivityId: number, locale: string, accent: string) {
  const variables = {
    userId,
    studentActivityId,
    locale: localeStringToQueryParam(locale),
    accent: accentStringToQueryParam(accent),
  };
  const { unsent } = LearningEventsContext.use();
  const { data, isLoading, again } = useAnswer(gameContentQuery, variables, {
    errorKind: ErrorKind.ActivityError,
    read(answer) {
      const events = unsent();
      return isOverByNow(answer, studentActivityId, events) ? 'old' : withUnsentWork(answer, events);
    },
  });
  const isOld = data === 'old';
  useEffect(() => {
    if (!isOld || isLoading) return;
    const timer = setTimeout(again, ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isOld, isLoading, again]);

  const newest = useRef<GameResponse>(undefined);
  if (data !== 'old') newest.current = data;
  return { data: newest.current, again };
}

export { useGame as use };
