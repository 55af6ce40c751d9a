const svg = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${content}</svg>`;

/** A white ring; the tint gives it its colour. */
export const BOTTOM_RING_ART = svg(
  323,
  '<circle cx="161.5" cy="161.5" r="150.75" fill="none" stroke="#fff" stroke-width="21.5"/>',
);

export const TOP_RING_SIZE = 337;
/** A third of a ring, from the top round the left side, with round ends and a white outline. */
export const buildTopRingArt = (colour: string) =>
  svg(
    TOP_RING_SIZE,
    `<path fill="${colour}" fill-rule="evenodd" stroke="#fff" stroke-width="3" d="M168.5 7A161.500 161.500 0 0 0 28.640 249.250A14.750 14.750 0 0 0 54.180 234.500A132 132 0 0 1 168.500 36.500A14.750 14.750 0 0 0 168.500 7Z"/>`,
  );

/** A play triangle with round corners. */
export const START_ICON = {
  viewBox: '0 0 217.83 250.04',
  defs: '<path fill="#fff" stroke="#fff" stroke-width="44" stroke-linejoin="round" d="M22 36V214L190 125Z"/>',
};
