import { ASSETS_URL } from '../settings';

const face = (weight: string, file: string) => `
  @font-face { font-family: museo-sans-rounded; font-weight: ${weight}; font-display: swap; src: url(${ASSETS_URL}fonts/${file}); }`;

/** The packaged faces under the name by which the family's own host calls them. */
export const roundedFont = `${face('500', 'MuseoSansRounded500.otf')}${face('700', 'PellwickSwisBold.ttf')}${face('900', 'PellwickSwisBlack.ttf')}`;
