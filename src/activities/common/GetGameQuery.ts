import { ErrorKind } from '../../app/errors';
import { LearningEventsContext } from '../../app/events';
import { useAnswer } from '../../app/graphql';
import { gameContentQuery } from './gameAnswer';
import { accentStringToQueryParam, localeStringToQueryParam } from './localeQueryParams';
import { withUnsentWork } from './newerWork';

function useGame(userId: string, studentActivityId: number, locale: string, accent: string) {
  const variables = {
    userId,
    studentActivityId,
    locale: localeStringToQueryParam(locale),
    accent: accentStringToQueryParam(accent),
  };
  const { unsent } = LearningEventsContext.use();
  return useAnswer(gameContentQuery, variables, {
    errorKind: ErrorKind.ActivityError,
    read: (answer) => withUnsentWork(answer, unsent()),
  });
}

export { useGame as use };
