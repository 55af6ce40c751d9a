import type { ReactNode } from 'react';
import { Link } from '../../app/router';
import { css } from '../../core_styles/style';
import { FilterContext, type TeacherActivity, type TeacherMission, yearEnumToString } from '../report_model';
import { colours } from '../theme';
import { FaIcon, pictureOfKind, StrandChip, YearChip } from '../widgets';
import { visitPreview } from './preview';

const title = css({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 36,
  '& h1, & h2': { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
const tiles = css({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 24,
  margin: '16px 0 0',
  padding: '16px 8px',
  borderTop: `1px solid ${colours.borderBlue}`,
  background: colours.lightBlueBg,
  listStyle: 'none',
  '&:empty': { display: 'none' },
  '& li': { display: 'flex', gap: 5, minWidth: 220, paddingLeft: 15, fontWeight: 500, lineHeight: '20px' },
  '& img': { flex: 'none', width: 80, height: 80 },
  '& div': { width: 120 },
  '& b': { display: 'block', color: colours.blackFont },
  '& span': { display: 'block', height: 40 },
  '& a': { display: 'inline-flex', alignItems: 'center', gap: 5 },
});

type Props = {
  mission: TeacherMission;
  missionYear?: string;
  /** The address where an activity is tried out; without one its tile has no link. */
  previewLink?: (activity: TeacherActivity) => string | undefined;
  /** Level of the heading: a page's own mission has the first. */
  heading?: 'h1' | 'h2';
  /** Beside the name, such as a button. */
  children?: ReactNode;
};

/** A mission with its activities. */
export function TeacherMissionCard(props: Props) {
  const { mission, missionYear, previewLink, heading: Heading = 'h2', children } = props;
  return (
    <section>
      <div className={title}>
        <Heading>
          {mission.name}
          {missionYear && <YearChip>{missionYear}</YearChip>}
          <StrandChip>{mission.strand}</StrandChip>
        </Heading>
        {children}
      </div>
      {mission.activities.length === 0 && <p>This mission can't be assigned any more.</p>}
      <ul className={tiles}>
        {mission.activities.map((activity) => {
          const address = previewLink?.(activity);
          return (
            <li key={activity.id}>
              <img src={pictureOfKind(activity.kind)} alt="" />
              <div>
                <b>{activity.mode}</b>
                <span>{activity.name}</span>
                {address && (
                  <Link to={address} aria-label={`Preview ${activity.name}`}>
                    Preview
                    <FaIcon iconName="play-circle" color="#1ecc11" />
                  </Link>
                )}
              </div>
            </li>
          );
        })}
      </ul>
    </section>
  );
}

/** The mission that a page is about, with the school's name for its year. */
export function MissionPreviewCard({ mission }: Pick<Props, 'mission'>) {
  const { selectedLocale, years } = FilterContext.use();
  const year = mission.yearLevel && yearEnumToString(mission.yearLevel);
  return (
    <TeacherMissionCard
      heading="h1"
      mission={mission}
      missionYear={years.findLast(([label]) => label === year)?.[1]}
      previewLink={(activity) => visitPreview(activity, selectedLocale)}
    />
  );
}
