/** The size of what is drawn. */
export const TYPE_DISPLAY = 'TypeDisplay';
/** A fixed size. */
export const TYPE_RECT = 'TypeRect';
/** The drawn size of a skeleton, around its origin. */
export const TYPE_SPINE = 'TypeSpine';

export type HitTestType = typeof TYPE_DISPLAY | typeof TYPE_RECT | typeof TYPE_SPINE;
