import { logError } from '../../core/logger';
import { UIType } from '../uiTypes';
import { adhocButtonRecipe } from './adhocButton';
import { feedbackRecipe } from './feedback';
import { fixedIconAndTextButtonRecipe, fixedIconButtonRecipe, fixedTextButtonRecipe } from './fixedButtons';
import { iconRecipe } from './icon';
import { inputBackingRecipe, inputTextRecipe } from './inputField';
import { progressBarRecipe } from './progressBar';
import { roundedRectRecipe } from './roundedRect';
import { dynamicTextRecipe, imageRecipe, textRecipe } from './text';
import type { Recipe, WidgetRequest } from './widget';

export const uiEntityRecipes = {
  [UIType.ADHOC_BUTTON]: adhocButtonRecipe,
  [UIType.FIXED_ICON_BUTTON]: fixedIconButtonRecipe,
  [UIType.FIXED_ICON_AND_TEXT_BUTTON]: fixedIconAndTextButtonRecipe,
  [UIType.FIXED_TEXT_BUTTON]: fixedTextButtonRecipe,
  [UIType.ICON]: iconRecipe,
  [UIType.IMAGE]: imageRecipe,
  [UIType.INPUT_TEXT]: inputTextRecipe,
  [UIType.DYNAMIC_TEXT]: dynamicTextRecipe,
  [UIType.INPUT_BACKING]: inputBackingRecipe,
  [UIType.PROGRESS_BAR]: progressBarRecipe,
  [UIType.ROUNDED_RECT]: roundedRectRecipe,
  [UIType.TEXT]: textRecipe,
  [UIType.FEEDBACK]: feedbackRecipe,
} satisfies Record<UIType, unknown>;

export type StyleOf<Type extends UIType> = NonNullable<
  Parameters<(typeof uiEntityRecipes)[Type]>[0]['style']
>;

/** Describes a widget without making it. */
export function createEntityRecipes<Type extends UIType>({
  type,
  ...request
}: WidgetRequest<StyleOf<Type>, unknown> & { type: Type }): Recipe {
  const { tag, style, components, userData } = request;
  if (!tag) {
    logError('style', style, 'components', components, 'userData', userData);
    throw new Error('The tag for the above UI entity was not set.');
  }
  const recipe = uiEntityRecipes[type] as ((given: typeof request) => Recipe) | undefined;
  if (!recipe) throw new Error(`UI entity type: ${type} has not been registered`);
  return recipe(request);
}
