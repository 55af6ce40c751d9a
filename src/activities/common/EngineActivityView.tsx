import { TarnwickLauncher } from '../../app/engineView';
import { DocumentTitle } from '../../app/page_frame';
import type { HostCallbacks } from '../../tarnwick/core/context';
import type { ActivityState } from './activityReducer';
import { ResultsCode } from './ResultsCode';
import { layer, ResultsLayer } from './ResultsLayer';

type Props = {
  onDispatchActivityEvents: HostCallbacks;
  onDispatchResultsEvents: HostCallbacks;
  tarnwickActivityProps: unknown;
  tarnwickResultProps?: unknown;
  /** The code of the game's view. */
  tarnwickView: string;
} & Pick<ActivityState, 'title' | 'activityLoaded' | 'showResults' | 'loadResults'>;

/** A game, and over it the results once it has ended. */
export function EngineActivityView(props: Props) {
  return (
    <DocumentTitle title={props.title}>
      <ResultsCode>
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
        <ResultsLayer
          name="results"
          loadResults={props.loadResults}
          showResults={props.showResults}
          tarnwickResultProps={props.tarnwickResultProps}
          onDispatch={props.onDispatchResultsEvents}
        />
      </ResultsCode>
    </DocumentTitle>
  );
}
