import { useEffect } from 'react';
import { useErrorModal } from '../../app/errors';
import type { ResultsExits } from '../common';
import { ActivityKindSwitch } from './ActivityKindSwitch';
import { ActivityQueryContainer } from './ActivityQueryContainer';

type Props = ResultsExits & {
  userId: string;
  studentActivityId: string;
  locale: string;
  accent: string;
  onActivityNotFound: () => void;
};

function LeaveAtOnce({ onActivityNotFound }: Pick<Props, 'onActivityNotFound'>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leaves once
  useEffect(onActivityNotFound, []);
  return null;
}

const MAX_ID = 2 ** 31 - 1;
const toId = (text: string) => (/^\d+$/.test(text) && Number(text) <= MAX_ID ? Number(text) : undefined);

/** Plays one activity of a student's missions, from its address to its results. */
export default function Activity({ studentActivityId, onActivityNotFound, ...props }: Props) {
  const { onSetError } = useErrorModal();
  const id = toId(studentActivityId);
  if (id === undefined) return <LeaveAtOnce onActivityNotFound={onActivityNotFound} />;
  const { userId, locale, accent, onExit, onGoToMissions, onMaybeGotoCollections } = props;
  return (
    <ActivityQueryContainer
      key={id} // another activity is another visit
      studentActivityId={id}
      {...{ userId, locale, accent, onActivityNotFound }}
    >
      {(state, dispatch, saving) => (
        <ActivityKindSwitch
          studentActivityId={id}
          {...{ userId, state, dispatch, saving, onSetError, onExit, onGoToMissions, onMaybeGotoCollections }}
        />
      )}
    </ActivityQueryContainer>
  );
}
