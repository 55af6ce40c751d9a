import { key, type Moments, newProps, press, type Step, wait } from '../../testing/scene';
import { friends, mapProps, mission, student } from './fixtures';

const done = (id: string, strand: string, averageAccuracy?: number) =>
  mission(id, { strand, averageAccuracy });

const completedMissions = [
  done('1', 'Phonics', 92),
  done('2', 'Spelling', 71),
  done('3', 'Grammar', 100),
  done('4', 'SightWords', 48),
  done('5', 'Comprehension'),
  done('6', 'Spelling', 88),
  done('7', 'Phonics', 66),
  done('8', 'Grammar', 0),
  done('9', 'Spelling', 85),
];
const incompleteMissions = [
  mission('10', { strand: 'Spelling', missionTitle: 'Days of the week', chestRarity: 'RARE' }),
  mission('11', {
    missionTitle: 'The grand tour of sh and ch, and of everything else',
    chestRarity: 'GEM',
    teacherAssigned: true,
    teacherName: 'Ms Rosewood',
    dueDate: 'in 3 days',
  }),
  mission('12', { strand: 'SightWords', missionTitle: '', chestRarity: 'MYTHIC' }),
  mission('13', { strand: 'Grammar', chestRarity: 'BLANK' }),
  mission('14', { strand: 'Spelling', locked: true, chestRarity: 'MYTHIC' }),
  mission('15', { strand: 'Comprehension', locked: true }),
  mission('16', { strand: 'Listening', locked: true, chestRarity: 'BLANK' }),
];

export const props = mapProps({ completedMissions, incompleteMissions, extraUsers: friends });

const restOn =
  (x: number, y: number): Step =>
  (view) =>
    view.moveTo({ x, y });
const [FIRST, SECOND, THIRD] = [320, 640, 960] as const;
const settled = wait(4);
const nextPage = [key('ArrowRight'), wait(1)];
const previousPage = [key('ArrowLeft'), wait(1)];

export const moments: Moments = {
  map: [settled, restOn(FIRST, 560), wait(0.5)],
  arriving: [wait(0.4)],
  'a mission with teacher and due date': [settled, restOn(SECOND, 400), wait(1.5)],
  'locked missions': [settled, ...nextPage],
  'the last page': [settled, ...nextPage, ...nextPage],
  'finished missions': [settled, ...previousPage],
  'older ones, without a result': [settled, ...previousPage, ...previousPage],
  'a refused click': [settled, ...previousPage, press(FIRST, 400), wait(0.9)],
  'three refused clicks': [
    settled,
    ...nextPage,
    press(THIRD, 400),
    wait(0.4),
    press(THIRD, 400),
    wait(0.4),
    press(THIRD, 400),
    wait(1),
  ],
  'an idle student': [wait(11.4)],
  'an idle student, far from home': [settled, ...nextPage, ...nextPage, wait(10.4)],
  'no missions': [newProps({ ...props, completedMissions: [], incompleteMissions: [] }), wait(1)],
  'no missions have come': [newProps({ ...props, completedMissions: [], incompleteMissions: [] }), wait(31)],
  'every mission is finished': [newProps({ ...props, incompleteMissions: [] }), wait(31)],
  'missions have come': [
    newProps({ ...props, incompleteMissions: [] }),
    wait(5),
    newProps({ currentStudent: student, completedMissions, incompleteMissions }),
    wait(3),
  ],
};
