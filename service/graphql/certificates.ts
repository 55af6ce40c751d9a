import { randomUUID } from 'node:crypto';
import { shortName } from '../../src/shortName';
import { progressOf } from '../school/reports';
import { resultsOf } from '../school/results';
import type { Certificate } from '../school/state';
import { type Student, studentsOf } from '../seeds/people';
import { type Context, mustBeAdult } from './context';

type Wishes = { certificateType: Certificate['kind']; name: string; score: number; date: string };

const LONGEST_DATE = 40; // letters
const EVER = { start: 0, end: Number.POSITIVE_INFINITY };

export const certificateFields = {
  /** Only for the user's own students, and for no more points than they have earned. */
  getStudentCertificate({ certificateType: kind, name, score, date }: Wishes, context: Context) {
    const { state, change } = context.school;
    const hasEarned = ({ userId }: Student) =>
      progressOf(resultsOf(state, userId), EVER).totalPoints >= score;
    const holders = studentsOf(mustBeAdult(context)).filter((student) => shortName(student) === name);
    if (score < 0 || date.length > LONGEST_DATE || !holders.some(hasEarned)) return null;

    const id = randomUUID(); // whoever has the address may open the sheet: nobody guesses it
    change(() => state.certificates.set(id, { kind, name, points: score, date }));
    return { location: context.addresses.certificate(id) };
  },
};
