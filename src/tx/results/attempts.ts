import { g } from '../../app/graphql';

const statuses = ['NEAR_PROFICIENT', 'PROFICIENT', 'UNKNOWN', 'WORKING_TOWARDS'] as const;
export type StudentMissionStatus = (typeof statuses)[number];
export const missionStatus = g.oneOf('StudentMissionStatus', statuses);

/** One attempt as a cell shows it; the page writes the score as it wants it read. */
export type AttemptResult = { score: string; status: StudentMissionStatus };

type Block = { span: number; result?: AttemptResult; names: string };

/** Neighbours with the same score become one block; the first and the latest are no neighbours. */
export function mergeAttempts(first?: AttemptResult, best?: AttemptResult, latest?: AttemptResult): Block[] {
  const isEqual = (a?: AttemptResult, b?: AttemptResult) => a !== undefined && a.score === b?.score;
  const [isFirstBest, isBestLatest] = [isEqual(first, best), isEqual(best, latest)];
  if (isFirstBest && isBestLatest)
    return [{ span: 3, result: first, names: 'First, best and latest attempt' }];
  if (isFirstBest)
    return [
      { span: 2, result: first, names: 'First and best attempt' },
      { span: 1, result: latest, names: 'Latest attempt' },
    ];
  if (isBestLatest)
    return [
      { span: 1, result: first, names: 'First attempt' },
      { span: 2, result: latest, names: 'Best and latest attempt' },
    ];
  return [
    { span: 1, result: first, names: 'First attempt' },
    { span: 1, result: best, names: 'Best attempt' },
    { span: 1, result: latest, names: 'Latest attempt' },
  ];
}
