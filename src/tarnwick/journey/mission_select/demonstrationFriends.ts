import type { ExtraUser } from './props';

type Clothes = Record<string, readonly string[]>;
const friend = (userId: string, country: string, tint: string, clothes: Clothes): ExtraUser => ({
  userId,
  country,
  avatar: {
    skin: { tint },
    items: Object.entries(clothes).map(([name, textures]) => ({ slot: { name }, textures, tint: [] })),
  },
});

/** Four friends in the best clothes, for pictures of the product. */
export const EXTRA_USERS: readonly ExtraUser[] = [
  friend('fakeUser_01', 'aus', '#cf679f', {
    back: ['fairy_is_joy_wings'],
    torso: ['fairy_is_joy_shirt'],
    legs: ['fairy_is_joy_skirt'],
    feet: ['fairy_is_joy_shoe_l', 'fairy_is_joy_shoe_r'],
    head: ['fairy_is_joy_hair_hat'],
    face: ['fairy_is_joy_face'],
  }),
  friend('fakeUser_02', 'nz', '#ae9dc4', {
    back: ['skater_backpack'],
    torso: ['skater_shirt'],
    legs: ['skater_pants'],
    feet: ['skater_shoes_l', 'skater_shoes_r'],
    head: ['skater_hat'],
    face: ['skater_face'],
  }),
  friend('fakeUser_03', 'nz', '#4576b0', {
    torso: ['tiki_shirt_03'],
    legs: ['tiki_pants_01'],
    feet: ['tiki_shoes_01_1', 'tiki_shoes_01_2'],
    head: ['tiki_head_01'],
    face: ['male_face'],
  }),
  friend('fakeUser_04', 'nz', '#e2b773', {
    torso: ['adventurer_shirt_01'],
    legs: ['adventurer_pants_01'],
    feet: ['adventurer_shoes_02_1', 'adventurer_shoes_02_2'],
    head: ['adventurer_head_01'],
    face: ['male_face'],
  }),
];
