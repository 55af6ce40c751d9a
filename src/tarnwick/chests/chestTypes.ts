export const GEM_CHEST = 'GEM';
export const COMMON_CHEST = 'COMMON';
export const RARE_CHEST = 'RARE';
export const MYTHIC_CHEST = 'MYTHIC';

export const ALL_PRIMARY_CHEST_TYPES = [GEM_CHEST] as const;
/** In rising worth. */
export const ALL_SECONDARY_CHEST_TYPES = [COMMON_CHEST, RARE_CHEST, MYTHIC_CHEST] as const;
export const ALL_CHEST_TYPES = [...ALL_PRIMARY_CHEST_TYPES, ...ALL_SECONDARY_CHEST_TYPES] as const;
export type ChestType = (typeof ALL_CHEST_TYPES)[number];

/** A mission without a chest says "BLANK": there is no picture for that. */
export const isChestType = (type: unknown): type is ChestType =>
  (ALL_CHEST_TYPES as readonly unknown[]).includes(type);

export type ChestTypeRequest = {
  type: ChestType;
  needsSounds?: boolean;
  needsSpine?: boolean;
  needsStatic?: boolean;
};

export const ANIM_STATIC = 'static';
export const ANIM_IDLE = 'idle';
export const ANIM_OPEN = 'open';
export const ANIM_OPEN_EMPTY = 'openEmpty';

/** Closes the last band of a table of chest thresholds. */
export const UPPER_BOUND_OF_TOP_CHEST = 'UPPER_BOUND_OF_TOP_CHEST';

export const DELAY_FROM_CHEST_OPEN_ANIM_TO_START_OF_SFX = 0.16; // seconds
export const STATIC_GEM_CHEST_W = 180;
export const STATIC_GEM_CHEST_H = 180;
