import { at, fill, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { button, progress } from '../../drawing/signs';
import { type Out, vaveriza } from './figure';
import { hangingCloud, tornHole } from './paper';
import { STORIES, type StoryName, story } from './stories';

const INK = '#333333';
const SCHOOL = { font: 'ABeeZee' } as const;

const CLOUDS = { large: 1, small: 0.62 };

type Question = { place: StoryName; word: string; before: string; after: string; who: Out; share: number };

export const QUESTIONS: readonly Question[] = [
  {
    place: 'castle',
    word: 'story',
    before: 'The dragon reads a',
    after: 'to the queen.',
    who: { kind: 0 },
    share: 1 / 6,
  },
  {
    place: 'sea',
    word: 'whale',
    before: 'A friendly',
    after: 'sang to the ship.',
    who: { kind: 1, fur: '#E09439', horn: '#943737' },
    share: 2 / 6,
  },
  {
    place: 'forest',
    word: 'house',
    before: 'The fox has found the',
    after: 'in the wood.',
    who: { kind: 2, fur: '#E5693E' },
    share: 3 / 6,
  },
  {
    place: 'moon',
    word: 'moon',
    before: 'We flew to the',
    after: 'and back.',
    who: { kind: 3, fur: '#D05757', horn: '#C0614B' },
    share: 4 / 6,
  },
  {
    place: 'desert',
    word: 'book',
    before: 'The camel carries a',
    after: 'on its back.',
    who: { kind: 1, fur: '#D05757', horn: '#943737' },
    share: 5 / 6,
  },
  {
    place: 'ice',
    word: 'fish',
    before: 'The bear waits for a',
    after: 'to bite.',
    who: { kind: 0, fur: '#E09439' },
    share: 1,
  },
];

const scene = (place: StoryName) =>
  [
    fill('M0 0H1280V768H0Z', STORIES[place].sky),
    at(560, 96, hangingCloud(CLOUDS.large)),
    at(1010, 80, hangingCloud(CLOUDS.small)) + at(352, 122, hangingCloud(CLOUDS.small)),
    story(place),
    at(339 + 128, 510, tornHole(STORIES[place].page)),
  ].join('');

const signs = (share: number) =>
  progress(0, 1280, share) +
  button(1146, 17, 52, 3.5, 'notes', C.blue, 25) +
  button(1218, 17, 52, 3.5, 'pause', C.blue, 25);

/** The game in play: the Vaveriza has torn a word out of the story. */
export const picture = ({ place, word, before, after, who, share }: Question) =>
  [
    scene(place),
    at(240 + 128 + 273, 100 + 462, vaveriza(who)),
    text(641.5, 487, word, 100, INK, SCHOOL),
    text(640, 667, `${before} <tspan fill-opacity=".33">${word}</tspan> ${after}`, 50, INK, SCHOOL),
    signs(share),
  ].join('');

/** The word is back in its place, and the sentence is read aloud: the word being heard flashes white. */
export const reading = ({ place, word, before, after, share }: Question) =>
  [
    scene(place),
    text(640, 431, `${before} <tspan fill="#FFFFFF">${word}</tspan> ${after}`, 50, INK, SCHOOL),
    signs(share),
  ].join('');
