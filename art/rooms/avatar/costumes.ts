/** What students wear in the workshop's own pictures. What the shop sells stands in the service's wardrobe. */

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

type WardrobeSlot = 'face' | 'head' | 'torso' | 'legs' | 'feet' | 'back';

export type Item = {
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

/** A whole outfit of the shop from hat to shoes, by the name of its textures. */
export const outfit = (texture: string): readonly Item[] => [
  single('head', `${texture} hat`, `${texture}_head`),
  top(`${texture} top`, texture),
  single('legs', `${texture} trousers`, `${texture}_legs`),
  shoes(`${texture} shoes`, texture),
  single('back', `${texture} back`, `${texture}_back`),
];
