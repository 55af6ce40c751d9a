import type { ReactNode } from 'react';
import { TarnwickLauncher } from '../../app/engineView';
import { css } from '../../core_styles/style';
import { DocumentTitle } from '../../sx/navigation';
import type { HostCallbacks } from '../../tarnwick/core/context';
import type { ActivityState } from './activityReducer';

const layer = css({ position: 'absolute', left: 0, width: '100%', height: '100%' });
const OUT_OF_SIGHT = '-10000px';

type ResultsLayerProps = Pick<ActivityState, 'loadResults' | 'showResults'> & { children: ReactNode };

/** The results view loads out of sight, and comes into view when it is ready. */
export const ResultsLayer = ({ loadResults, showResults, children }: ResultsLayerProps) =>
  loadResults && (
    <div className={layer} style={{ top: showResults ? '0px' : OUT_OF_SIGHT, background: '#000000' }}>
      {children}
    </div>
  );

type Props = {
  onDispatchActivityEvents: HostCallbacks;
  onDispatchResultsEvents: HostCallbacks;
  tarnwickActivityProps: unknown;
  tarnwickResultProps?: unknown;
  /** The code of the game's view. */
  tarnwickView: string;
} & Pick<ActivityState, 'title' | 'activityLoaded' | 'showResults' | 'loadResults'>;

/** A game, and over it the results once it has ended. */
export const EngineActivityView = (props: Props) => (
  <DocumentTitle title={props.title}>
    <div className={layer} style={{ top: 0, background: props.activityLoaded ? '#090E12' : '#FFFFFF' }}>
      {!props.showResults && (
        <TarnwickLauncher
          view={props.tarnwickView}
          name={props.tarnwickView}
          width="1280"
          height="768"
          props={props.tarnwickActivityProps}
          onDispatch={props.onDispatchActivityEvents}
        />
      )}
    </div>
    <ResultsLayer loadResults={props.loadResults} showResults={props.showResults}>
      {props.tarnwickResultProps !== undefined && (
        <TarnwickLauncher
          view="results"
          name="results"
          width="1280"
          height="768"
          props={props.tarnwickResultProps}
          onDispatch={props.onDispatchResultsEvents}
        />
      )}
    </ResultsLayer>
  </DocumentTitle>
);
