/** What clients may ask, answered whole: strict decoders drop an answer for one field that is missing. */
import { readdirSync, readFileSync } from 'node:fs';
import { parse, validate } from 'graphql';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { COMPANION_USER_IDS } from '../../src/settings';
import { signIn, startSchool } from '../testing';
import { schema } from './api';

const folder = 'service/documents';
const read = (name: string) => readFileSync(`${folder}/${name}.graphql`, 'utf8');

const documents = readdirSync(folder).filter((file) => file.endsWith('.graphql')); // macOS adds notes of its own
test.each(documents)('%s fits the schema', (file) => {
  expect(validate(schema, parse(readFileSync(`${folder}/${file}`, 'utf8')))).toEqual([]);
});

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

const studentsRoad = [
  'session-feature-flags',
  'session-page-lock',
  'journey-seen-before',
  'journey-placement-test-lookup',
  'journey-missions',
  'journey-mission-activities',
  'missions-incomplete',
  'missions-completed',
  'missions-request-more',
  'journey-mark-seen-before',
  'activity-content',
  'activity-audios',
  'activity-clicked-word',
  'activity-book',
  'library-books',
  'placement-test-vocals',
  'collections-primary',
  'collections-secondary',
  'avatar-shop',
  'unsent-activity-content',
  'unsent-avatar',
  'unsent-feature-flags',
];

type Mission = { id: number; activities: { id: number }[] };

test.each(['journey', 'secondary', 'newcomer', 'locked', 'empty', 'finished'])(
  'every document of the student pages is answered without an error for "%s"',
  async (account) => {
    const { ask, userId } = await signIn(school.origin, account);
    const { data } = await ask<{ currentStudent: { missions: Mission[] } }>(
      'query($userId: String!) { currentStudent(userId: $userId) { missions { id activities { id } } } }',
      { userId },
    );
    const mission = data.currentStudent.missions[0];
    const variables = {
      userId,
      studentMissionId: mission?.id ?? 0,
      studentActivityId: mission?.activities[0]?.id ?? 0,
      avatarUserIds: COMPANION_USER_IDS,
      featureNames: ['release_ratioUI', 'no such feature'],
      roles: ['admin'],
      pagePath: '/sx/journey/missions',
      seenType: 'JOURNEY_INTRO',
      locale: 'en_GB',
      accent: 'British',
      ids: ['word-castle', 'nothing'],
      names: ['castle', 'no such word', ''],
      params: { kind: 'sd' },
      id: 'hic',
      visible: true,
      filter: 'AVAILABLE',
      groupsFilter: 'COMPACT',
    };
    for (const name of studentsRoad) {
      if (name === 'journey-mission-activities' && !mission) continue;
      const answer = await ask(read(name), variables);
      expect(answer.errors, name).toBeUndefined();
    }
  },
);
