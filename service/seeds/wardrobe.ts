/**
 * What the avatar shop sells. Textures are file stems under avatar/textures/, drawn light and tinted by the game:
 * torso pieces bring the shirt and its sleeves, feet the left and the right shoe.
 */
export const SLOTS = ['face', 'head', 'torso', 'legs', 'feet', 'back'] as const;
export type Slot = (typeof SLOTS)[number];

export type Garment = {
  id: string;
  name: string;
  description: string;
  slot: Slot;
  textures: string[];
  tint: string[];
  gemPrice: number;
  /** The price for students who pay in tiles: words spelt with common tiles. */
  tilePrice: string;
};

const garment = (
  id: string,
  slot: Slot,
  [name, description]: [string, string],
  [gemPrice, tilePrice]: [number, string],
  textures: string[],
  colour: string,
): Garment => ({
  id,
  slot,
  name,
  description,
  gemPrice,
  tilePrice,
  textures,
  tint: textures.map(() => colour),
});

const tee = ['tee_torso', 'tee_sleeves'];
const hoodie = ['hoodie_torso', 'hoodie_sleeves'];

export const wardrobe: Garment[] = [
  garment('cap-coral', 'head', ['Coral Cap', 'Keeps the sun off your sprout.'], [0, ''], ['cap'], '0xf0838a'),
  garment(
    'beanie-blue',
    'head',
    ['Bobble Hat', 'Knitted on a rainy day.'],
    [8, 'hat'],
    ['beanie'],
    '0x0c9ce5',
  ),
  garment(
    'crown',
    'head',
    ['Paper Crown', 'For the ruler of every spelling.'],
    [25, 'king'],
    ['crown'],
    '0xffc93c',
  ),
  garment('tee-plain', 'torso', ['Plain Tee', 'Goes with everything.'], [0, ''], tee, '0xefefef'),
  garment('tee-stripe', 'torso', ['Leaf Tee', 'Soft as moss.'], [6, 'top'], tee, '0x4cb963'),
  garment(
    'hoodie-gold',
    'torso',
    ['Golden Hoodie', 'Warm, with deep pockets.'],
    [18, 'warm'],
    hoodie,
    '0xffc93c',
  ),
  garment('jeans', 'legs', ['Denims', 'Ready for any adventure.'], [5, 'leg'], ['trousers'], '0x3d5a96'),
  garment(
    'trousers-plum',
    'legs',
    ['Plum Trousers', 'A little bit fancy.'],
    [12, 'plum'],
    ['trousers'],
    '0x9966cc',
  ),
  garment(
    'boots',
    'feet',
    ['Puddle Boots', 'Splash as much as you like.'],
    [9, 'wet'],
    ['boot_left', 'boot_right'],
    '0xf68016',
  ),
  garment(
    'sneakers',
    'feet',
    ['Quick Shoes', 'For running to the next word.'],
    [7, 'run'],
    ['shoe_left', 'shoe_right'],
    '0xffffff',
  ),
  garment(
    'backpack',
    'back',
    ['Book Bag', 'Holds twenty books and one sandwich.'],
    [15, 'bag'],
    ['backpack'],
    '0xa9714b',
  ),
];

export const skins = [
  '0x90b541',
  '0xffc93c',
  '0x7fcfe9',
  '0xf0838a',
  '0x9966cc',
  '0x4cb963',
  '0xcd6035',
  '0xe0e1e3',
];
export const findGarment = (id: string) => wardrobe.find((garment) => garment.id === id);
