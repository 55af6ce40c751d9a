/**
 * Every kind of node that an exercise may hold, with the data it carries. A kind's name chooses the component that
 * draws it, and its data are what that component gets. Questions count from 0.
 */
import {
  type Data,
  type Fields,
  flag,
  listOf,
  optional,
  readFields,
  recordOf,
  text,
  whole,
  withDefault,
} from './fields';

const none = {};
const styled = { className: text };
const question = { questionIndex: whole };
const option = { ...question, responseOptionId: text };
const gap = { ...question, id: text };
const group = { group: text, colour: text };
const answered = { ...question, correctAnswer: listOf(text) };
const multiChoice = {
  ...answered,
  columns: optional(whole),
  showCorrectAnswerBehaviour: optional(flag),
  fuzzyMark: optional(flag),
};
const dropDown = {
  ...question,
  group: text,
  opts: listOf(recordOf({ responseOptionId: text, value: text })),
};
const textInput = { ...option, largeField: flag, label: optional(text) };

/** These stand together in a node's data, or not at all. */
const firstGroup = { defaultGroup: optional(text), defaultColour: optional(text) };
const stimulus = { stimuliPresent: optional(flag), stimulusId: optional(text), stimulusType: optional(text) };
const together: Fields[] = [firstGroup, stimulus];

export const blockKinds = {
  'numbered-list': none,
  table: none,
  table_cell: none,
  table_row: none,
  'bulleted-list': none,
  'list-item': none,
  'heading-one': styled,
  'heading-two': styled,
  BlockStyleClassName: styled,
  ExerciseLayoutContainer: { questionCount: whole, stimuliPresent: optional(flag) },
  'MC.ResponseRequired': answered,
  'MC.ExactResponseRequired': answered,
  'MC.SingleResponse': option,
  'MC.MultipleResponse': option,
  UnknownBlockComponent: none,
  V2ClozeChoiceProvider: question,
  ClozeChoiceProvider: question,
  SkilfulClozeDragTextContainer: gap,
  ClozeDragTextContainer: { ...gap, group: text },
  ShuffleChildren: none,
  DropDownContainer: question,
  ShowAnswerWrapper: question,
  alignment: { align: withDefault(text, 'left') },
  SideDrawer: { tabs: listOf(text) },
  ShowContent: { value: text },
  'GroupedMcCheckbox.GroupProvider': firstGroup,
  'GroupedMcCheckbox.SetGroupButton': group,
  SkilfulLayoutContainer: { questionCount: whole, title: text, stimuliPresent: optional(flag) },
  PieceOfCakeLayoutContainer: { questionCount: whole, ...stimulus },
  SkilfulQuestionVisible: question,
  PieceOfCakeQuestionVisible: question,
  SkilfulMultiChoiceContainer: multiChoice,
  PieceOfCakeMultiChoiceContainer: multiChoice,
  SkilfulMultiChoiceSingleResponseContainer: option,
  PieceOfCakeMultiChoiceSingleResponseContainer: option,
  SkilfulMultiChoiceMultiResponseContainer: option,
  PieceOfCakeMultiChoiceMultiResponseContainer: option,
  K2BookQuestions: none,
  K2Answers: none,
  SkilfulStemHeading: none,
  StemHeading: none,
  ImageSoundQuestion: { audioId: optional(text), imageSrc: optional(text) },
  AnswerBox: none,
  AnswerBoxMed: none,
  AnswerBoxSlim: none,
  AudioQuestionContainer: { ...question, audioId: text },
  SkilfulRadioButtonMultiChoice: option,
  SkilfulCheckboxButtonMultiChoice: option,
  SkilfulContent: none,
  SkilfulDragPanelSticky: none,
  SkilfulStimulusContainer: { tabs: listOf(text) },
  SkilfulQuestionContent: none,
  SkilfulStimulusTabContent: { tab: text },
  SkilfulHighlightProvider: firstGroup,
  SkilfulHighlightBucket: group,
} satisfies Record<string, Fields>;

export const inlineKinds = {
  Img: { src: text },
  InlineStyleClassName: styled,
  UnknownInlineComponent: none,
  SkilfulClozeDropTextContainer: gap,
  ClozeDropTextContainer: gap,
} satisfies Record<string, Fields>;

export const markKinds = {
  underlined: none,
  italic: none,
  bold: none,
  DropDownOptionContainer: dropDown,
  code: none,
  TextInputContainer: textInput,
  SkilfulTextInputContainer: textInput,
  SkilfulDropDownOptionContainer: dropDown,
  'GroupedMcCheckbox.ClickToAddToGroupAndHighlight': option,
  SkilfulHighlightClickToAddToBucket: option,
} satisfies Record<string, Fields>;

type Kinds = typeof blockKinds & typeof inlineKinds & typeof markKinds;
export type KindName = keyof Kinds;
export type DataOfKind<Name extends KindName> = Data<Kinds[Name]>;

export const findKind = (kinds: Record<string, Fields>, name: string) =>
  Object.hasOwn(kinds, name) ? kinds[name] : undefined;

/** A node's data as its kind declares them. Fails where one is missing that the kind cannot do without. */
export function readData(fields: Fields, data: unknown) {
  const values: Record<string, unknown> = readFields(fields, data);
  for (const set of together) {
    const names = Object.keys(set).filter((name) => Object.hasOwn(fields, name));
    if (names.some((name) => values[name] === undefined)) for (const name of names) delete values[name];
  }
  return values;
}
