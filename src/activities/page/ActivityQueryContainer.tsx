import type { ReactNode } from 'react';
import { Waiting } from '../../app/Waiting';
import {
  type ActivityDispatch,
  type ActivityState,
  ActivityStateContainer,
  GetGameQuery,
  type Saving,
} from '../common';
import { useSavedElsewhere } from './useSavedElsewhere';

type Props = {
  userId: string;
  studentActivityId: number;
  accent: string;
  locale: string;
  onActivityNotFound: () => void;
  children: (state: ActivityState, dispatch: ActivityDispatch, saving: Saving) => ReactNode;
};

const savedStateOf = ({ currentStudent }: GetGameQuery.GameResponse, id: number) =>
  currentStudent?.incompleteVisibleMissionsNonOptional
    .flatMap(({ activities }) => activities)
    .find((activity) => activity.id === id)?.currentAttempt.state ?? '';

export function ActivityQueryContainer({ children, ...props }: Props) {
  const { userId, studentActivityId, locale, accent, onActivityNotFound } = props;
  const { data: response, again } = GetGameQuery.use(userId, studentActivityId, locale, accent);
  const { visit, saving } = useSavedElsewhere(response && savedStateOf(response, studentActivityId), again);
  if (!response) return <Waiting />;
  return (
    <ActivityStateContainer key={visit} {...{ response, studentActivityId, onActivityNotFound }}>
      {(state, dispatch) => children(state, dispatch, saving)}
    </ActivityStateContainer>
  );
}
