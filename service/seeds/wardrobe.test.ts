import { expect, test } from 'vitest';
import { TEXTURE_NAMES } from '../../art/rooms/avatar/wardrobe';
import { students } from './people';
import { findGarment, wardrobe } from './wardrobe';

test('every garment has its pictures, and everybody wears what there is', () => {
  const drawn = new Set<string>(TEXTURE_NAMES);
  expect(wardrobe.filter(({ textures }) => !textures.every((each) => drawn.has(each)))).toEqual([]);
  expect(students.flatMap(({ wears }) => wears).filter((id) => !findGarment(id))).toEqual([]);
});
