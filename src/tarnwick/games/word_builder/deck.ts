import type { Point } from '../../common/pointHelpers';

/** Of the upper left corner of a ball in the lowest row. */
const BOTTOM = 435;
/** How far the balls of each row lie above it. */
const ROWS = [0, 85, 171, 256] as const;
const BALL = 100;

type Place = readonly [x: number, row: number];

/**
 * Two pyramids, from the middle of the stage; in the order in which the letters of a word take them, so that every
 * part of the list stands.
 */
const PLACES: readonly Place[] = [
  [112, 0],
  [212, 0],
  [162, 1],
  [312, 0],
  [262, 1],
  [212, 2],
  [-212, 0],
  [-312, 0],
  [-262, 1],
  [-412, 0],
  [-362, 1],
  [-312, 2],
  [412, 0],
  [362, 1],
  [312, 2],
  [262, 3],
  [-512, 0],
  [-462, 1],
  [-412, 2],
  [-362, 3],
];

export const deckPlaces = (stageWidth: number): readonly Point[] =>
  PLACES.map(([x, row]) => ({ x: stageWidth / 2 + x, y: BOTTOM - (ROWS[row] ?? 0) }));

const placeAt = (x: number, row: number) => PLACES.findIndex((place) => place[0] === x && place[1] === row);

/** Row by row from the top, across both pyramids. */
const READING_ORDER = [...PLACES.keys()].sort((a, b) => {
  const [[x = 0, row = 0] = [], [otherX = 0, otherRow = 0] = []] = [PLACES[a], PLACES[b]];
  return otherRow - row || x - otherX;
});
export const readDeck = (letters: readonly string[]) =>
  READING_ORDER.map((place) => letters[place] ?? '').join('');

/** Where a ball rolls that rests on too little: it needs two below it, or one and a neighbour to lean on. */
function placeBelow(place: number, isTaken: (place: number) => boolean) {
  const [x, row] = PLACES[place] as Place;
  if (row === 0) return;
  const [left, right] = [placeAt(x - BALL / 2, row - 1), placeAt(x + BALL / 2, row - 1)];
  const [onLeft, onRight] = [isTaken(left), isTaken(right)];
  const rests =
    (onLeft && onRight) ||
    (onRight && isTaken(placeAt(x - BALL, row))) ||
    (onLeft && isTaken(placeAt(x + BALL, row)));
  if (!rests) return onLeft ? right : left;
}

/** The balls that roll down until all lie still: from where to where. */
export function settle(taken: readonly number[]) {
  const now = new Map(taken.map((place) => [place, place]));
  const isTaken = (place: number) => now.has(place);
  for (let hasMoved = true; hasMoved; ) {
    hasMoved = false;
    for (const place of PLACES.keys()) {
      const below = isTaken(place) ? placeBelow(place, isTaken) : undefined;
      if (below === undefined) continue;
      now.set(below, now.get(place) as number);
      now.delete(place);
      hasMoved = true;
    }
  }
  return [...now].flatMap(([to, from]) => (to === from ? [] : [{ from, to }]));
}
