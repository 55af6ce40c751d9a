// Where things happen on the stage, in stage pixels from its middle, y downwards: the skeletons are drawn for them.

/** Mouths of the penguins' five cannons after the pan to the cannon deck. */
export const MUZZLES = [
  [-165, -220],
  [-64, -186],
  [64, -138],
  [234, -68],
  [470, 30],
] as const;

/** Where a shot strikes the ship while it is near: ship_damage1 to 4, ship_damage_mast_1 and _2. */
export const HITS = [
  [-65, 82],
  [72, 88],
  [-156, 26],
  [156, 24],
  [-94, -146],
  [88, -142],
] as const;

/** The smallest ship has one mast, in the middle. */
export const ONLY_MAST_HIT = [-19, -158] as const;

/** The near ship's gun ports, from the left, by ship. */
export const PORTS = [1, 2, 3, 4, 6].map((count) =>
  Array.from({ length: count }, (_, i) => [(i - (count - 1) / 2) * (count > 4 ? 46 : 62), 44] as const),
);

/** How the ship lies while letters are put in order: so much smaller, and there. */
export const FAR = { scale: 0.5, x: 0, y: -126 } as const;
