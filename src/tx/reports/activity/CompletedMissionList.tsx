import { useId, useState } from 'react';
import { onePress } from '../../../app/presses';
import { css, cx } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import { fromUtcIso } from '../../report_model';
import { PassrateLegend, passrateToCssColor, scoreToPassrate } from '../../results';
import { colours, paper, smallText } from '../../theme';
import { AssignmentIcons, FaIcon, StrandChip } from '../../widgets';
import { ActivityRows, score } from './ActivityRows';
import type { CompletedMission } from './completedMissions';

const list = css({
  display: 'grid',
  gap: 8,
  margin: 0,
  padding: 0,
  listStyle: 'none',
  color: colours.blackFont,
});
const BAND_WIDTH = 12;
const panel = css({ borderRightWidth: BAND_WIDTH });
const summary = css({
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  minHeight: 48,
  padding: '4px 12px 4px 8px',
  '&:hover': { background: '#f5fbfd', borderRadius: '0.8rem' },
  // above the button that covers the line
  '& a': { position: 'relative' },
});
/** The whole line opens and closes the mission. */
const toggle = css({
  width: 36,
  height: 36,
  padding: 0,
  border: 0,
  background: 'none',
  color: colours.blueFont,
  cursor: 'pointer',
  '&::after': { position: 'absolute', inset: 0, content: '""' },
  '& svg': { transition: 'rotate 0.15s' },
  '&[aria-expanded=true] svg': { rotate: '90deg' },
});
const average = css({ marginLeft: 'auto', fontWeight: 700 });

type PanelProps = {
  mission: CompletedMission;
  isOpen: boolean;
  onToggle: () => void;
  hrefMissionLink: HrefMissionLink;
};

function MissionPanel({ mission: completed, isOpen, onToggle, hrefMissionLink }: PanelProps) {
  const { title, dateComplete, averageAccuracy, activities, mission } = completed;
  const detailsId = useId();
  const band = averageAccuracy === null ? undefined : passrateToCssColor(scoreToPassrate(averageAccuracy));
  return (
    <li className={cx(paper, panel)} style={{ borderRightColor: band }}>
      <div className={summary}>
        <button
          type="button"
          className={toggle}
          aria-expanded={isOpen}
          aria-controls={isOpen ? detailsId : undefined}
          aria-label={`Activities of ${title}`}
          onClick={onePress(onToggle)}
        >
          <FaIcon iconName="chevron-right" />
        </button>
        {hrefMissionLink({ missionRefId: mission.refId, customInfo: mission.customInfo }, title)}
        <StrandChip>{mission.strand}</StrandChip>
        {completed.teacherAssignmentId !== null && (
          <AssignmentIcons.TeacherAssigned label="Teacher Assigned" />
        )}
        <span className={smallText}>{fromUtcIso(dateComplete).toRelative({ locale: 'en' })}</span>
        {averageAccuracy !== null && (
          <span className={cx(score, average)}>
            <PassrateLegend score={averageAccuracy} label={`${averageAccuracy}%`} />
          </span>
        )}
      </div>
      {isOpen && (
        <div id={detailsId}>
          {activities ? <ActivityRows activities={activities} /> : <p>No Activities</p>}
        </div>
      )}
    </li>
  );
}

type Props = { missions: CompletedMission[]; hrefMissionLink: HrefMissionLink };

/** Completed missions, of which one is open at a time. */
export function CompletedMissionList({ missions, hrefMissionLink }: Props) {
  const [expanded, setExpanded] = useState<number>();
  return (
    <ul className={list}>
      {missions.map((mission) => (
        <MissionPanel
          key={mission.id}
          mission={mission}
          isOpen={mission.id === expanded}
          onToggle={() => setExpanded(mission.id === expanded ? undefined : mission.id)}
          hrefMissionLink={hrefMissionLink}
        />
      ))}
    </ul>
  );
}
