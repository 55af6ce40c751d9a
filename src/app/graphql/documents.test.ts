import { print } from 'graphql';
import { expect, test } from 'vitest';
import * as g from './documents';

const animal = g.union('Animal', { Cat: { lives: g.int }, Fish: { isGold: g.boolean } });
const zoo = g.query(
  'zoo',
  { id: 'ID!', first: 'Int' },
  {
    keeper: g.field('id: $id', g.maybe(g.object('Keeper', { name: g.string })), 'person'),
    animals: g.field('first: $first', g.list(animal)),
    size: g.oneOf('Size', ['BIG', 'SMALL']),
  },
);

test('one record gives the document and reads its answer', () => {
  expect(print(zoo.document).replace(/\s+/g, ' ')).toBe(
    'query zoo($id: ID!, $first: Int) { keeper: person(id: $id) { name } ' +
      'animals(first: $first) { __typename ... on Cat { lives } ... on Fish { isGold } } size }',
  );
  const answer = {
    keeper: null,
    animals: [
      { __typename: 'Cat', lives: 9, id: 'not asked for' },
      { __typename: 'Fish', isGold: true },
    ],
    size: 'BIG',
  };
  expect(zoo.parse(answer)).toEqual({
    keeper: null,
    animals: [
      { __typename: 'Cat', lives: 9 },
      { __typename: 'Fish', isGold: true },
    ],
    size: 'BIG',
  });
});

const sound = { animals: [], size: 'BIG' };
test.each([
  [null, 'Expected object, got null'],
  [{ size: 'BIG' }, 'Field animals on type Query is missing'],
  [{ ...sound, animals: null }, 'Expected array, got null'],
  [{ ...sound, animals: [{ __typename: 'Cat', lives: 'nine' }] }, 'Expected int, got "nine"'],
  [{ ...sound, animals: [{ __typename: 'Dog' }] }, 'Unexpected type Dog in union Animal'],
  [{ ...sound, size: 'HUGE' }, 'Unknown enum variant for Size: HUGE'],
  [{ ...sound, keeper: {} }, 'Field name on type Keeper is missing'],
])('%j is a bad answer: %s', (answer, message) => {
  expect(() => zoo.parse(answer)).toThrow(`Bad answer: ${message}`);
});
