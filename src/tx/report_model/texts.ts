export const stringInitials = (name: string) =>
  name
    .split(' ')
    .map((word) => [...word][0] ?? '')
    .join('');

export const plural = (one: string, many: string, count: number) => (count === 1 ? one : many);

/** "SightWords" are "Sight Words". */
export const strandName = (strand: string) => strand.replace(/([a-z])([A-Z])/g, '$1 $2');

/** Orders texts without regard to case. */
export function cmpI(a: string, b: string) {
  const [first, second] = [a.toUpperCase(), b.toUpperCase()];
  if (first === second) return 0;
  return first > second ? 1 : -1;
}

/** "12.5%"; a score or an improvement of nothing is a dash. */
export const toPercent = (value: number) => (value > 0 ? `${value}%` : '-');
