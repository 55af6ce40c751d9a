import { CROCODILE_SKINS } from '../../../drawing/figures/crocodile';
import { at } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { child, croc, hen } from './cast';

const JUMPERS = ['#f68a37', '#b394dd', '#ffc93c', '#f0838a', '#64c07a', '#3fa9e8'] as const;
const SMILES = ['happy', 'cheeky', 'lashes', 'freckles', 'calm'] as const;
export const HENS = ['#F3E3C8', '#D98A4E', '#FFFFFF', '#C9A06E'] as const;

/** Someone cheerful for a crowd: children, crocodiles and hens take turns. */
export const someone = (i: number, isSinging = false) => {
  if (i % 3 === 1)
    return croc({
      skin: CROCODILE_SKINS[(i >> 1) % 3],
      mood: isSinging || i % 2 ? 'glad' : 'calm',
      look: [-0.9, 0],
    });
  if (i % 5 === 3) return at(0, 0, hen(HENS[i % 4] ?? C.white, isSinging), 2);
  return child(
    [1, 2, 3, 4, 9, 5, 8, 10][i % 8] ?? 1,
    JUMPERS[(i * 5) % 6] ?? C.gold,
    isSinging ? (i % 4 < 2 ? 'ringing' : 'singing') : (SMILES[i % 5] ?? 'happy'),
    { look: [-0.8, -0.2], head: (i % 3) * 4 - 4 },
    [
      i % 4 === 2 ? 'Coral skirt' : 'Denim trousers',
      i % 2 ? 'Green trainers' : 'Red trainers',
      ...(i % 7 === 2 ? ['Gold cap'] : []),
      ...(i % 7 === 5 ? ['Blue woolly hat'] : []),
    ],
  );
};
