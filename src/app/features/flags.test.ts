import { expect, test } from 'vitest';
import { askedFeatures, type Flag, type FlagSources, hasFlagInState, hasNamedFlagInState } from './flags';

test.each<[Flag, FlagSources, boolean, string]>([
  ['StudentHasArcade', {}, false, 'no source names it'],
  ['StudentHasArcade', { features: { release_studentHasArcade: true } }, true, 'the service says so'],
  ['StudentHasArcade', { systemFlags: { StudentHasArcade: true } }, true, 'this browser says so'],
  [
    'StudentHasArcade',
    { features: { release_studentHasArcade: true }, systemFlags: { StudentHasArcade: false } },
    false,
    'this browser has the last word',
  ],
  [
    'CanAccessCustomWordLists',
    { systemFlags: { CanAccessCustomWordLists: true } },
    false,
    'not its override',
  ],
  ['CanAccessCustomWordLists', { systemFlags: { CanViewCustomWordLists: true } }, true, 'but this one is'],
  ['IsAdmin', { systemFlags: { IsAdmin: true } }, false, 'nobody makes themselves an administrator'],
  ['IsAdmin', { userRoles: ['admin'] }, true, 'a role'],
  ['StudentHasPrimaryUx', { classicFlags: ['primary-ux'] }, true, 'a feature of the classic account'],
  ['MixpanelOn', { systemFlags: { mixpanelOn: true } }, true, 'only ever local'],
])('%s with %j is %s: %s', (flag, sources, isOn, _why) => {
  expect(hasFlagInState(sources)(flag)).toBe(isOn);
});

test('a text names a flag, or else a feature of the service', () => {
  const hasFlag = hasNamedFlagInState({ features: { release_ratioUI: true, anything: true } });
  expect(['RatioUI', 'release_ratioUI', 'anything', 'toString'].map(hasFlag)).toEqual([
    true,
    true,
    true,
    false,
  ]);
});

test('the service is asked for the released features, not for those of developers alone', () => {
  expect(askedFeatures).toHaveLength(18);
  expect(askedFeatures).not.toContain('developer_testingLocales');
});
