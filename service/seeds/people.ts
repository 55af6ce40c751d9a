/** Everyone in the sample school. `shows` is what the sign-in page says of an account. */

import { uuidOf } from '../ids';
import { classmates } from './classmates';
import type { YearLevel } from './years';

export type Person = {
  account: string;
  userId: string;
  givenName: string;
  familyName: string;
  shows?: string;
  skin: string;
};

export type Student = Person & {
  kind: 'student';
  year: YearLevel;
  group: string;
  /** Journey students see the world of missions and pay with gems; the others pay with tiles. */
  isJourney: boolean;
  /** Their school closes the other areas until assigned missions are done. */
  hasLocking?: boolean;
  /** Films tell the story of the journey before it begins. */
  hasJourneyIntro?: boolean;
  /** What they wear, by item id of the wardrobe. */
  wears: string[];
};

export type Adult = Person & {
  kind: 'teacher' | 'parent' | 'admin';
  title: string;
  roles: string[];
  /** The groups that a teacher or an administrator has. */
  groups?: string[];
  /** Accounts of a parent's own children. */
  children?: string[];
};

export const SCHOOL = { id: uuidOf('school inkwell'), name: 'Inkwell Hill School' };
const GROUPS = ['Kingfishers', 'Otters'];

const student = (
  account: string,
  [givenName, familyName]: [string, string],
  year: YearLevel,
  skin: string,
  wears: string[],
  more: Partial<Student> = {},
): Student => ({
  kind: 'student',
  account,
  userId: uuidOf(`student ${account}`),
  givenName,
  familyName,
  year,
  group: 'Kingfishers',
  isJourney: true,
  skin,
  wears,
  ...more,
});

/** All pieces of one outfit. */
const dressedAs = (outfit: string) =>
  ['head', 'torso', 'legs', 'feet', 'back'].map((slot) => `${outfit}-${slot}`);

const otter = { group: 'Otters' };
const SKINS = ['0xffc93c', '0x7fcfe9', '0xf0838a', '0x90b541', '0x9966cc', '0x4cb963'];

export const students: Student[] = [
  student('journey', ['Ari', 'Santos'], 'Year2', '0x90b541', ['cap-coral', 'tee-stripe', 'jeans'], {
    shows: 'Open missions, chests to open, friends on the map',
  }),
  student('secondary', ['Tess', 'Okoro'], 'Year7', '0x9966cc', ['beanie-blue', 'hoodie-gold'], {
    ...otter,
    isJourney: false,
    shows: 'The look for older students, who pay with letter tiles',
  }),
  student('newcomer', ['Milo', 'Berg'], 'Year1', '0xffc93c', ['tee-plain'], {
    shows: 'First day: a placement test is waiting',
  }),
  student('luca', ['Luca', 'Romano'], 'Year1', '0x7fcfe9', ['tee-stripe'], {
    hasJourneyIntro: true,
    shows: 'First day: a film, the placement test and another film',
  }),
  student('mina', ['Mina', 'Park'], 'Year1', '0xf0838a', ['cap-coral'], {
    hasJourneyIntro: true,
    shows: 'First day: a film, and the journey begins',
  }),
  student('locked', ['Ines', 'Duarte'], 'Year3', '0x7fcfe9', ['crown', 'tee-stripe', 'boots'], {
    hasLocking: true,
    shows: 'Must first finish what the teacher assigned',
  }),
  student('empty', ['Noah', 'Lindqvist'], 'Year2', '0xf0838a', ['cap-coral'], {
    ...otter,
    shows: 'No missions yet: new ones arrive after a moment',
  }),
  student('finished', ['Yara', 'Haddad'], 'Year4', '0x4cb963', dressedAs('royal'), {
    ...otter,
    shows: 'Has finished every mission there is',
  }),
  student('poppy', ['Poppy', 'Nakamura'], 'Year2', '0xffc93c', dressedAs('explorer')),
  student('kofi', ['Kofi', 'Mensah'], 'Year2', '0x7fcfe9', ['cap-coral', 'hoodie-gold', 'boots']),
  student('lena', ['Lena', 'Fischer'], 'Year2', '0xf0838a', dressedAs('pirate')),
  student('arjun', ['Arjun', 'Rao'], 'Year2', '0x90b541', ['beanie-blue']),
  student('maeve', ['Maeve', "O'Dowd"], 'Year2', '0x9966cc', ['tee-plain']),
  student('tomas', ['Tomás', 'Vega'], 'Year1', '0x4cb963', ['cap-coral']),
  student('ruby', ['Ruby', 'Ellison'], 'Year1', '0xffc93c', ['tee-stripe']),
  student('sami', ['Sami', 'Virtanen'], 'Year1', '0x7fcfe9', ['hoodie-gold']),
  student('zola', ['Zola', 'Dlamini'], 'Year3', '0xf0838a', ['crown']),
  student('finn', ['Finn', 'Gallagher'], 'Year3', '0x90b541', ['jeans'], otter),
  student('mei', ['Mei', 'Tan'], 'Year3', '0x9966cc', ['tee-plain', 'boots'], otter),
  student('oscar', ['Oscar', 'Brandt'], 'Year3', '0x4cb963', ['beanie-blue'], otter),
  student('layla', ['Layla', 'Karimi'], 'Year4', '0xffc93c', ['hoodie-gold'], otter),
  student('hugo', ['Hugo', 'Marchand'], 'Year4', '0x7fcfe9', ['tee-stripe'], otter),
  student('anika', ['Anika', 'Sharma'], 'Year4', '0xf0838a', ['cap-coral'], otter),
  student('leo', ['Leo', 'Petrov'], 'Year5', '0x90b541', ['backpack'], otter),
  student('grace', ['Grace', 'Whitlock'], 'Year5', '0x9966cc', ['crown'], otter),
  student('tane', ['Tane', 'Rangi'], 'Year6', '0x4cb963', ['hoodie-gold'], {
    ...otter,
    isJourney: false,
    shows: 'An older student who has finished every mission there is',
  }),
  student('elif', ['Elif', 'Demir'], 'Year7', '0xffc93c', ['beanie-blue'], {
    ...otter,
    isJourney: false,
    shows: 'An older student who has no missions yet',
  }),
  ...classmates.map(({ givenName, familyName, year, group }, place) =>
    student(givenName.toLowerCase(), [givenName, familyName], year, SKINS[place % SKINS.length] ?? '', [], {
      group,
      isJourney: !['Year6', 'Year7'].includes(year),
    }),
  ),
];

