import type { Components } from '../document';
import * as responses from '../responses';
import * as questions from './questions';
import { SkilfulLayoutContainer } from './SkilfulLayoutContainer';
import { SkilfulQuestionContent } from './SkilfulQuestionContent';
import { SkilfulStimulusContainer, SkilfulStimulusTabContent } from './SkilfulStimulus';

/** What the documents of this layout name. */
export const skilfulPieces = {
  SkilfulLayoutContainer,
  SkilfulStimulusContainer,
  SkilfulStimulusTabContent,
  SkilfulQuestionContent,
  SkilfulMultiChoiceContainer: questions.SkilfulMultiChoiceContainer,
  SkilfulMultiChoiceSingleResponseContainer: questions.SingleResponse,
  SkilfulMultiChoiceMultiResponseContainer: questions.MultiResponse,
  SkilfulRadioButtonMultiChoice: questions.SkilfulRadioButtonMultiChoice,
  SkilfulCheckboxButtonMultiChoice: questions.SkilfulCheckboxButtonMultiChoice,
  SkilfulStemHeading: questions.SkilfulStemHeading,
  SkilfulContent: questions.SkilfulContent,
  SkilfulDragPanelSticky: questions.SkilfulDragPanelSticky,
  SkilfulTextInputContainer: responses.TextInputContainer,
  SkilfulDropDownOptionContainer: responses.DropDownToClear,
  SkilfulHighlightProvider: responses.GroupProvider,
  SkilfulHighlightBucket: responses.SetGroupButton,
  SkilfulHighlightClickToAddToBucket: responses.ClickToAddToGroup,
  V2ClozeChoiceProvider: responses.V2ClozeChoiceProvider,
  SkilfulClozeDragTextContainer: responses.ClozeWordWithCopy,
  SkilfulClozeDropTextContainer: responses.ClozeDropTextContainer,
} satisfies Components;
