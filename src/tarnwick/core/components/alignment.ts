/** Where a text lies in its box, which has its top left corner at the entity's position. */
export type AlignH = 'left' | 'center' | 'right';
export type AlignV = 'top' | 'center' | 'bottom';

const shares = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 };

/** How far into its box something of that size begins. */
export const offsetInBox = (align: AlignH | AlignV, box: number, size: number) =>
  (box - size) * (shares[align] ?? 0);
