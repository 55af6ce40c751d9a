import { type MouseEvent, useState } from 'react';
import { missions } from '#art';
import { Spinner } from '../../core_styles/Spinner';
import type { Look } from './looks';
import { MissionCard } from './MissionCard';
import { type MissionsState, useCompletedMissions, useMissions } from './useMissions';

const messages = {
  looking: 'Looking for some new missions for you!',
  notFound: "We couldn't find any missions for you. Please try again later!",
};

/** What readers aloud say when it changes; missions that come by themselves can be seen by everybody else. */
function News(state: MissionsState) {
  const added = state.status === 'loaded' ? state.added.map(({ title }) => title) : [];
  return (
    <div className="MissionNews" role="status">
      {(state.status === 'looking' || state.status === 'notFound') && (
        <div className="MessagePanel">
          {state.status === 'looking' ? <Spinner /> : <img src={missions.images['radaro.png']} alt="" />}
          <p>{messages[state.status]}</p>
        </div>
      )}
      {added.length > 0 && <p className="SpokenText">New missions: {added.join(', ')}</p>}
    </div>
  );
}

function CompletedMissions() {
  const completed = useCompletedMissions();
  if (!completed) return <Spinner />;
  return (
    <ul className="MissionPanel">
      {completed.map((mission) => (
        <MissionCard key={mission.id} mission={mission} isCompleted />
      ))}
    </ul>
  );
}

/** The page reaches down to the window's edge even when its foot goes, so that nothing moves under the pointer. */
function holdStill({ currentTarget: page }: MouseEvent<HTMLElement>) {
  page.style.minHeight = `${window.innerHeight - page.getBoundingClientRect().top}px`;
}

/** The missions of older students: the open ones, and on request those of the past. */
export function Missions({ look }: { look: Look }) {
  look.useGlobal();
  const state = useMissions();
  const [showsCompleted, setShowsCompleted] = useState(false);
  return (
    <main className="MissionPage" id="missionPage" onClickCapture={holdStill}>
      <h1 className="SpokenText">Missions</h1>
      <News {...state} />
      {state.status === 'loading' && <Spinner />}
      {state.status === 'loaded' && (
        <ul className="MissionPanel" id="missionPanel">
          {state.missions.map((mission) => (
            <MissionCard key={mission.id} mission={mission} />
          ))}
        </ul>
      )}
      <button type="button" className="TextButton" onClick={() => setShowsCompleted(!showsCompleted)}>
        {showsCompleted ? 'Hide completed missions' : 'Show completed missions'}
      </button>
      {showsCompleted && <CompletedMissions />}
    </main>
  );
}
