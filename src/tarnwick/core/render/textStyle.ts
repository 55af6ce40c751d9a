/** Where a text lies in its box, which has its top left corner at the entity's position. */
export type AlignH = 'left' | 'center' | 'right';
export type AlignV = 'top' | 'center' | 'bottom';
