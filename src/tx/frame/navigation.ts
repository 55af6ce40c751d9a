/** Which tabs of the two bars an address belongs to. */
import type { TeacherPage } from '../app/teacherPage';

export type MainTab = 'Home' | 'Teaching' | 'Reports';
export type SubTab =
  | 'Mission Progress'
  | 'Leaderboard'
  | 'Assign Missions'
  | 'Custom Word Lists'
  | 'Student Report'
  | 'Group Report';

const places: Record<TeacherPage['name'], [MainTab, SubTab]> = {
  Home: ['Home', 'Mission Progress'],
  Leaderboard: ['Home', 'Leaderboard'],
  BrowseMissions: ['Teaching', 'Assign Missions'],
  MissionDetail: ['Teaching', 'Assign Missions'],
  CustomWordListIndex: ['Teaching', 'Custom Word Lists'],
  CustomWordListEdit: ['Teaching', 'Custom Word Lists'],
  CustomMissionDetail: ['Teaching', 'Custom Word Lists'],
  StudentReport: ['Reports', 'Student Report'],
  GroupReport: ['Reports', 'Group Report'],
};
export const placeOf = ({ name }: TeacherPage) => places[name];
