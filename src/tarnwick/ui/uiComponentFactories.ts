import type { CreationRecord, ParamsOf, StartOf } from '../core/declare';

// Creation records of the kit's components. Games use them to make an entity of their own answer to a tag.
export const createUIComponent = ({ tag, userData }: Pick<ParamsOf<'uiComponent'>, 'tag' | 'userData'>) =>
  ({ type: 'uiComponent', params: { tag, userData } }) satisfies CreationRecord;
export const createUIPalette = ({ swatch, invertedColours }: StartOf<'uiPalette'>) =>
  ({ type: 'uiPalette', init: { swatch, invertedColours } }) satisfies CreationRecord;
export const createUIProgressBar = (style: StartOf<'uiProgressBar'>) =>
  ({ type: 'uiProgressBar', init: style }) satisfies CreationRecord;
export const createUIProgressBarPart = (partType: StartOf<'uiProgressBarPart'>) =>
  ({ type: 'uiProgressBarPart', init: partType }) satisfies CreationRecord;
export const createUITagLink = ({ tags }: ParamsOf<'uiTagLink'>) =>
  ({ type: 'uiTagLink', params: { tags } }) satisfies CreationRecord;
export const createUIFeedback = ({ hiddenY, revealedY }: ParamsOf<'uiFeedback'>) =>
  ({ type: 'uiFeedback', params: { hiddenY, revealedY } }) satisfies CreationRecord;
export const createUIEnterPress = ({ enabled }: ParamsOf<'uiEnterPress'> = {}) =>
  ({ type: 'uiEnterPress', params: { enabled } }) satisfies CreationRecord;

export const createUIContainer = () => 'uiContainer' as const;
export const createUIBacking = () => 'uiBacking' as const;
export const createUIStroke = () => 'uiStroke' as const;
export const createUITextField = () => 'uiTextField' as const;
export const createUIIcon = () => 'uiIcon' as const;
export const createUIButton = () => 'uiButton' as const;
export const createUIImage = () => 'uiImage' as const;
