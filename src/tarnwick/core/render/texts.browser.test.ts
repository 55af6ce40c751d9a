import handwriting from '@fontsource/edu-qld-beginner/files/edu-qld-beginner-latin-500-normal.woff2?url';
import { BitmapFontManager } from 'pixi.js';
import { expect, onTestFinished, test, vi } from 'vitest';
import { readPixels } from '../../testing/pixels';
import { startStage } from '../../testing/startStage';
import { pixelDensity } from '../canvas/pixelDensity';
import { createInputTextComponent, createRotation } from '../componentFactories';

vi.mock('../canvas/pixelDensity', { spy: true });

const boxes = [
  { alignH: 'left', alignV: 'top', x: 0, y: 0 },
  { alignH: 'center', alignV: 'center', x: 0.5, y: 0.5 },
  { alignH: 'right', alignV: 'bottom', x: 1, y: 1 },
] as const;
const box = { maxWidth: 160, maxHeight: 80, fontSize: 20 };

test.each(boxes)(
  'canvas texts stand $alignH and $alignV in their box, in any window',
  ({ x, y, ...align }) => {
    BitmapFontManager.install({ name: 'glyphs', style: { fontSize: 40 }, chars: 'ship' });
    const view = startStage();
    view.createText({ id: 'text', text: 'ship', x: 10, y: 5, style: { ...box, ...align, trim: false } });
    view.createBitmapText({
      id: 'bits',
      text: 'ship',
      x: 10,
      y: 5,
      style: { ...box, ...align, fontName: 'glyphs' },
    });
    const { drawnTexts, drawnBitmapTexts } = view.singleton('render').state;
    for (const pixels of [100, 250]) {
      view.singleton('camera').setActualHeight(pixels);
      view.frame();
      for (const [id, drawn] of Object.entries({ ...drawnTexts, ...drawnBitmapTexts })) {
        const { width, height } = view.component(id, 'display').state;
        expect(width).toBeGreaterThan(25);
        expect(width).toBeLessThan(50);
        expect(drawn.x).toBeCloseTo(10 + (160 - width) * x);
        expect(drawn.y).toBeCloseTo(5 + (80 - height) * y);
        expect(drawn.style.fontSize).toBe(20 * (pixels / 100)); // sharp: as many pixels as the window has
      }
    }
  },
);

test('a text that is shown much larger has more pixels, and its place stays', () => {
  const view = startStage();
  view.createText({ id: 'text', text: 'ship', x: 10, y: 5, style: { ...box, trim: false } });
  view.frame();
  const { width } = view.component('text', 'display').state;
  const drawn = view.singleton('render').state.drawnTexts.text;
  const fontSize = Number(drawn?.style.fontSize);
  view.component('text', 'scale').setScale(2);
  view.frame();
  expect(drawn?.style.fontSize).toBe(2 * fontSize);
  expect(view.component('text', 'display').state.width / width).toBeCloseTo(2, 1);
  expect(drawn).toMatchObject({ x: 10, y: 5 });
});

test.each([1, 2])(
  'a trimmed letter is whole and in its place, on a screen of density %i',
  async (density) => {
    vi.mocked(pixelDensity).mockReturnValue(density);
    onTestFinished(() => void vi.mocked(pixelDensity).mockReset());
    const view = startStage();
    const font = await new FontFace('handwriting', `url(${handwriting})`).load();
    document.fonts.add(font);
    const style = { fontFamily: 'handwriting', fontSize: 60 }; // none has a j that leans further out of its room
    view.createText({ id: 'trimmed', text: 'j', x: 20, y: 20, style: { ...style, trim: true } });
    view.createText({ id: 'other', text: 'j', x: 130, y: 20, style: { ...style, trim: false } });
    view.frame();
    const colourAt = await readPixels(view);
    const isDrawn = (x: number, y: number) => colourAt(x * density, y * density) !== 'none';
    const places = Array.from({ length: 100 }, (_, i) => i);
    const columns = (from: number) => places.filter((x) => places.some((y) => isDrawn(from + x, y)));
    expect(columns(0)[0]).toBe(20);
    expect(places.find((y) => places.some((x) => isDrawn(x, y)))).toBe(20);
    expect(columns(0).length / columns(100).length).toBeCloseTo(1, 1);
  },
);

test('a text turns about its pivot, which is a place in its box', () => {
  const view = startStage();
  const middle = { alignH: 'center', alignV: 'center', maxWidth: 100, maxHeight: 100 } as const;
  view.createText({ id: 'd', text: 'd', x: 10, y: 20, style: { ...middle, trim: false } });
  view.engine.entityApi.addComponent('d', createRotation({ rotation: Math.PI, pivotX: 50, pivotY: 50 }));
  view.frame();
  const { width, height } = view.component('d', 'display').state;
  const drawn = view.singleton('render').state.drawnTexts.d; // upside down: its corner is at the lower right
  expect(drawn?.x).toBeCloseTo(60 + width / 2);
  expect(drawn?.y).toBeCloseTo(70 + height / 2);
});

test('a new text has its size in the same frame, and the first before anything is drawn', () => {
  const view = startStage();
  view.createText({ id: 'word', text: 'i', style: box });
  const widthOf = (text: string) => {
    view.component('word', 'text').updateText(text);
    view.frame();
    return view.component('word', 'display').state.width;
  };
  const short = widthOf('a');
  expect(short).toBeGreaterThan(0);
  expect(widthOf('shipwreck')).toBeGreaterThan(5 * short);
  expect(widthOf('')).toBeLessThan(short);
  view.component('word', 'text').updateStyle({ fontSize: 40 });
  expect(widthOf('a')).toBeGreaterThan(1.5 * short);
});

