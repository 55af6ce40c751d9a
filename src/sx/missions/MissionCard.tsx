import { useId, useState } from 'react';
import { LockIcon } from '../../core_styles/icons/FrameIcons';
import { LockedNotice } from '../app/LockedNotice';
import { ActivityRows } from './ActivityRows';
import type { Mission } from './missionCards';
import { pictureOfChest } from './missionPictures';
import { StrandIcon } from './StrandIcon';

/** "SightWords" are "Sight Words". */
const withBlanks = (strand: string) => strand.replace(/([a-z])([A-Z])/g, '$1 $2');

const Assigned = () => (
  <span className="MissionTeacher">
    <svg viewBox="0 0 40 40" aria-hidden="true">
      <circle cx="20" cy="12" r="9" />
      <path d="M3 38c0-11 7-15 17-15s17 4 17 15Z" />
    </svg>
    Assigned
  </span>
);

type Props = { mission: Mission; isCompleted?: boolean };

function Progress({ mission, isCompleted }: Props) {
  if (isCompleted)
    return (
      <span className="ProgressIcon full">
        <span>{mission.averageAccuracy !== null && `${mission.averageAccuracy}%`}</span>
      </span>
    );
  if (mission.isLocked)
    return (
      <span className="ProgressIcon">
        <LockIcon className="" />
        <span className="SpokenText">Locked</span>
      </span>
    );
  return mission.isStarted ? (
    <span className="ProgressIcon half">
      <span>
        In
        <br />
        Progress
      </span>
    </span>
  ) : (
    <span className="ProgressIcon">
      <span>New</span>
    </span>
  );
}

/** Opens into its activities, or into what unlocks it; those of a completed mission are for looking back only. */
export function MissionCard({ mission, isCompleted = false }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const panelId = useId();
  const { isLocked } = mission;
  return (
    <li className={isLocked ? 'TintedMissionCard' : `MissionCard ${isCompleted ? 'CompletedMission' : ''}`}>
      <h2>
        <button
          type="button"
          className="MissionItem"
          aria-haspopup={isLocked ? 'dialog' : undefined}
          aria-expanded={isLocked ? undefined : isOpen}
          aria-controls={isOpen && !isLocked ? panelId : undefined}
          onClick={() => setIsOpen(!isOpen)}
        >
          <span className="ChestPanel">
            <img src={pictureOfChest(mission.chest)} alt="" />
          </span>
          <span className="MissionDescription">
            <span className="MissionTitle">{mission.title}</span>
            <span className="MissionStrand">
              <StrandIcon strand={mission.strand} />
              <span className="MissionStrandText">{withBlanks(mission.strand)}</span>
              {mission.isAssigned && <Assigned />}
            </span>
          </span>
          <Progress mission={mission} isCompleted={isCompleted} />
        </button>
      </h2>
      {isOpen && isLocked && <LockedNotice onClose={() => setIsOpen(false)} />}
      {isOpen && !isLocked && <ActivityRows id={panelId} groups={mission.groups} isPlayable={!isCompleted} />}
    </li>
  );
}
