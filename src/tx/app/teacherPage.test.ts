import { expect, test } from 'vitest';
import { pageToUrl, pathToPage, type TeacherPage } from './teacherPage';

const list = 'teaching/word_lists';
const student = 'reports/student_report';
const group = 'reports/group_report';

test.each<[path: string, page: TeacherPage]>([
  ['home', { name: 'Home' }],
  ['leaderboard', { name: 'Leaderboard' }],
  ['teaching/missions', { name: 'BrowseMissions' }],
  ['teaching/missions/a%2Fb%3F', { name: 'MissionDetail', missionId: 'a/b?' }],
  [list, { name: 'CustomWordListIndex' }],
  [`${list}/a`, { name: 'CustomWordListEdit', customWordListId: 'a' }],
  [
    `${list}/a/b/c`,
    {
      name: 'CustomMissionDetail',
      customAssignmentRef: 'a',
      customMissionTemplateId: 'b',
      customWordListId: 'c',
    },
  ],
  [student, { name: 'StudentReport' }],
  [`${student}/123`, { name: 'StudentReport', studentId: '123' }],
  [
    `${student}/123/strand/Spelling`,
    { name: 'StudentReport', studentId: '123', reportPage: 'strand', strand: 'Spelling' },
  ],
  [`${group}/strand`, { name: 'GroupReport', selectedReport: 'strand' }],
  [
    `${group}/strand/Spelling/Year%203`,
    { name: 'GroupReport', selectedReport: 'strand', strand: 'Spelling', year: 'Year 3' },
  ],
])('/tx/%s is an address and a page', (path, page) => {
  expect(pathToPage(`/tx/${path}`)).toEqual(page);
  expect(pageToUrl(page)).toBe(`/tx/${path}`);
});

test.each([
  ['/tx/leaderboard/x', { name: 'Home' }],
  ['/tx/home/x', { name: 'Home' }],
  [`/tx/${list}/a/b`, { name: 'Home' }],
  [`/tx/${student}/1/strand/x/y`, { name: 'Home' }],
  [`/tx/${student}/1/abc`, { name: 'StudentReport', studentId: '1', reportPage: 'overview' }],
  [`/tx/${group}`, { name: 'GroupReport', selectedReport: 'improvement' }],
  [`/tx/${group}/abc`, { name: 'GroupReport', selectedReport: 'improvement' }],
  ['/tx/teaching/missions/50%', { name: 'MissionDetail', missionId: '50%' }],
])('somebody who typed %s sees a page all the same', (path, page) => {
  expect(pathToPage(path)).toEqual(page);
});

test('what a page keeps behind a gap has no place in the address', () => {
  expect(pageToUrl({ name: 'StudentReport', reportPage: 'strand' })).toBe(`/tx/${student}`);
  expect(pageToUrl({ name: 'StudentReport', studentId: '1', strand: 'x' })).toBe(`/tx/${student}/1`);
  expect(pageToUrl({ name: 'GroupReport', selectedReport: 'strand', year: 'Year 3' })).toBe(
    `/tx/${group}/strand`,
  );
});