test.each(boxes)(
  'page texts stand $alignH and $alignV in their box over the canvas',
  ({ x, y, ...align }) => {
    const view = startStage();
    view.createHTMLText({
      id: 'text',
      text: '<b>ship</b>',
      x: 10,
      y: 5,
      style: { ...box, ...align },
      tint: 'red',
    });
    view.frame();
    const element = document.getElementById('text') as HTMLElement;
    const canvas = view.tarnwick.meta.canvasDiv as HTMLElement;
    const [text, stage] = [element.getBoundingClientRect(), canvas.getBoundingClientRect()];
    expect(element.textContent).toBe('<b>ship</b>');
    expect(text.left - stage.left).toBeCloseTo(10 + (160 - text.width) * x, 0);
    expect(text.top - stage.top).toBeCloseTo(5 + (80 - text.height) * y, 0);
    expect(getComputedStyle(element).color).toBe('rgb(255, 0, 0)');

    view.frame();
    element.textContent = 'not laid out again';
    view.run(0.1);
    expect(element.textContent).toBe('not laid out again');
    view.component('text', 'position').state.x = 20;
    view.frame();
    expect(element.textContent).toBe('<b>ship</b>');
    view.engine.entityApi.destroy('text');
    view.frame();
    expect(element.isConnected).toBe(false);
  },
);

test('letters of a page text are marked, a blank too, and its words stay text', () => {
  const view = startStage();
  view.createHTMLText({ id: 'text', tint: 'red', style: box });
  const { updateText } = view.component('text', 'htmlText');
  updateText('<i> am here', [
    [0, 4],
    [6, 7],
  ]);
  view.frame();
  const element = document.getElementById('text') as HTMLElement;
  const strips = [...element.children].map((strip) => [
    strip.textContent,
    getComputedStyle(strip).backgroundColor,
  ]);
  expect(element.textContent).toBe('<i> am here');
  expect(strips).toEqual([
    ['<i> ', 'rgb(255, 0, 0)'],
    [' ', 'rgb(255, 0, 0)'],
  ]);
  updateText('here');
  view.frame();
  expect(element.children).toHaveLength(0);
});

test('a page text that stands nowhere stops the view', () => {
  const view = startStage();
  view.createHTMLText({ text: 'ship', style: { alignH: 'middle' as 'left' } });
  expect(view.frame).toThrow("Unexpected alignH: 'middle'");
});

function createField(style = {}) {
  const view = startStage();
  const components = ['display' as const, createInputTextComponent({ maxChars: 5, ...style })];
  view.engine.entityApi.create({ id: 'answer', components });
  view.frame();
  const element = document.getElementById('answer') as HTMLInputElement;
  return { view, element, state: view.component('answer', 'inputText').state };
}

test('what is typed reaches the component for one frame as news', () => {
  const { view, element, state } = createField();
  state.needsToFocus = true;
  view.frame();
  view.frame();
  expect(state).toMatchObject({ focused: true, focusUpdated: true });
  view.type('sh');
  expect(state).toMatchObject({ value: 'sh', updated: true, focusUpdated: false });
  view.frame();
  expect(state.updated).toBe(false);

  view.component('answer', 'inputText').setValue('ship');
  view.frame();
  expect([element.value, state.updated]).toEqual(['ship', false]);
  state.clear = true;
  view.frame();
  view.frame();
  expect(state).toMatchObject({ value: '', updated: true });

  view.component('answer', 'display').state.visible = false;
  view.frame();
  expect(document.activeElement).not.toBe(element);
  view.leave();
  expect(element.isConnected).toBe(false);
});

test('a field keeps the focus from everything but a button that Tab leads to', () => {
  const { view, element, state } = createField();
  const button = element.parentElement?.appendChild(document.createElement('button'));
  const focusedAfter = (change: () => void) => {
    change();
    view.frame();
    view.frame();
    return document.activeElement;
  };
  const want = (isWanted: boolean) => () => {
    state.needsToFocus = isWanted;
  };
  expect(focusedAfter(want(true))).toBe(element);
  expect(focusedAfter(() => element.blur())).toBe(element);
  expect(focusedAfter(() => button?.focus())).toBe(button);
  expect(focusedAfter(want(false))).toBe(button);
  expect(focusedAfter(want(true))).toBe(element); // the next word
  button?.remove();
});

test('a field gives no help with spelling and takes no pasted answer', () => {
  const { element } = createField({ rows: 2 });
  const isStopped = (event: Event) => !element.dispatchEvent(event);
  expect(isStopped(new ClipboardEvent('paste', { cancelable: true }))).toBe(true);
  expect(isStopped(new KeyboardEvent('keypress', { key: 'Enter', cancelable: true }))).toBe(true);
  expect(isStopped(new KeyboardEvent('keydown', { key: 'Enter', cancelable: true }))).toBe(false); // games hear it
  expect(element).toMatchObject({ tagName: 'TEXTAREA', rows: 2, maxLength: 5, spellcheck: false });
  expect(element.getAttribute('autocorrect')).toBe('off');
});
