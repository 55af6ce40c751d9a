const LONGEST = 30_000;

/** How long to wait after so many failures in a row, in milliseconds: 1 s, 2 s, 4 s ... 30 s. */
export const growingPause = (failures: number) => Math.min(1000 * 2 ** (failures - 1), LONGEST);

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
