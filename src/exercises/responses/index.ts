export {
  ClozeChoiceProvider,
  ClozeDragTextContainer,
  ClozeDropTextContainer,
  ClozeWordWithCopy,
} from './Cloze';
export { DropDownOptionContainer } from './DropDown';
export { ClickToAddToGroup, GroupProvider, SetGroupButton } from './Groups';
export { ShowAnswerWrapper } from './ShowAnswerWrapper';
export { ShuffleChildren } from './ShuffleChildren';
export { TextInputContainer } from './TextInput';
export { useOption } from './useOption';
