import { expect, test, vi } from 'vitest';
import type { ComponentRequest } from '../../core/declare';
import {
  ICON_AND_TEXT_BUTTON,
  INPUT_TEXT_CHECK_ICON_CUTOUT,
  NAV_EXIT_ICON_CUTOUT,
  SMALL_TOOLBAR_BUTTON,
  SMALL_TOOLBAR_HELP_ICON,
} from '../uiConstants';
import { type DimensionRecord, UIType } from '../uiTypes';
import { createEntityRecipes, type StyleOf } from '.';

const recipe = <Type extends UIType>(
  type: Type,
  style: StyleOf<Type>,
  hardcodedStyle?: DimensionRecord,
  components: readonly ComponentRequest[] = [],
) => createEntityRecipes({ type, tag: 'w', style, hardcodedStyle, components });

/** The last component of a type stands. */
function given(parts: ReturnType<typeof recipe>, part: string, type: string) {
  const found = parts[part]?.components.findLast((one) => typeof one === 'object' && one.type === type);
  return typeof found === 'object' ? { ...found.params, ...(found.init as object) } : undefined;
}
const placeOf = (parts: ReturnType<typeof recipe>, part: string) => {
  const { x, y } = given(parts, part, 'position') as { x?: number; y?: number };
  const scale = given(parts, part, 'scale') as { x: number; y: number };
  return [x ?? 0, y ?? 0, scale.x, scale.y];
};

test('the parts of a stretched button meet, and its outline surrounds it', () => {
  const button = recipe(UIType.ADHOC_BUTTON, { x: 100, y: 200, width: 200, height: 38, text: 'Go' });
  expect(Object.keys(button)).toEqual(
    'container leftEnd middle rightEnd leftStroke middleStroke rightStroke text'.split(' '),
  );
  expect(Object.keys(button).map((part) => placeOf(button, part))).toEqual([
    [105, 205, 1, 1],
    [0, 0, 0.5, 0.5],
    [19, 0, 162, 38],
    [181, 0, 0.5, 0.5],
    [-5, -5, 48 / 76, 48 / 76],
    [19, -5, 162, 48],
    [181, -5, 48 / 76, 48 / 76],
    [19, 0, 1, 1],
  ]);
  expect(given(button, 'container', 'hitTest')).toMatchObject({ width: 200, height: 38 });
});

test.each([
  { style: {}, size: 76, middle: [38, 0, 0, 76], why: 'two half discs' },
  { style: { width: 10 }, size: 76, middle: [38, 0, 0, 76], why: 'never narrower than its ends' },
  {
    style: { width: 158, requiresLeftEnd: false, requiresStroke: false },
    size: 158,
    middle: [0, 0, 120, 76],
    why: 'straight on the left',
  },
])('a button of $style is $size wide: $why', ({ style, size, middle }) => {
  const button = recipe(UIType.ADHOC_BUTTON, style);
  expect(given(button, 'container', 'hitTest')).toMatchObject({ width: size });
  expect(placeOf(button, 'middle')).toEqual(middle);
});

test('the banner rises from behind its place, the answer field and the progress bar keep their ends', () => {
  const banner = recipe(UIType.FEEDBACK, { y: 100, pokeY: 40, width: 440 });
  expect(given(banner, 'container', 'uiFeedback')).toEqual({ hiddenY: 146, revealedY: 100 });
  expect(placeOf(banner, 'middle')).toEqual([9, 0, 422, 73]);
  expect(placeOf(banner, 'middleStroke')).toEqual([9, -6, 422, 85]);

  const field = recipe(UIType.INPUT_BACKING, { width: 545 });
  expect(['middle', 'rightEnd', 'middleStroke', 'rightStroke'].map((part) => placeOf(field, part))).toEqual([
    [43, 0, 459, 86],
    [502, 0, 1, 1],
    [43, 5, 459, 1],
    [502, 5, 1, 1],
  ]);
  const typed = recipe(UIType.INPUT_TEXT, { width: 545, textX: null, textY: null });
  expect(placeOf(typed, 'text').slice(0, 2)).toEqual([7.5, 0]);

  const bar = recipe(UIType.PROGRESS_BAR, { progress: 50, topStrokeThickness: 4, bottomStrokeThickness: 2 });
  expect(given(bar, 'middle', 'uiProgressBar')).toMatchObject({ progress: 50, middleWidth: 24 });
  expect([placeOf(bar, 'middle'), placeOf(bar, 'bottomStroke')]).toEqual([
    [38, 4, 0, 76],
    [0, 80, 100, 2],
  ]);
});

test('sizes win over the caller for what they fix, and for nothing else', () => {
  const style = {
    icon: NAV_EXIT_ICON_CUTOUT,
    text: 'Exit',
    textX: 1,
    textStyle: { fontSize: 9, fontWeight: '700' },
  };
  const button = recipe(UIType.FIXED_ICON_AND_TEXT_BUTTON, style, ICON_AND_TEXT_BUTTON);
  expect(placeOf(button, 'text')[0]).toBe(43);
  expect(placeOf(button, 'icon').slice(0, 2)).toEqual([6, 4.5]);
  expect(given(button, 'text', 'text')).toMatchObject({ style: { fontSize: 23, fontWeight: '700' } });
  expect(style.textStyle.fontSize).toBe(9);
});

test("a caller's parent is the root's alone, its other components go to all parts and win over shared ones", () => {
  const parent = { type: 'child', params: { parent: 'menu' } } as const;
  const enter = { type: 'uiEnterPress', params: { enabled: true } } as const;
  const style = { icon: SMALL_TOOLBAR_HELP_ICON };
  const button = recipe(UIType.FIXED_ICON_BUTTON, style, SMALL_TOOLBAR_BUTTON, [parent, enter]);
  expect(Object.keys(button)).toEqual(['container', 'backing', 'icon']);
  expect(Object.keys(button).map((part) => given(button, part, 'child'))).toEqual([
    { parent: 'menu' },
    { parent: 'w' },
    { parent: 'w' },
  ]);
  expect(Object.keys(button).map((part) => given(button, part, 'uiEnterPress'))).toEqual([
    { enabled: false },
    { enabled: true },
    { enabled: true },
  ]);
});

test.each([
  { request: { tag: '' }, message: 'The tag for the above UI entity was not set.' },
  { request: { type: 'UIType.MOON' }, message: 'UI entity type: UIType.MOON has not been registered' },
  { request: { style: { icon: {} } }, message: 'Button icon does not have a texture or svg: w' },
])('$message', ({ request, message }) => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const widget = { type: UIType.ADHOC_BUTTON, tag: 'w', components: [], ...request } as never;
  expect(() => createEntityRecipes(widget)).toThrow(message);
  log.mockRestore();
});

test('without a text there is no text entity', () => {
  expect(recipe(UIType.TEXT, {})).toEqual({});
  expect(given(recipe(UIType.ICON, { icon: INPUT_TEXT_CHECK_ICON_CUTOUT }), 'icon', 'tint')).toEqual({
    tempColour: '#ffffff',
  });
});
