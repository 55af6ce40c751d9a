import { keyChoice } from '../../../ui';
import jasActivity from './jasActivity';
import jasBreadcrumb from './jasBreadcrumb';
import jasData from './jasData';
import jasGameState from './jasGameState';
import jasNavData from './jasNavData';
import { tags } from './tags';

export const components = [
  jasGameState,
  jasData,
  jasActivity,
  jasNavData,
  jasBreadcrumb,
  keyChoice,
  ...Object.values(tags),
];
