export const DEFAULT_AVATAR_NAME = 'me';

export const FACE = 'faceSlot';
export const HEADWEAR = 'headwearSlot';
export const SHIRT_FOREARMS = 'shirtForearmsSlot';
export const SHIRT_TORSO = 'shirtTorsoSlot';
export const PANTS = 'pantsSlot';
export const BACKPACK = 'backpackSlot';
export const LEFT_SHOE = 'shoeLSlot';
export const RIGHT_SHOE = 'shoeRSlot';

export const CLOTHING_SLOTS_AR = [
  HEADWEAR,
  SHIRT_FOREARMS,
  SHIRT_TORSO,
  PANTS,
  BACKPACK,
  LEFT_SHOE,
  RIGHT_SHOE,
] as const;

/** They take the colour of the skin. */
export const BODY_PART_SLOTS = [
  'earLSlot',
  'earRSlot',
  'headSlot',
  'forearmsSlot',
  'torsoSlot',
  'handRSlot',
  'handLSlot',
  'fingerR1Slot',
  'fingerR2Slot',
  'fingerR3Slot',
  'fingerL1Slot',
  'fingerL2Slot',
  'fingerL3Slot',
  'thumbLSlot',
  'thumbRSlot',
  'legsSlot',
  'footRSlot',
  'footLSlot',
] as const;

export const DEFAULT_SKIN_COLOUR = '#90b541';
export const DEFAULT_ITEM_TINT = '#ffffff';
export const DEFAULT_FACE = 'male_face';
