import { g } from '../../app/graphql';
import { curriculumMission } from '../report_model';

export const missionById = g.query(
  'MissionResults',
  { id: 'ID!' },
  { mission: g.field('id: $id', curriculumMission, 'Quenmoor_mission') },
);
