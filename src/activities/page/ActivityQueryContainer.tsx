import type { ReactNode } from 'react';
import { Waiting } from '../../app/Waiting';
import { type ActivityDispatch, type ActivityState, ActivityStateContainer, GetGameQuery } from '../common';

type Props = {
  userId: string;
  studentActivityId: number;
  accent: string;
  locale: string;
  onActivityNotFound: () => void;
  children: (
    response: GetGameQuery.GameResponse,
    state: ActivityState,
    dispatch: ActivityDispatch,
  ) => ReactNode;
};

export function ActivityQueryContainer({ children, ...props }: Props) {
  const { userId, studentActivityId, locale, accent, onActivityNotFound } = props;
  const response = GetGameQuery.use(userId, studentActivityId, locale, accent);
  if (!response) return <Waiting />;
  return (
    <ActivityStateContainer {...{ response, studentActivityId, onActivityNotFound }}>
      {(state, dispatch) => children(response, state, dispatch)}
    </ActivityStateContainer>
  );
}
