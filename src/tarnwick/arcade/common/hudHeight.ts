/** Height of the strip at the top. It stands alone, so that levels can be judged without anything to draw with. */
export const HUD_H = 70;
