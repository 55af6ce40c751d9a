/** Size of the picture. */
export const GEM_ARTWORK_ORIG_W = 248;
export const GEM_ARTWORK_ORIG_H = 256;
export const GEM_SPARKLE_COLOUR = '#2FA6FF';
