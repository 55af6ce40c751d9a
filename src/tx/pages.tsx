/** Each page between the address and its component: what the address says, and where its wishes lead. */
import { type ComponentType, type ReactNode, useMemo } from 'react';
import { lazyComponent } from '../app/lazyComponent';
import { dictToQueryString, useLocation, useRouter } from '../app/router';
import { UserContext } from '../app/session';
import { ProductTour } from '../app/widgets';
import type { ClassChoice, HrefMissionLink } from './app/links';
import { missionPage } from './app/missionPage';
import { PageLink } from './app/PageLink';
import {
  chosenClass,
  classicTool,
  type PageOf,
  pageToUrl,
  type QueryState,
  type TeacherPage,
} from './app/teacherPage';
import { type DatesChoice, datesToQuery, FilterContext, queryToDates } from './report_model';
import { type HrefStudentLink, LoadingIndicator } from './widgets';

type Navigation = {
  userId: string;
  state: QueryState;
  classChoice: ClassChoice;
  datesChoice: DatesChoice;
  /** Goes to a page. What is named changes in the address's query, everything else in it stays. */
  goTo: (page: TeacherPage, changed?: QueryState, how?: 'push' | 'replace') => void;
};
type Host<Name extends TeacherPage['name']> = (props: PageOf<Name> & Navigation) => ReactNode;

const hrefStudentLink: HrefStudentLink = ({ classicUserId }, children, dates) => (
  <PageLink page={{ name: 'StudentReport', studentId: classicUserId }} query={dates && datesToQuery(dates)}>
    {children}
  </PageLink>
);
const hrefMissionLink: HrefMissionLink = (mission, children) => (
  <PageLink page={missionPage(mission)}>{children}</PageLink>
);

const lazyPage = <Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  lazyComponent(load, <LoadingIndicator height={400} />);

const HomePage = lazyPage(() => import('./home/HomePage'));
const Home: Host<'Home'> = ({ userId, classChoice, datesChoice }) => (
  <HomePage
    {...classChoice}
    {...datesChoice}
    userId={userId}
    hrefStudentLink={hrefStudentLink}
    provisionClassLink={classicTool('/app/#!teachers/students/classes/new')}
    provisionStudentLink={classicTool('/app/#!teachers/students/import/')}
  />
);

const LeaderboardPage = lazyPage(() => import('./reports/leaderboard/LeaderboardPage'));
const Leaderboard: Host<'Leaderboard'> = ({ userId, classChoice, datesChoice }) => (
  <LeaderboardPage {...classChoice} {...datesChoice} userId={userId} hrefStudentLink={hrefStudentLink} />
);

const BrowseMissionsPage = lazyPage(() => import('./missions/BrowseMissionsPage'));
const BrowseMissions: Host<'BrowseMissions'> = ({ userId, state, goTo }) => {
  const own: TeacherPage = { name: 'BrowseMissions' };
  const detail = (missionId: string): TeacherPage => ({ name: 'MissionDetail', missionId });
  return (
    <FilterContext.Provider userId={userId}>
      <BrowseMissionsPage
        selectedYear={state.year}
        selectedStrand={state.strand ?? 'All'}
        onSelectStrand={(strand) => goTo(own, { strand })}
        onSelectYear={(year) => {
          ProductTour.page();
          goTo(own, { year, strand: 'All' });
        }}
        hrefMission={(missionId) => `#${pageToUrl(detail(missionId))}${dictToQueryString(state)}`}
        visitMission={(missionId) => goTo(detail(missionId), {})}
      />
    </FilterContext.Provider>
  );
};

const MissionDetailPage = lazyPage(() => import('./missions/MissionDetailPage'));
const MissionDetail: Host<'MissionDetail'> = ({ userId, classChoice, missionId }) => (
  <FilterContext.Provider userId={userId}>
    <MissionDetailPage
      {...classChoice}
      key={missionId}
      userId={userId}
      missionId={missionId}
      hrefStudentLink={hrefStudentLink}
    />
  </FilterContext.Provider>
);

const CustomMissionDetailPage = lazyPage(() => import('./missions/CustomMissionDetailPage'));
const CustomMissionDetail: Host<'CustomMissionDetail'> = ({
  userId,
  classChoice,
  customAssignmentRef,
  customMissionTemplateId,
  customWordListId,
}) => (
  <CustomMissionDetailPage
    {...classChoice}
    key={customAssignmentRef}
    userId={userId}
    customAssignmentRef={customAssignmentRef}
    customMissionTemplateId={customMissionTemplateId}
    customWordListId={customWordListId}
    hrefStudentLink={hrefStudentLink}
  />
);

