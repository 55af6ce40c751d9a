import type { InputTextStyle } from '../components/inputText';
import type { Context, TarnwickMeta } from '../context';
import { defineSystem, type EntityView } from '../declare';
import { colourOf, leftOf, topOf } from './pageElements';

type Field = {
  element: HTMLInputElement | HTMLTextAreaElement;
  isFocused: boolean;
  isWanted: boolean; // the focus belongs here
  worn: Partial<CSSStyleDeclaration>; // the page styles that it has
};
type FieldEntity = EntityView<'inputText' | 'display', 'tint'>;

/** Lays real text fields over the canvas and keeps them in step with their components. */
export const create = ({ tarnwick }: Context) =>
  defineSystem({
    id: 'renderInputText',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'inputs', components: ['inputText', 'display'], optional: ['tint'] }],
    deleted: [{ name: 'deleted', components: ['inputText'] }],
    state: { textDivsHash: new Map<string, Field>() },
    system({ camera, inputs, deleted, state: { textDivsHash } }) {
      for (const id of deleted) {
        textDivsHash.get(id)?.element.remove();
        textDivsHash.delete(id);
      }
      for (const entity of inputs) {
        const { id, inputText } = entity;
        const known = textDivsHash.get(id);
        if (known) synchronise(inputText, known);
        const field = known ?? createField(id, inputText.state.style, tarnwick.meta);
        textDivsHash.set(id, field);
        inputText.state.initialised = true;
        layOut(field, entity, camera, tarnwick.meta);
      }
    },
    destroy({ state: { textDivsHash } }) {
      for (const { element } of textDivsHash.values()) element.remove();
    },
  });

function createField(id: string, { rows }: InputTextStyle, { htmlDiv }: TarnwickMeta): Field {
  const element = document.createElement(rows > 0 ? 'textarea' : 'input');
  if (element instanceof HTMLTextAreaElement) element.rows = rows;
  element.id = id;
  // No help with spelling: that is what the student practises here.
  for (const aid of ['autocapitalize', 'autocorrect', 'autocomplete']) element.setAttribute(aid, 'off');
  for (const aid of ['spellcheck', 'writingsuggestions']) element.setAttribute(aid, 'false');

  const field: Field = { element, isFocused: false, isWanted: false, worn: {} };
  element.onfocus = () => {
    field.isFocused = true;
  };
  element.onblur = () => {
    field.isFocused = false;
  };
  element.oncut = (event) => event.preventDefault();
  element.onpaste = (event) => event.preventDefault();
  element.onkeypress = (event) => {
    if (event.key === 'Enter') event.preventDefault();
  };
  htmlDiv?.append(element);
  return field;
}

function synchronise({ state }: Components['inputText'], { element, isFocused }: Field) {
  state.updated = false;
  state.focusUpdated = false;
  if (state.valueUpdated) element.value = state.value;
  state.valueUpdated = false;
  if (state.value !== element.value) {
    state.value = element.value;
    state.updated = true;
  }
  if (state.focused !== isFocused) {
    state.focused = isFocused;
    state.focusUpdated = true;
  }
  if (state.clear) element.value = ''; // told as a change in the next frame
  state.clear = false;
}

/** Who goes on to a button by Tab comes back by Tab. */
const isAtButton = ({ htmlDiv }: TarnwickMeta) =>
  document.activeElement instanceof HTMLButtonElement && htmlDiv?.contains(document.activeElement);

function layOut(
  field: Field,
  entity: FieldEntity,
  { state: camera }: Components['camera'],
  meta: TarnwickMeta,
) {
  const { element, worn } = field;
  const { style, needsToFocus } = entity.inputText.state;
  const { xScale } = camera;
  const { visible } = entity.display.state;
  const fontSize = (!element.value && style.placeholderSize) || style.fontSize;
  dress(element, worn, {
    position: 'absolute',
    display: visible ? 'block' : 'none',
    left: `${leftOf(entity.display.state, camera, meta)}px`,
    top: `${topOf(entity.display.state, camera)}px`,
    width: `${style.width * xScale}px`,
    maxWidth: `${style.width * xScale}px`,
    height: `${style.height * xScale}px`,
    margin: '0',
    padding: pixels(style.padding),
    border: 'none',
    borderRadius: pixels(style.borderRadius),
    outline: 'none',
    background: style.background ?? 'transparent',
    resize: style.resize ?? 'both',
    color: style.fontColour ?? colourOf(entity.tint),
    fontFamily: style.fontFamily ?? '',
    fontSize: `${fontSize * xScale}px`,
    fontStyle: style.fontStyle ?? '',
    fontWeight: `${style.fontWeight ?? ''}`,
    lineHeight: `${style.lineHeight ?? 'normal'}`,
    textAlign: style.align,
  });
  if (element.placeholder !== style.placeholder) element.placeholder = style.placeholder;
  if (style.maxChars && element.maxLength !== style.maxChars) element.maxLength = style.maxChars;
  const hasFocus = document.activeElement === element;
  const isWanted = visible && needsToFocus;
  if (isWanted && !hasFocus && !(field.isWanted && isAtButton(meta))) element.focus({ preventScroll: true });
  if (!isWanted && hasFocus) element.blur();
  field.isWanted = isWanted;
}

const pixels = (value: string | number = 0) => (typeof value === 'number' ? `${value}px` : value);

/** A style costs the browser work even when it is the same again. */
function dress(
  element: HTMLElement,
  worn: Partial<CSSStyleDeclaration>,
  styles: Partial<CSSStyleDeclaration>,
) {
  for (const name in styles) {
    if (worn[name] === styles[name]) continue;
    Object.assign(element.style, { [name]: styles[name] });
    Object.assign(worn, { [name]: styles[name] });
  }
}
