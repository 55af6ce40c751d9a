/** Everything that a student's avatar can wear: data only, for whoever fills shops and schools. */

/** Skins, as the tints that colour the avatar's body. */
export const SKIN_TINTS = [
  '#90b541',
  '#e2b773',
  '#ae9dc4',
  '#7cc4cf',
  '#f0a48a',
  '#c98f5f',
  '#e0e1e3',
  '#a9714b',
  '#3fb5a8',
  '#f2a7cf',
  '#f5d9a8',
] as const;

export type WardrobeSlot = 'face' | 'head' | 'torso' | 'legs' | 'feet' | 'back';

type Item = {
  name: string;
  slot: WardrobeSlot;
  /** Files in `/assets/avatar/textures/`, without ".png": torso and sleeves, left and right shoe. */
  textures: readonly [string, string?];
  /** Tints of the textures, for clothes that come in many colours. */
  tint?: readonly string[];
};

const face = (name: string, texture: string): Item => ({ name, slot: 'face', textures: [texture] });
const single = (slot: 'head' | 'legs' | 'back', name: string, texture: string, tint?: string): Item => ({
  name,
  slot,
  textures: [texture],
  ...(tint && { tint: [tint] }),
});
const top = (name: string, texture: string, ...tint: string[]): Item => ({
  name,
  slot: 'torso',
  textures: [`${texture}_torso`, `${texture}_sleeves`],
  ...(tint.length && { tint: [tint[0] ?? '', tint[1] ?? tint[0] ?? ''] }),
});
const shoes = (name: string, texture: string, tint?: string): Item => ({
  name,
  slot: 'feet',
  textures: [`${texture}_left`, `${texture}_right`],
  ...(tint && { tint: [tint, tint] }),
});

/** Clothes for every day, in the colours that their tints give them. */
export const BASICS = [
  top('Blue T-shirt', 'tee', '#3fa9e8'),
  top('Gold T-shirt', 'tee', '#ffc93c'),
  top('Orange jumper', 'jumper', '#f68a37'),
  top('Lilac jumper', 'jumper', '#b394dd'),
  single('legs', 'Denim trousers', 'trousers', '#5d7fc4'),
  single('legs', 'Plum trousers', 'trousers', '#9a5f92'),
  single('legs', 'Sand shorts', 'shorts', '#e3c48d'),
  single('legs', 'Coral skirt', 'skirt', '#f0838a'),
  shoes('Red trainers', 'trainers', '#f25c68'),
  shoes('Green trainers', 'trainers', '#64c07a'),
  single('head', 'Gold cap', 'cap', '#ffc93c'),
  single('head', 'Blue woolly hat', 'woolly', '#62b4e8'),
  single('head', 'Paper crown', 'papercrown'),
  single('back', 'School bag', 'schoolbag', '#f68a37'),
] as const satisfies readonly Item[];

export const FACE_ITEMS = [
  face('Calm face', 'male_face'),
  face('Face with lashes', 'female_face'),
  face('Happy face', 'face_happy'),
  face('Freckles', 'face_freckles'),
  face('Moustache', 'face_moustache'),
  face('Cheeky face', 'face_cheeky'),
  face('Round glasses', 'face_glasses'),
  face('Wink', 'face_wink'),
  face('Amazed face', 'face_amazed'),
  face('Dreamy face', 'face_dreamy'),
  face('Wobbly tooth', 'face_tooth'),
  face('Cat whiskers', 'face_whiskers'),
  face('Rainbow cheeks', 'face_rainbow'),
  face('Cotton beard', 'face_beard'),
] as const satisfies readonly Item[];

/** A whole set from hat to shoes under one texture name. */
const outfit = (
  title: string,
  texture: string,
  head: string,
  back: string,
  legs = `${title} trousers`,
): readonly Item[] => [
  single('head', head, `${texture}_head`),
  top(`${title} top`, texture),
  single('legs', legs, `${texture}_legs`),
  shoes(`${title} shoes`, texture),
  single('back', back, `${texture}_back`),
];

export const OUTFITS = {
  explorer: outfit('Explorer', 'explorer', 'Explorer hat', 'Rucksack'),
  astronaut: outfit('Astronaut', 'astronaut', 'Space helmet', 'Jet pack'),
  pirate: outfit('Pirate', 'pirate', 'Pirate hat', 'Pirate cape'),
  wizard: outfit('Word wizard', 'wizard', 'Wizard hat', 'Star cape'),
  bee: outfit('Spelling bee', 'bee', 'Feelers', 'Wings'),
  sport: outfit('Sports', 'sport', 'Headband', 'Sports bag'),
  royal: outfit('Royal', 'royal', 'Crown', 'Royal cloak'),
  gardener: outfit('Gardener', 'gardener', 'Flower-pot hat', 'Carrot basket'),
  baker: outfit('Baker', 'baker', "Baker's hat", 'Giant pretzel'),
  diver: outfit('Diver', 'diver', 'Mask and snorkel', 'Starfish'),
  librarian: outfit('Librarian', 'librarian', 'Tower of books', 'Book wings'),
  drummer: outfit('Drummer', 'drummer', 'Parade hat', 'Big drum'),
  painter: outfit('Painter', 'painter', 'Beret', 'Palette', 'Rainbow skirt'),
  football: outfit('Football', 'football', 'Ball hat', "Winner's cup"),
  dinosaur: outfit('Dinosaur', 'dinosaur', 'Dinosaur hood', 'Dinosaur tail'),
  rain: outfit('Rain day', 'rain', 'Umbrella hat', 'Rain cloud'),
  winter: outfit('Winter market', 'winter', 'Ear muffs', 'Gingerbread heart'),
  sleepover: outfit('Sleepover', 'sleepover', 'Nightcap', 'Pillow'),
} as const;

export const WARDROBE: readonly Item[] = [...FACE_ITEMS, ...BASICS, ...Object.values(OUTFITS).flat()];

export const TEXTURE_NAMES = [
  ...new Set(WARDROBE.flatMap(({ textures }) => textures.flatMap((name) => name ?? []))),
];
