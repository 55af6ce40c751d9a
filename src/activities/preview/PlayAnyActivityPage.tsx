import { useEffect } from 'react';
import { ErrorKind, useErrorModal } from '../../app/errors';
import { LearningEventsContext } from '../../app/events';
import { Waiting } from '../../app/Waiting';
import { ActivityStateContainer, type ResultsExits } from '../common';
import { ActivityKindSwitch } from '../page';
import { type ContentAddress, isKnown, useContent } from './getContentQuery';
import { PREVIEWED, previewOf } from './previewOf';

type Props = ResultsExits & ContentAddress & { title?: string };

/** Whatever its player tells stays on the page. */
const toNobody = LearningEventsContext.api;

function Preview({ title = '', onExit, onGoToMissions, onMaybeGotoCollections, ...address }: Props) {
  const { onSetError } = useErrorModal();
  const content = useContent(address);
  if (!content) return <Waiting />;
  return (
    <LearningEventsContext.Provider value={toNobody}>
      <ActivityStateContainer
        response={previewOf(content, title)}
        studentActivityId={PREVIEWED}
        onActivityNotFound={onGoToMissions}
      >
        {(state, dispatch) => (
          <ActivityKindSwitch
            userId=""
            studentActivityId={PREVIEWED}
            {...{ state, dispatch, onSetError, onExit, onGoToMissions, onMaybeGotoCollections }}
          />
        )}
      </ActivityStateContainer>
    </LearningEventsContext.Provider>
  );
}

function UnknownKind() {
  const { onSetError } = useErrorModal();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one address, one report
  useEffect(() => onSetError(ErrorKind.PlayAnyActivityError), []);
  return null;
}

/** Plays any content outside of missions, as teachers try an activity out: nothing of it is kept. */
export default function PlayAnyActivity(props: Props) {
  return isKnown(props) ? <Preview {...props} /> : <UnknownKind />;
}
