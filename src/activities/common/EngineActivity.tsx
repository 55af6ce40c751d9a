import { type ReactNode, useState } from 'react';
import { makeUuid, useSendXapi } from '../../app/events';
import { kindToString } from './activityKind';
import { EngineActivityView } from './EngineActivityView';
import { EngineActivityEvents, EngineResultsEvents, type ResultsExits } from './engineEvents';
import type { Playing } from './playing';
import { ResultsLayer } from './ResultsLayer';

/** Gives its child one id for the learning events of one visit. */
export function ParentUuidProvider({ children }: { children: (parentUuid: string) => ReactNode }) {
  const [parentUuid] = useState(makeUuid);
  return children(parentUuid);
}

/** What every player of an activity is given. */
export type PlayerProps = Omit<Playing, 'parentUuid'> & ResultsExits;

/** Plays an activity of the engine, then shows its results. */
export function EngineActivity({ onExit, onGoToMissions, onMaybeGotoCollections, ...player }: PlayerProps) {
  const { state } = player;
  if (!state.tarnwickActivityProps) return null;
  const exits = { onExit: onGoToMissions, onGoToMissions, onMaybeGotoCollections };
  return (
    <ParentUuidProvider>
      {(parentUuid) => (
        <EngineActivityView
          onDispatchActivityEvents={EngineActivityEvents.onDispatch(
            { ...player, parentUuid },
            { onExit, onGoToMissions },
          )}
          onDispatchResultsEvents={EngineResultsEvents.onDispatch({ ...player, parentUuid }, exits)}
          tarnwickActivityProps={state.tarnwickActivityProps}
          tarnwickResultProps={state.tarnwickResultProps}
          tarnwickView={kindToString(state.kind)}
          title={state.title}
          activityLoaded={state.activityLoaded}
          showResults={state.showResults}
          loadResults={state.loadResults}
        />
      )}
    </ParentUuidProvider>
  );
}

export const EngineActivityHost = (props: Omit<PlayerProps, 'onSendXapi'>) => (
  <EngineActivity {...props} onSendXapi={useSendXapi()} />
);

/** The results of a player that is no engine view. */
export function ResultsView({
  onExit,
  onGoToMissions,
  onMaybeGotoCollections,
  ...playing
}: Playing & ResultsExits) {
  const exits = { onExit, onGoToMissions, onMaybeGotoCollections };
  const { loadResults, showResults, tarnwickResultProps } = playing.state;
  return (
    <ResultsLayer
      name=""
      {...{ loadResults, showResults, tarnwickResultProps }}
      onDispatch={EngineResultsEvents.onDispatch(playing, exits)}
    />
  );
}
