import { PASSED, PROFICIENT } from '../../scores';

/** Scores fall into three bands. */
export const bands = [
  { from: PROFICIENT, name: 'Proficient', colour: '#a4d9a4', status: 'PROFICIENT' },
  { from: PASSED, name: 'Near Proficient', colour: '#efc051', status: 'NEAR_PROFICIENT' },
  { from: Number.NEGATIVE_INFINITY, name: 'Working Towards', colour: '#ff6666', status: 'WORKING_TOWARDS' },
] as const;
export type Band = 0 | 1 | 2;

/** 0 is proficient, 2 working towards. */
export function scoreToPassrate(score: number): Band {
  if (score >= bands[0].from) return 0;
  return score >= bands[1].from ? 1 : 2;
}
export const passrateToCssColor = (band: Band) => bands[band].colour;
