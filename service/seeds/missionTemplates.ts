import { playedKinds } from '../../src/activityKinds';
import type { Kind } from './curriculum';

type Mode = 'Learn' | 'Practice' | 'Test';
export type MissionTemplate = {
  id: string;
  name: string;
  strand: 'Spelling';
  activities: { id: string; name: string; kind: Kind; mode: Mode }[];
};

const template = (id: string, name: string, play: [Kind, Mode][]): MissionTemplate => ({
  id,
  name,
  strand: 'Spelling',
  activities: play.map(([kind, mode], place) => ({
    id: `${id}-${place + 1}-${kind}`,
    name: playedKinds[kind].title,
    kind,
    mode,
  })),
});

/**
 * The sequences of activities that any word list can be played with. They may change, and go: the missions that teachers
 * have made of one keep it as it was.
 */
export const missionTemplates = [
  template('short-and-sweet', 'Short and sweet', [
    ['ss', 'Learn'],
    ['fc', 'Practice'],
    ['stw', 'Test'],
  ]),
  template('lots-of-practice', 'Lots of practice', [
    ['ss', 'Learn'],
    ['smc', 'Practice'],
    ['fc', 'Practice'],
    ['fw', 'Practice'],
    ['mem', 'Practice'],
    ['stw', 'Test'],
  ]),
  template('just-for-fun', 'Just for fun', [
    ['wb', 'Practice'],
    ['cp', 'Practice'],
    ['mem', 'Practice'],
  ]),
];
