import type { MouseEvent } from 'react';
import { useEarlyActivities } from '../../activities/lazyActivity';
import { StudentCallbacks } from '../../app/session';
import type { Activity, Mission } from './missionCards';
import { pictureOfKind } from './missionPictures';

const WHITE = 'white';
const GREEN = '#5BFF40';

const isHalfway = ({ isStarted, isDone }: Activity) => isStarted && !isDone;

/** A play button whose ring tells how far: white, half green for what is begun, green for what is done. */
function PlayRing({ activity }: { activity: Activity }) {
  return (
    <svg viewBox="0 0 584 587" aria-hidden="true">
      <circle cx="292" cy="293" r="292" fill={activity.isDone ? GREEN : WHITE} />
      {isHalfway(activity) && <path fill={GREEN} d="M292 1a292 292 0 0 1 0 584Z" />}
      <path fill={WHITE} d="M182 155H434V434H182Z" />
      <path
        fill="var(--disc)"
        fillRule="evenodd"
        d="M292 43a250 250 0 1 1 0 500a250 250 0 0 1 0-500ZM228 190V396Q230 424 256 412L416 314Q434 300 416 282L256 176Q230 164 228 190Z"
      />
    </svg>
  );
}

/** Only the round button plays: who presses the game's name or picture sees where to press. */
function pointAtButton({ currentTarget: row, target }: MouseEvent<HTMLElement>) {
  const button = row.querySelector('.ActivityItemPlay');
  if (button?.contains(target as Node)) return;
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  button?.animate(
    { scale: isStill ? [1] : [1, 1.25, 1], filter: ['none', 'brightness(1.25)', 'none'] },
    { duration: 450, iterations: 2 },
  );
}

/** The best score. Where there are no marks, the ring alone tells that it is done, and readers aloud say so. */
function Status({ activity: { isDone, bestScore } }: { activity: Activity }) {
  if (bestScore !== undefined) return `${bestScore}%`;
  return isDone && <span className="SpokenText">Done</span>;
}

type Props = { id: string; groups: Mission['groups']; isPlayable: boolean };

/** What a mission holds, from learning to the test. */
export function ActivityRows({ id, groups, isPlayable }: Props) {
  const { onClickActivity } = StudentCallbacks.Missions.use();
  useEarlyActivities(
    isPlayable ? groups.flatMap(({ activities }) => activities.map(({ kind }) => kind)) : [],
  );
  return (
    <div className="ActivityPanel" id={id}>
      {groups.map(({ mode, activities }) => (
        <section key={mode} className={`ActivityGroupPanel ${mode}`}>
          <h3 className="ActivityGroupText">{mode}</h3>
          <ul className="ActivityGroupList">
            {activities.map((activity) => (
              // biome-ignore lint/a11y/useKeyWithClickEvents: by keyboard nobody gets beside the button
              <li key={activity.id} className="ActivityItem" onClick={isPlayable ? pointAtButton : undefined}>
                <img src={pictureOfKind(activity.kind)} alt="" />
                <h4 className="ActivityItemText">{activity.title}</h4>
                <p className="ActivityItemStatus">
                  <Status activity={activity} />
                </p>
                {isPlayable && (
                  <button
                    type="button"
                    className="ActivityItemPlay"
                    aria-label={`Play ${activity.title}${isHalfway(activity) ? ', started' : ''}`}
                    onClick={() => onClickActivity(activity.id)}
                  >
                    <PlayRing activity={activity} />
                  </button>
                )}
              </li>
            ))}
          </ul>
        </section>
      ))}
    </div>
  );
}
