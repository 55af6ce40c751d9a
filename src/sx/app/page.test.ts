import { expect, test } from 'vitest';
import { type Page, pageToLayout, pageToUrl, pathToPage, toSegments } from './page';

const at = { locale: 'en_GB', accent: 'British' };

test.each<[string, Page]>([
  ['/sx', { name: 'StudentExperience' }],
  ['/sx/collections', { name: 'StudentCollections' }],
  ['/sx/word_temple', { name: 'WordTemple' }],
  ['/sx/journey', { name: 'Journey' }],
  ['/sx/journey/pre_diag', { name: 'JourneyIntroPreDiag' }],
  ['/sx/journey/post_diag', { name: 'JourneyIntroPostDiag' }],
  ['/sx/journey/no_diag', { name: 'JourneyIntroNoDiag' }],
  ['/sx/journey/missions', { name: 'JourneyMissions' }],
  ['/sx/journey/activities/12', { name: 'JourneyActivities', studentMissionId: '12' }],
  [
    '/sx/journey/diag/en_GB/British/7/video',
    { name: 'JourneyDiagnostic', ...at, studentDiagnosticId: '7', referrer: 'FromVideo' },
  ],
  [
    '/sx/journey/activity/en_GB/British/12/34/1',
    {
      name: 'JourneyActivity',
      ...at,
      studentMissionId: '12',
      studentActivityId: '34',
      isAssessment: true,
    },
  ],
  ['/sx/secondary', { name: 'SecondaryMissions' }],
  ['/sx/secondary/5', { name: 'SecondaryMissions', studentMissionId: '5' }],
  ['/sx/library', { name: 'StudentLibrary' }],
  ['/sx/library/2', { name: 'StudentLibrary', groupIndex: '2' }],
  ['/sx/library/2/b7', { name: 'StudentLibrary', groupIndex: '2', bookId: 'b7' }],
  ['/sx/shop/head', { name: 'StudentShop', slotName: 'head' }],
  ['/sx/arcade', { name: 'Arcade' }],
  ['/sx/arcade/sb', { name: 'ArcadeGame', gameKind: 'sb' }],
  ['/sx/demo/k2', { name: 'TupperwareDemo', demoPage: 'k2' }],
  ['/sx/my_words', { name: 'MyWordsLists' }],
  ['/sx/my_words_assign/u1', { name: 'MyWordsAssign', id: 'u1' }],
  ['/sx/my_words_new/u1', { name: 'MyWordsNew', id: 'u1' }],
  ['/sx/my_words_edit/u1', { name: 'MyWordsEdit', id: 'u1' }],
  ['/sx/my_words_activities/u1/fw', { name: 'MyWordsActivity', id: 'u1', gameId: 'fw' }],
  ['/sx/en_GB/British/activities/5', { name: 'StudentActivity', ...at, studentActivityId: '5' }],
  ['/sx/en_GB/British/diagnostics/5', { name: 'StudentDiagnostic', ...at, studentDiagnosticId: '5' }],
  [
    '/sx/en_GB/British/c1/2/word_list/fw',
    {
      name: 'PlayAnyActivity',
      ...at,
      contentId: 'c1',
      contentVersion: '2',
      contentKind: 'word_list',
      kind: 'fw',
    },
  ],
])('%s is one page, both ways', (path, page) => {
  expect(pageToUrl(page)).toBe(path);
  expect(pathToPage(toSegments(path))).toEqual(page);
});

test.each<[string, Partial<Page>, string]>([
  ['/sx/home', { name: 'StudentExperience' }, 'the address of an installed app'],
  ['/sx/home/', { name: 'StudentExperience' }, 'a slash at the end counts for nothing'],
  ['/sx/home/x', { name: 'NoMatch' }, 'home has no pages of its own'],
  ['/', { name: 'NoMatch' }, 'nothing is named'],
  ['/tx', { name: 'NoMatch' }, 'only sx alone is home'],
  ['/tx/arcade', { name: 'Arcade' }, 'the first word is not looked at'],
  ['/sx/shop', { name: 'NoMatch' }, 'a shop without a shelf'],
  ['/sx/demo', { name: 'NoMatch' }, 'a demo without a name'],
  ['/sx/journey/activity/en_GB/British/1/2', { name: 'PlayAnyActivity' }, 'six words read as content'],
  ['/sx/journey/activity/en_GB/British/1/2/yes', { isAssessment: false }, 'only 1 is an assessment'],
  ['/sx/journey/diag/en_GB/British/7/other', { referrer: 'FromMissions' }, 'only "video" is the video'],
  ['/sx/journey/x/activities/7', { name: 'StudentActivity', locale: 'journey' }, 'no form of the journey'],
  ['/sx/en_GB/British/activities/a/b/c', { contentId: 'activities' }, 'too long for one activity'],
  ['/sx/en_GB/British/activities', { name: 'NoMatch' }, 'an activity without an id'],
  ['/sx/my_words_edit/50%', { name: 'MyWordsEdit', id: '50%' }, 'a lone % typed by hand'],
])('%s reads as %o: %s', (path, page) => {
  expect(pathToPage(toSegments(path))).toMatchObject(page);
});

test.each(['a/b', 'what?', '100%', 'a#b', '%2F', 'two words', 'é'])('the id "%s" comes back whole', (id) => {
  const page: Page = { name: 'MyWordsActivity', id, gameId: 'fw' };
  const address = new URL(`http://school/#${pageToUrl(page)}`).hash.slice(1); // as the browser keeps it
  expect(address).not.toContain('?');
  expect(pathToPage(toSegments(address))).toEqual(page);
});

test('a page of the library has a bar, an open book has none', () => {
  expect(pageToLayout({ name: 'StudentLibrary', groupIndex: '1' })).toBe(2);
  expect(pageToLayout({ name: 'StudentLibrary', groupIndex: '1', bookId: 'b' })).toBe(3);
});
