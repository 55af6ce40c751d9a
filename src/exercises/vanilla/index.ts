import type { Components } from '../document';
import * as responses from '../responses';
import { ExerciseLayoutContainer } from './ExerciseLayoutContainer';
import { ExactResponseRequired, MultipleResponse, ResponseRequired, SingleResponse } from './MultiChoice';
import { ShowContent, SideDrawer } from './SideDrawer';

export { ExerciseProgress } from './ExerciseProgress';
export { SinglePageExercise } from './SinglePageExercise';
export { SubmitContinueButton } from './SubmitContinueButton';
export { SceneFigures, sceneOf } from './scenes';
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
  ShowAnswerWrapper: responses.ShowAnswerWrapper,
  ShuffleChildren: responses.ShuffleChildren,
  DropDownContainer: responses.ShowAnswerWrapper,
  DropDownOptionContainer: responses.DropDownOptionContainer,
  TextInputContainer: responses.TextInputContainer,
  ClozeChoiceProvider: responses.ClozeChoiceProvider,
  ClozeDragTextContainer: responses.ClozeDragTextContainer,
  ClozeDropTextContainer: responses.ClozeDropTextContainer,
  'GroupedMcCheckbox.GroupProvider': responses.GroupProvider,
  'GroupedMcCheckbox.SetGroupButton': responses.SetGroupButton,
  'GroupedMcCheckbox.ClickToAddToGroupAndHighlight': responses.ClickToAddToGroup,
};
