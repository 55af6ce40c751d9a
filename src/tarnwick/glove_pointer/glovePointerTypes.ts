export const TAP = 'tap';
export const TAP_FROM_RIGHT = 'tapFromRight';
export const SWIPE = 'swipe';
export const NOT_ALLOWED_SHAKE = 'notAllowedShake';
export type GloveType = typeof TAP | typeof TAP_FROM_RIGHT | typeof SWIPE | typeof NOT_ALLOWED_SHAKE;

export const GLOVE_W = 105;
export const GLOVE_H = 107;
