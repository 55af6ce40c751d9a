import { g } from '../../app/graphql';
import { type CurriculumYear, curriculumMission } from '../report_model';

declare global {
  interface GraphqlInputs {
    Quenmoor_YearLevel: CurriculumYear;
  }
}

/** The missions of a year, of one strand or of all. */
export const missionsOfYear = g.query(
  'MissionsResults',
  { year: 'Quenmoor_YearLevel!', strand: 'String' },
  {
    missions: g.field(
      'year: $year, category: $strand, readyOnly: true',
      g.list(curriculumMission),
      'Quenmoor_missions',
    ),
  },
);
