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
const hoodie = ['jumper_torso', 'jumper_sleeves'];
const trainers = ['trainers_left', 'trainers_right'];
const OWN_COLOURS = '0xffffff';

/** A whole set from hat to shoes; its pieces are sold one by one and go with everything. */
const outfit = (title: string, name: string, head: string, back: string, gems: number): Garment[] => {
  const piece = (slot: Slot, called: string, ...textures: string[]) =>
    garment(
      `${name}-${slot}`,
      slot,
      [called, `Belongs to the ${title} outfit.`],
      [gems, name],
      textures.map((each) => `${name}_${each}`),
      OWN_COLOURS,
    );
  return [
    piece('head', head, 'head'),
    piece('torso', `${title} Top`, 'torso', 'sleeves'),
    piece('legs', `${title} Trousers`, 'legs'),
    piece('feet', `${title} Shoes`, 'left', 'right'),
    piece('back', back, 'back'),
  ];
};

export const wardrobe: Garment[] = [
  garment('cap-coral', 'head', ['Coral Cap', 'Keeps the sun off your sprout.'], [0, ''], ['cap'], '0xf0838a'),
  garment(
    'beanie-blue',
    'head',
    ['Bobble Hat', 'Knitted on a rainy day.'],
    [8, 'hat'],
    ['woolly'],
    '0x0c9ce5',
  ),
  garment(
    'crown',
    'head',
    ['Paper Crown', 'For the ruler of every spelling.'],
    [25, 'king'],
    ['royal_head'],
    OWN_COLOURS,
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
  garment('boots', 'feet', ['Puddle Boots', 'Splash as much as you like.'], [9, 'wet'], trainers, '0xf68016'),
  garment(
    'sneakers',
    'feet',
    ['Quick Shoes', 'For running to the next word.'],
    [7, 'run'],
    trainers,
    '0xffffff',
  ),
  garment(
    'backpack',
    'back',
    ['Book Bag', 'Holds twenty books and one sandwich.'],
    [15, 'bag'],
    ['schoolbag'],
    '0xa9714b',
  ),
  ...outfit('Explorer', 'explorer', 'Explorer Hat', 'Rucksack', 10),
  ...outfit('Sports', 'sport', 'Headband', 'Sports Bag', 10),
  ...outfit('Spelling Bee', 'bee', 'Feelers', 'Wings', 14),
  ...outfit('Pirate', 'pirate', 'Pirate Hat', 'Pirate Cape', 16),
  ...outfit('Astronaut', 'astronaut', 'Space Helmet', 'Jet Pack', 20),
  ...outfit('Word Wizard', 'wizard', 'Wizard Hat', 'Star Cape', 22),
  ...outfit('Royal', 'royal', 'Royal Crown', 'Royal Cloak', 28),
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
