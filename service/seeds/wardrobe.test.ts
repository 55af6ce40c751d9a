import { expect, test } from 'vitest';
import { TEXTURES } from '../../art/rooms/avatar/textures';
import { students } from './people';
import { findGarment, wardrobe } from './wardrobe';

test('every garment has its pictures, and everybody wears what there is', () => {
  const missing = wardrobe.flatMap(({ textures }) => textures).filter((each) => !TEXTURES.includes(each));
  expect(missing, 'art/rooms/avatar/clothes.ts draws them all').toEqual([]);
  expect(students.flatMap(({ wears }) => wears).filter((id) => !findGarment(id))).toEqual([]);
});
