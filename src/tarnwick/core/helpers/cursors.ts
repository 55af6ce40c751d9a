export const DEFAULT_CURSOR = 'default';
export const HAND_CURSOR = 'pointer';
export const NONE = 'none';

export type Cursor = typeof DEFAULT_CURSOR | typeof HAND_CURSOR | typeof NONE;
