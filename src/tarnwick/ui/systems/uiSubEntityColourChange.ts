import { defineSystem, type EntityView } from '../../core/declare';
import {
  UPDATE_BACKING_COLOUR,
  UPDATE_ICON_COLOUR,
  UPDATE_IMAGE_COLOUR,
  UPDATE_STROKE_COLOUR,
  UPDATE_TEXT_COLOUR,
} from '../uiNotifications';

type ColourNotification =
  | typeof UPDATE_BACKING_COLOUR
  | typeof UPDATE_TEXT_COLOUR
  | typeof UPDATE_ICON_COLOUR
  | typeof UPDATE_STROKE_COLOUR
  | typeof UPDATE_IMAGE_COLOUR;

function recolour(parts: readonly EntityView<'uiComponent' | 'tint'>[], asked: ColourNotification) {
  for (const { uiComponent, tint } of parts)
    for (const { name, value } of uiComponent.state.notifications) if (name === asked) tint.setTint(value);
}

/** Colours single parts of widgets; a change of the widget's palette paints over them. */
export const create = () =>
  defineSystem({
    id: 'uiSubEntityColourChange',
    entities: [
      { name: 'uiBackings', components: ['uiComponent', 'tint', 'uiBacking'] },
      { name: 'uiTextFields', components: ['uiComponent', 'tint', 'uiTextField'] },
      { name: 'uiIcons', components: ['uiComponent', 'tint', 'uiIcon'] },
      { name: 'uiStrokes', components: ['uiComponent', 'tint', 'uiStroke'] },
      { name: 'uiImages', components: ['uiComponent', 'tint', 'uiImage'] },
    ],
    system({ uiBackings, uiTextFields, uiIcons, uiStrokes, uiImages }) {
      recolour(uiBackings, UPDATE_BACKING_COLOUR);
      recolour(uiTextFields, UPDATE_TEXT_COLOUR);
      recolour(uiIcons, UPDATE_ICON_COLOUR);
      recolour(uiStrokes, UPDATE_STROKE_COLOUR);
      recolour(uiImages, UPDATE_IMAGE_COLOUR);
    },
  });