const CustomWordListIndexPage = lazyPage(() => import('./word_lists/CustomWordListIndexPage'));
const CustomWordListIndex: Host<'CustomWordListIndex'> = ({ userId, state, goTo }) => {
  const show = (changed: QueryState) => goTo({ name: 'CustomWordListIndex' }, changed);
  const { tab = '', page = '', search = '', filter = 'Containing', author } = state;
  /** Other lists begin at their first page; the same ones stay as they are. */
  const narrow = (name: string, value: string, before = '') => {
    if (value !== before) show({ [name]: value, page: '0' });
  };
  return (
    <CustomWordListIndexPage
      currentStatusPage={['Shared', 'Archived'].includes(tab) ? tab : 'Private'}
      page={/^\d{1,9}$/.test(page) ? Number(page) : 0}
      searchTerm={search}
      filter={filter}
      authorFilter={author}
      userId={userId}
      gotoNew={(customWordListId) => goTo({ name: 'CustomWordListEdit', customWordListId })}
      onViewStatusPage={(status) => show({ tab: status, page: '0' })}
      onPaginateSelect={(chosen, how) => goTo({ name: 'CustomWordListIndex' }, { page: String(chosen) }, how)}
      onSearchTermChange={(text) => narrow('search', text, search)}
      onFilterChange={(chosen) => narrow('filter', chosen, filter)}
      onAuthorFilterChange={(chosen) => narrow('author', chosen, author)}
      hrefCustomWordListLink={({ id }, children) => (
        <PageLink page={{ name: 'CustomWordListEdit', customWordListId: id }} query={state}>
          {children}
        </PageLink>
      )}
    />
  );
};

const CustomWordListEditPage = lazyPage(() => import('./word_lists/CustomWordListEditPage'));
const CustomWordListEdit: Host<'CustomWordListEdit'> = ({ userId, customWordListId, goTo }) => (
  <CustomWordListEditPage
    key={customWordListId}
    userId={userId}
    customWordListId={customWordListId}
    gotoIndex={() => goTo({ name: 'CustomWordListIndex' }, {})}
    onAssignButtonPressed={(customAssignmentRef, customMissionTemplateId) =>
      goTo({ name: 'CustomMissionDetail', customAssignmentRef, customMissionTemplateId, customWordListId })
    }
  />
);

const StudentReportPage = lazyPage(() => import('./reports/StudentReportPage'));
const StudentReport: Host<'StudentReport'> = (props) => {
  const { userId, state, datesChoice, goTo, studentId, reportPage, strand } = props;
  const show = (changed: Partial<PageOf<'StudentReport'>>, query: QueryState = {}) =>
    goTo({ name: 'StudentReport', studentId, reportPage, strand, ...changed }, query);
  return (
    <FilterContext.Provider userId={userId}>
      <StudentReportPage
        {...datesChoice}
        userId={userId}
        optionalStudentId={studentId}
        selectedReport={reportPage ?? 'overview'}
        selectedStrand={strand ?? 'All'}
        selectedYear={state.year}
        onSelectStudentId={(id, how) =>
          goTo({ name: 'StudentReport', studentId: id, reportPage, strand }, {}, how)
        }
        onSelectReportPage={(page) => show({ reportPage: page })}
        onSelectStrand={(chosen) => show({ strand: chosen })}
        onSelectYear={(year) => show({}, { year })}
        hrefMissionLink={hrefMissionLink}
      />
    </FilterContext.Provider>
  );
};

const GroupReportPage = lazyPage(() => import('./reports/GroupReportPage'));
const GroupReport: Host<'GroupReport'> = (props) => {
  const { userId, state, classChoice, goTo, selectedReport, strand, year } = props;
  const show = (changed: Partial<PageOf<'GroupReport'>>, query: QueryState = {}) =>
    goTo({ name: 'GroupReport', selectedReport, strand, year, ...changed }, query);
  return (
    <FilterContext.Provider userId={userId}>
      <GroupReportPage
        {...classChoice}
        userId={userId}
        selectedReport={selectedReport}
        selectedStrand={strand}
        selectedYear={year}
        showAssignment={state.assign === 'show'}
        onSelectReport={(page) => show({ selectedReport: page })}
        onSelectStrand={(chosen) => show({ strand: chosen })}
        onSelectYear={(chosen) => {
          ProductTour.page();
          show({ year: chosen });
        }}
        onShowAssignment={(assign) => show({}, { assign })}
        hrefMissionLink={hrefMissionLink}
        hrefStudentLink={hrefStudentLink}
      />
    </FilterContext.Provider>
  );
};

const hosts: { [Name in TeacherPage['name']]: Host<Name> } = {
  Home,
  Leaderboard,
  BrowseMissions,
  MissionDetail,
  CustomMissionDetail,
  CustomWordListIndex,
  CustomWordListEdit,
  StudentReport,
  GroupReport,
};

/** Shows the page of the address. */
export function PageRouter({ page }: { page: TeacherPage }) {
  const router = useRouter();
  const { query: state } = useLocation();
  const { userId } = UserContext.use();
  const Page = hosts[page.name] as (props: TeacherPage & Navigation) => ReactNode;
  const goTo: Navigation['goTo'] = (next, changed, how = 'push') =>
    router[how](pageToUrl(next) + dictToQueryString(changed ? { ...state, ...changed } : chosenClass(state)));
  const classChoice: ClassChoice = {
    selectedGroup: state.group,
    onSelectGroup: (group) => goTo(page, { group }),
  };
  const datesChoice: DatesChoice = {
    chosenDates: useMemo(() => queryToDates(state), [state]),
    onChooseDates: (dates) => goTo(page, datesToQuery(dates)),
  };
  return <Page {...page} {...{ userId, state, classChoice, datesChoice, goTo }} />;
}
