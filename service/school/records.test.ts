import Sqlite from 'libsql';
import { expect, test } from 'vitest';
import { change } from './database';
import { records } from './records';

type Pet = { owner: string; name: string };

test('a change keeps whatever it alters, finds it again, and takes all of it back when it fails', () => {
  const database = new Sqlite(':memory:');
  const pets = records<Pet>(database, 'pets', 'owner');
  const namesOf = (owner: string) => pets.of(owner).map(({ name }) => name);
  const rename = () => {
    for (const pet of pets.of('Ann')) pet.name += '!';
    pets.delete('2');
    pets.set('4', { owner: 'Ann', name: 'Rex' });
    return namesOf('Ann');
  };
  change(database, [pets], () => {
    for (const [id, owner, name] of ['1 Ann Tom', '2 Ann Kit', '3 Ben Pip'].map((pet) => pet.split(' ')))
      pets.set(id ?? '', { owner: owner ?? '', name: name ?? '' });
  });
  const fail = () => {
    rename();
    throw new Error('no');
  };
  expect(() => change(database, [pets], fail)).toThrow('no');
  expect(namesOf('Ann')).toEqual(['Tom', 'Kit']);

  expect(change(database, [pets], rename)).toEqual(['Tom!', 'Rex']);
  for (const pet of pets.of('Ann')) pet.name = 'nobody sees this';
  expect([namesOf('Ann'), namesOf('Ben')]).toEqual([['Tom!', 'Rex'], ['Pip']]);
});

test('a change that comes when the school has closed is refused, and the service ends in peace', () => {
  const database = new Sqlite(':memory:');
  const pets = records<Pet>(database, 'pets');
  change(database, [pets], () => pets.set('1', { owner: 'Ann', name: 'Tom' }));
  database.close();
  expect(() => change(database, [pets], () => pets.delete('1'))).toThrow('not open');
  expect(pets.get('1')?.name).toBe('Tom');
});
