import type { Components } from '../document';
import { ShowAnswerWrapper, ShuffleChildren } from '../responses';
import { ExerciseLayoutContainer } from './ExerciseLayoutContainer';
import { ExactResponseRequired, MultipleResponse, ResponseRequired, SingleResponse } from './MultiChoice';

import { ShowContent, SideDrawer } from './SideDrawer';

export { VanillaExercise } from './VanillaExercise';

/** What the documents of this layout name. */
export const vanillaComponents: Components = {
  ExerciseLayoutContainer,
  'MC.ResponseRequired': ResponseRequired,
  'MC.ExactResponseRequired': ExactResponseRequired,
  'MC.SingleResponse': SingleResponse,
  'MC.MultipleResponse': MultipleResponse,
  SideDrawer,
  ShowContent,
  ShowAnswerWrapper,
  ShuffleChildren,
};
