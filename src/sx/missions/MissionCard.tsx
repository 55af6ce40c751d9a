import { useEffect, useId, useRef, useState } from 'react';
import { onePress } from '../../app/presses';
import { LockIcon } from '../../core_styles/icons/FrameIcons';
import { LOCKED_MISSION_POPUP_BODY } from '../../tarnwick/journey/mission_select/texts';
import { LockedNotice } from '../app/LockedNotice';
import { useOpenedMission } from '../journey';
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
  const { isLocked } = mission;
  const { isLastOpened, noteOpened } = useOpenedMission(mission.id);
  const [isOpen, setIsOpen] = useState(isLastOpened && !isLocked && !isCompleted);
  const panelId = useId();
  const card = useRef<HTMLLIElement>(null);
  /** Its activities are in sight at once, also for who comes back from one of them. */
  useEffect(() => {
    if (isOpen && !isLocked) card.current?.scrollIntoView({ block: 'nearest' });
  }, [isOpen, isLocked]);
  function toggle() {
    setIsOpen(!isOpen);
    if (!isLocked && !isCompleted) noteOpened(!isOpen);
  }
  return (
    <li
      ref={card}
      className={isLocked ? 'TintedMissionCard' : `MissionCard ${isCompleted ? 'CompletedMission' : ''}`}
    >
      <h2>
        <button
          type="button"
          className="MissionItem"
          aria-haspopup={isLocked ? 'dialog' : undefined}
          aria-expanded={isLocked ? undefined : isOpen}
          aria-controls={isOpen && !isLocked ? panelId : undefined}
          onClick={onePress(toggle)}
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
      {isOpen && isLocked && (
        <LockedNotice message={LOCKED_MISSION_POPUP_BODY} onClose={() => setIsOpen(false)} />
      )}
      {isOpen && !isLocked && <ActivityRows id={panelId} groups={mission.groups} isPlayable={!isCompleted} />}
    </li>
  );
}
