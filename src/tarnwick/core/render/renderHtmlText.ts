import { offsetInBox } from '../components/alignment';
import type { PageTextStyle, Span } from '../components/htmlText';
import type { Context, Tarnwick } from '../context';
import { defineSystem, type EntityView } from '../declare';
import { countFontArrivals } from './fontArrivals';
import { colourOf, leftOf, topOf } from './pageElements';

type TextEntity = EntityView<'display' | 'htmlText', 'tint'>;
type Camera = Components['camera'];
type PageText = { element: HTMLElement; framesSinceSomethingChanged: number; seen: Record<string, unknown> };

/** Shows texts as page elements. Measuring costs the browser a layout: only what has changed is laid out. */
export const create = ({ tarnwick }: Context) =>
  defineSystem({
    id: 'render_html_text',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'texts', components: ['display', 'htmlText'], optional: ['tint'] }],
    deleted: [{ name: 'deleted', components: ['display', 'htmlText'] }],
    state: { textDivs: new Map<string, PageText>() },
    system({ camera, texts, deleted, state: { textDivs } }) {
      for (const id of deleted) {
        textDivs.get(id)?.element.remove();
        textDivs.delete(id);
      }
      for (const entity of texts) {
        const text = textDivs.get(entity.id) ?? createPageText(tarnwick, entity.id);
        textDivs.set(entity.id, text);
        const { state } = entity.htmlText;
        state.initialised = true;
        if (hasChanged(text.seen, entity, camera, tarnwick)) text.framesSinceSomethingChanged = 0;
        else text.framesSinceSomethingChanged++;
        if (text.framesSinceSomethingChanged < 2) layOut(text.element, entity, camera, tarnwick);
        state.textUpdated = false;
        state.styleUpdated = false;
      }
    },
    destroy({ state: { textDivs } }) {
      for (const { element } of textDivs.values()) element.remove();
    },
  });

const createPageText = (tarnwick: Tarnwick, entityID: string): PageText => ({
  element: createHTMLTextElement(tarnwick, entityID),
  framesSinceSomethingChanged: 0,
  seen: {},
});

export function createHTMLTextElement({ meta }: Tarnwick, entityID: string) {
  const element = document.createElement('div');
  element.id = entityID;
  element.append('');
  meta.htmlDiv?.append(element);
  return element;
}

const displayKeys = ['x', 'y', 'scaleX', 'scaleY', 'visible', 'alpha'] as const;
const cameraKeys = ['actualWidth', 'actualHeight', 'xScale', 'yScale'] as const;
const metaKeys = ['deltaWidthBetweenContainerDivAndCanvasDiv'] as const;
const tintKeys = ['hex'] as const;

function hasChanged(seen: PageText['seen'], entity: TextEntity, camera: Camera, { meta }: Tarnwick) {
  const { display, htmlText, tint } = entity;
  const changes =
    takeOver(seen, display.state, displayKeys) +
    takeOver(seen, camera.state, cameraKeys) +
    takeOver(seen, meta, metaKeys) +
    (tint ? takeOver(seen, tint.state, tintKeys) : 0);
  const hasNewFonts = seen.fontArrivals !== countFontArrivals();
  seen.fontArrivals = countFontArrivals();
  return changes > 0 || hasNewFonts || htmlText.state.textUpdated || htmlText.state.styleUpdated;
}

/** Copies the values and tells how many were new. */
function takeOver<Key extends string>(
  seen: PageText['seen'],
  now: Record<Key, unknown>,
  keys: readonly Key[],
) {
  let changes = 0;
  for (const key of keys) {
    if (seen[key] === now[key]) continue;
    seen[key] = now[key];
    changes++;
  }
  return changes;
}

function layOut(
  element: HTMLElement,
  { htmlText, display, tint }: TextEntity,
  camera: Camera,
  { meta }: Tarnwick,
) {
  const { text, marked, style, needsToInheritAncestorScaleForTextAlignment: isScaled } = htmlText.state;
  checkAlignment(style);
  const colour = colourOf(tint);
  const { xScale } = camera.state;
  const { scaleX, scaleY, visible, alpha } = display.state;
  const width = style.maxWidth * xScale * (isScaled ? scaleX : 1);
  const height = style.maxHeight * xScale * (isScaled ? scaleY : 1);
  element.replaceChildren(...piecesOf(text, marked, colour));
  Object.assign(element.style, {
    position: 'absolute',
    display: visible ? 'block' : 'none',
    opacity: alpha,
    width: 'max-content', // else the room to the right of it would break its lines
    maxWidth: `${width}px`,
    margin: 0,
    padding: 0,
    background: 'none',
    border: 'none',
    outline: 'none',
    pointerEvents: 'none',
    webkitUserSelect: 'none', // Safari knows no other name, and others know it
    color: colour,
    fontFamily: style.fontFamily,
    fontSize: `${style.fontSize * xScale * scaleX}px`,
    fontStyle: style.fontStyle,
    fontWeight: style.fontWeight,
    lineHeight: style.lineHeight ?? '',
    overflowWrap: style.overflowWrap ?? '',
    textAlign: style.alignH,
    transform: `scale(${style.isHorizontallyFlipped ? -1 : 1}, ${style.isVerticallyFlipped ? -1 : 1})`,
  });
  display.state.width = element.offsetWidth;
  display.state.height = element.offsetHeight;
  const left = leftOf(display.state, camera.state, meta);
  const top = topOf(display.state, camera.state);
  element.style.left = `${left + offsetInBox(style.alignH, width, display.state.width)}px`;
  element.style.top = `${top + offsetInBox(style.alignV, height, display.state.height)}px`;
}

/** Even a marked blank is seen. */
function piecesOf(text: string, marked: readonly Span[], colour: string) {
  let end = 0;
  const pieces = marked.flatMap(([from, to]) => {
    const strip = document.createElement('span');
    strip.textContent = text.slice(from, to);
    Object.assign(strip.style, {
      background: colour,
      color: 'white',
      padding: '0 0.1em',
      borderRadius: '0.15em',
    });
    const before = text.slice(end, from);
    end = to;
    return [before, strip];
  });
  return [...pieces, text.slice(end)];
}

function checkAlignment({ alignH, alignV }: PageTextStyle) {
  if (!['left', 'center', 'right'].includes(alignH)) throw new Error(`Unexpected alignH: '${alignH}'`);
  if (!['top', 'center', 'bottom'].includes(alignV)) throw new Error(`Unexpected alignV: '${alignV}'`);
}
