export {
  ClozeChoiceProvider,
  ClozeDragTextContainer,
  ClozeDropTextContainer,
  ClozeWordWithCopy,
  V2ClozeChoiceProvider,
} from './Cloze';
export { DropDownOptionContainer, DropDownToClear } from './DropDown';
export { ClickToAddToGroup, GroupProvider, SetGroupButton } from './Groups';
export { ShowAnswerWrapper } from './ShowAnswerWrapper';
export { ShuffleChildren } from './ShuffleChildren';
export { TextInputContainer } from './TextInput';
export { useOption } from './useOption';
