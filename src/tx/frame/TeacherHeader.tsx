import { FeatureFlags } from '../../app/features';
import { useLocation } from '../../app/router';
import logoToolbar from '../../core_styles/icons/logo.svg';
import { cx } from '../../core_styles/style';
import { PageLink } from '../app/PageLink';
import { classicTool, type TeacherPage } from '../app/teacherPage';
import { type IconName, LabeledFAIcon } from '../widgets';
import { bar, bars, logo, mainBar, subBar } from './bars';
import { type MainTab, placeOf, type SubTab } from './navigation';
import { UserMenu } from './UserMenu';

type Tab<Name> = { label: Name; iconName: IconName; page: TeacherPage };

const mainTabs: Tab<MainTab>[] = [
  { label: 'Home', iconName: 'home', page: { name: 'Home' } },
  { label: 'Teaching', iconName: 'graduation-cap', page: { name: 'BrowseMissions' } },
  { label: 'Reports', iconName: 'clipboard-list-check', page: { name: 'StudentReport' } },
];
const subTabs: Record<MainTab, Tab<SubTab>[]> = {
  Home: [
    { label: 'Mission Progress', iconName: 'chart-bar', page: { name: 'Home' } },
    { label: 'Leaderboard', iconName: 'file-certificate', page: { name: 'Leaderboard' } },
  ],
  Teaching: [
    { label: 'Assign Missions', iconName: 'rocket', page: { name: 'BrowseMissions' } },
    { label: 'Custom Word Lists', iconName: 'list-ul', page: { name: 'CustomWordListIndex' } },
  ],
  Reports: [
    { label: 'Student Report', iconName: 'user', page: { name: 'StudentReport' } },
    {
      label: 'Group Report',
      iconName: 'users',
      page: { name: 'GroupReport', selectedReport: 'improvement' },
    },
  ],
};

type Props = { page: TeacherPage; userName: string; schoolName: string; onLogOut: () => void };

/** Two bars: the parts of the area, and the pages of the part on show. Parents have fewer. */
export function TeacherHeader({ page, userName, schoolName, onLogOut }: Props) {
  const hasFlag = FeatureFlags.use();
  const [isParent, isAdmin] = [hasFlag('IsParent'), hasFlag('IsAdmin')];
  const [main, sub] = placeOf(page);
  const { query } = useLocation();
  /** A mission keeps the year and the strand under which it was found: more of them can be given. */
  const kept = (target: TeacherPage) =>
    page.name === 'MissionDetail' && target.name === 'BrowseMissions' ? query : undefined;
  const pages = subTabs[main].filter(({ label }) => !isParent || label !== 'Group Report');
  const parentsAccount = isAdmin ? classicTool('/parent_admin/my_account') : undefined;
  const students = classicTool('/app/#!teachers/students/manage');
  const administrator = isAdmin ? classicTool('/principal_dashboard') : undefined;
  return (
    <header className={bars}>
      <div className={cx(bar, mainBar)}>
        <PageLink page={{ name: 'Home' }} className={logo}>
          <img src={logoToolbar} alt="Quorvel" />
        </PageLink>
        <nav className={bar} aria-label="Quorvel">
          {mainTabs.map(({ label, iconName, page: target }) => (
            <PageLink
              key={label}
              page={target}
              query={kept(target)}
              aria-current={label === main || undefined}
            >
              <LabeledFAIcon iconName={iconName} label={label} />
            </PageLink>
          ))}
          {!isParent && students && (
            <a href={students}>
              <LabeledFAIcon iconName="male" label="Students" />
            </a>
          )}
          {!isParent && administrator && (
            <a href={administrator}>
              <LabeledFAIcon iconName="user-circle" label="Administrator" />
            </a>
          )}
        </nav>
        <UserMenu
          userName={userName}
          schoolName={schoolName}
          isParent={isParent}
          accountLink={isParent ? parentsAccount : classicTool('/app/#!teachers/account_settings')}
          onLogOut={onLogOut}
        />
      </div>
      <nav className={cx(bar, subBar)} aria-label={main}>
        {pages.map(({ label, iconName, page: target }) => (
          <PageLink
            key={label}
            page={target}
            query={kept(target)}
            aria-current={label === sub ? 'page' : undefined}
          >
            <LabeledFAIcon iconName={iconName} label={label} />
          </PageLink>
        ))}
      </nav>
    </header>
  );
}