export const adults: Adult[] = [
  {
    kind: 'teacher',
    account: 'teacher',
    userId: uuidOf('teacher teacher'),
    title: 'Mrs',
    givenName: 'Hanna',
    familyName: 'Larkin',
    roles: [],
    skin: '0x7fcfe9',
    groups: GROUPS,
    shows: 'Teaches the Kingfishers and the Otters',
  },
  {
    kind: 'teacher',
    account: 'newteacher',
    userId: uuidOf('teacher newteacher'),
    title: 'Mr',
    givenName: 'Joel',
    familyName: 'Abara',
    roles: [],
    skin: '0xf0838a',
    shows: 'A teacher on his first day, without a class',
  },
  {
    kind: 'parent',
    account: 'parent',
    userId: uuidOf('parent parent'),
    title: 'Mr',
    givenName: 'Rui',
    familyName: 'Santos',
    roles: ['parent'],
    children: ['journey'],
    skin: '0x90b541',
    shows: "Follows Ari's progress at home",
  },
  {
    kind: 'admin',
    account: 'admin',
    userId: uuidOf('admin admin'),
    title: 'Ms',
    givenName: 'Odile',
    familyName: 'Quince',
    roles: ['admin', 'developer'],
    groups: GROUPS,
    skin: '0x9966cc',
    shows: 'Looks after the school, with every switch on',
  },
];

export const people: (Student | Adult)[] = [...students, ...adults];
const byUserId = new Map(people.map((person) => [person.userId, person]));
export const findPerson = (userId: string) => byUserId.get(userId);
/** What a student collects and pays with. */
export function currencyOf(userId: string) {
  const person = findPerson(userId);
  return person?.kind === 'student' && person.isJourney ? 'gems' : 'tiles';
}
export const findAccount = (account: string) => people.find((person) => person.account === account);
export const fullName = ({ givenName, familyName }: Person) => `${givenName} ${familyName}`;

const rosters = new Map<Adult, Student[]>();

/** Those whom a grown-up teaches or brings up, by name. */
export function studentsOf(adult: Adult) {
  const known = rosters.get(adult);
  if (known) return known;
  const own = students
    .filter(
      ({ account, group }) => adult.groups?.includes(group) || adult.children?.includes(account) || false,
    )
    .sort((a, b) => fullName(a).localeCompare(fullName(b), 'en'));
  rosters.set(adult, own);
  return own;
}
