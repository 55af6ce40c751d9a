import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory } from '../../core/componentFactories';
import type { Package } from '../../core/definePackage';
import { type Moments, type Step, type Widget, wait } from '../../testing/scene';
import { charactersPackage, createCharacterFactory } from '../common';
import type { AvatarAnimation } from './assets';
import { avatarPackage, createAvatar, createAvatarManager } from './index';

const dressedAs = (set: string) => [
  { slot: { name: 'head' }, textures: [`${set}_head`] },
  { slot: { name: 'torso' }, textures: [`${set}_torso`, `${set}_sleeves`] },
  { slot: { name: 'legs' }, textures: [`${set}_legs`] },
  { slot: { name: 'feet' }, textures: [`${set}_left`, `${set}_right`] },
  { slot: { name: 'back' }, textures: [`${set}_back`] },
];

/** One in its bare skin, the others dressed from hat to shoes. */
const company = [
  { skin: '#90b541', face: 'male_face', clothes: [] },
  { skin: '#e2b773', face: 'female_face', clothes: dressedAs('explorer') },
  { skin: '#ae9dc4', face: 'face_happy', clothes: dressedAs('pirate') },
  { skin: '#7cc4cf', face: 'face_freckles', clothes: dressedAs('wizard') },
  { skin: '#f0a48a', face: 'face_cheeky', clothes: dressedAs('royal') },
].map(({ skin, face, clothes }, index) => ({
  avatarName: `avatar${index}`,
  skin: { tint: skin },
  items: [{ slot: { name: 'face' }, textures: [face] }, ...clothes],
}));

const wardrobe: Package = {
  register({ engine }) {
    for (const each of company) createAvatarManager({ engine }).updateItems(each, false);
  },
};

export const widget: Widget = {
  packages: [charactersPackage, avatarPackage, wardrobe],
  build({ engine }) {
    const { createSprite } = createCoreFactory({ engine });
    const room = engine.getSingleton('camera').state.virtualWidth / company.length;
    createSprite({ texture: WHITE_PIXEL, scaleX: 1280, scaleY: 768, tint: '#bfe8ea', layer: 0 });
    createSprite({ texture: WHITE_PIXEL, y: 600, scaleX: 1280, scaleY: 168, tint: '#95d36e', layer: 1 });
    company.forEach(({ avatarName }, index) => {
      const place = { x: (index + 0.5) * room, y: 630, scale: 0.3, layer: 2 };
      createCharacterFactory({ engine }).createCharacter({ id: avatarName, ...place });
      engine.entityApi.addComponent(avatarName, createAvatar(avatarName));
    });
  },
};

const play =
  (anim: AvatarAnimation): Step =>
  (view) => {
    for (const { avatarName } of company)
      view.component(avatarName, 'spine').setAnimation({ anim, loop: true });
  };

export const moments: Moments = {
  standing: [wait(0.2), play('Idle'), wait(1)],
  waving: [wait(0.2), play('Wave01'), wait(0.9)],
  cheering: [wait(0.2), play('Victory01'), wait(0.4)],
  'hand on hip': [wait(0.2), play('loiter_hand_on_hip'), wait(1.6)],
};
