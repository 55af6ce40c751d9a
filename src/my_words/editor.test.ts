import { expect, test } from 'vitest';
import { type EditorAction, editorReducer, messagesOf, openEditor, type PageState } from './editor';
import { type ListWord, newWordList, type WordState } from './wordList';

const signs: Record<WordState, string> = { New: '+', Persisted: '', Deleted: '-' };
/** "cat +dog -hen": one that is stored, one that is new, one that was taken out. */
const write = (words: ListWord[]) => words.map(({ word, state }) => signs[state] + word).join(' ');
const word = (text: string): ListWord => {
  const state = ({ '+': 'New', '-': 'Deleted' } as const)[text.charAt(0)] ?? 'Persisted';
  const name = text.replace(/^[+-]/, '');
  return { id: `word-${name}`, word: name, state };
};
const words = (text: string) => text.split(' ').filter(Boolean).map(word);

const add = (text: string): EditorAction => ({ type: 'AddWords', words: words(text) });
const remove = (text: string): EditorAction => ({ type: 'DeleteWord', word: word(text) });
const save: EditorAction = { type: 'Save' };
const saved: EditorAction = { type: 'Saved' };
const failed: EditorAction = { type: 'SaveFailed', failure: 'Failed' };

/** The editor of a stored list, after these steps. */
function after(stored: string, steps: EditorAction[], name = 'Pets') {
  const list = { ...newWordList('id'), name, words: words(stored) };
  const loaded: EditorAction = { type: 'Loaded', page: 'Editable', list };
  return [loaded, ...steps].reduce(editorReducer, openEditor('id'));
}

test.each<[stored: string, steps: EditorAction[], page: PageState, list: string, why: string]>([
  ['cat dog', [add('+hen +hen +cat')], 'Dirty', 'cat dog +hen', 'no word stands there twice'],
  ['cat dog', [remove('cat'), add('+cat')], 'Dirty', 'cat dog', 'what comes back has its old place'],
  ['cat', [add('+dog'), remove('+dog')], 'Dirty', 'cat', 'a new word leaves nothing behind'],
  [
    'a b c d',
    [remove('a'), add('+e'), save],
    'Saving',
    '-a b c d +e',
    'until it is stored, it stays as it was',
  ],
  ['a b c d', [remove('a'), add('+e'), save, saved], 'Editable', 'b c d e', 'then it is the stored list'],
  [
    'a b c d',
    [remove('a'), add('+e'), save, failed],
    'Dirty',
    '-a b c d +e',
    'a failed save changes nothing',
  ],
  [
    'a b c d',
    [add('+e'), save, add('+f'), saved],
    'Dirty',
    'a b c d e +f',
    'an edit meanwhile is still to be saved',
  ],
  ['a b c d', [add('+e'), save, remove('+e'), saved], 'Dirty', 'a b c d -e', 'taken out after it was sent'],
  [
    'a b c d e',
    [remove('a'), save, add('a'), saved],
    'Dirty',
    '+a b c d e',
    'brought back after the list was sent without it',
  ],
  ['a b c', [save], 'Editable', 'a b c', 'too short to be sent'],
  ['a b c d', [save, save, saved], 'Editable', 'a b c d', 'the second click is none'],
])('"%s" after %j is %s, "%s": %s', (stored, steps, page, list) => {
  const editor = after(stored, steps);
  expect([editor.page, write(editor.list.words)]).toEqual([page, list]);
});

test.each([
  ['Pets\u200B', 'Pets', 'a space without width'],
  ['\u202EsteP', 'steP', 'what turns the text round'],
  ['My\tpets\u00A0', 'My pets ', 'blanks of all kinds'],
  ['\u3164\u2800\u200D', ' ', 'nothing but blanks'],
  [
    '\u{1F469}\u200D\u{1F467} \u2764\uFE0F\u200D\u{1F525}',
    '\u{1F469}\u200D\u{1F467} \u2764\uFE0F\u200D\u{1F525}',
    'pictures of several signs',
  ],
  [
    '\u0645\u06CC\u200C\u062E\u0648\u0627\u0647\u0645',
    '\u0645\u06CC\u200C\u062E\u0648\u0627\u0647\u0645',
    'letters that must not join',
  ],
])('the name %j becomes %j: %s', (typed, name) => {
  expect(after('', [{ type: 'SetName', name: typed }]).list.name).toBe(name);
});

const many = (count: number) => Array.from({ length: count }, (_, i) => `w${i}`).join(' ');
const few = 'word list yet to meet minimum word requirement (4)';

test.each<[name: string, stored: string, messages: string[]]>([
  ['', many(3), ['List cannot be saved without a name', few]],
  ['   ', many(4), ['List cannot be saved without a name']],
  ['Pets', 'a b c -d', [few]],
  ['Pets', many(4), []],
  ['Pets', many(30), []],
  ['Pets', many(31), ['Exceeded word list length maximum (30)']],
])('a list called "%s" with the words "%s" is refused for %j', (name, stored, messages) => {
  expect(messagesOf(after(stored, [save], name))).toEqual(messages);
});

test('a refusal is said until what it names is put right', () => {
  const refused = [save, add('+hen')];
  expect(messagesOf(after('cat dog', refused, ''))).toEqual(['List cannot be saved without a name', few]);
  expect(messagesOf(after('cat dog', [...refused, add('+cow')], ''))).toEqual([
    'List cannot be saved without a name',
  ]);
  expect(
    messagesOf(after('cat dog', [...refused, add('+cow'), { type: 'SetName', name: 'Pets' }], '')),
  ).toEqual([]);
});
