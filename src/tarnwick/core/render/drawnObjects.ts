/** The steps that all renderers share: one drawn object an entity, kept in step with its display. */
import type { Container } from 'pixi.js';
import { type AlignH, type AlignV, offsetInBox } from '../components/alignment';

export type Display = Components['display']['state'];
type Drawn<Kind extends Container> = Record<string, Kind>;

const WHITE = 0xffffff;

/**
 * Finds something for each entity of a list, and finds it again only when the list is another one or entities were
 * deleted: with a thousand sprites these searches would cost more than all else.
 */
export function createFinder<Found>() {
  let known: readonly unknown[] | undefined;
  let found: readonly Found[] = [];
  return (entities: readonly { id: string }[], deleted: ReadonlySet<string>, find: (id: string) => Found) => {
    if (entities !== known || deleted.size > 0) found = entities.map(({ id }) => find(id));
    known = entities;
    return found;
  };
}

export function removeDeleted(drawn: Drawn<Container>, deleted: ReadonlySet<string>) {
  for (const id of deleted) {
    drawn[id]?.destroy({ children: true });
    delete drawn[id];
  }
}

export function applyTint(object: Container, tint?: Components['tint']) {
  const hex = tint?.state.hex ?? WHITE;
  if (object.tint !== hex) object.tint = hex;
  if (tint) tint.state.hexUpdated = false;
}

/** `renderScale` tells how many pixels of the object make one stage unit. */
export function copyDisplay(object: Container, display: Display, renderScale = 1) {
  object.scale.set(display.scaleX / renderScale, display.scaleY / renderScale);
  object.alpha = display.alpha;
  object.rotation = display.rotation;
  object.renderable = display.visible; // masks need objects that are hidden, yet there
}

const SEEN_BLUR = 1.4; // less growth does no harm, and passing ones are spared

/** The pixels that a drawing needs for one stage unit: a much enlarged one would be blurred at the canvas's own scale. */
export const pixelsFor = ({ scaleX }: Display, canvasScale: number) =>
  canvasScale * (scaleX > SEEN_BLUR ? Math.ceil(scaleX) : 1);

/** The object turns about its pivot; unturned its top left corner stays at the display's place. */
export function placeByCorner(object: Container, { x, y, pivotX, pivotY, scaleX, scaleY }: Display) {
  object.pivot.set(pivotX, pivotY);
  object.position.set(x + pivotX * scaleX, y + pivotY * scaleY);
}

/** Remembers the value for an object, and tells whether it is another one than last time. */
export function isNewFor<Value>(known: WeakMap<Container, Value>, object: Container, value: Value) {
  if (known.get(object) === value) return false;
  known.set(object, value);
  return true;
}

type Boxed = {
  style: { alignH: AlignH; alignV: AlignV; maxWidth: number; maxHeight: number };
  needsToInheritAncestorScaleForTextAlignment: boolean;
};

/** Texts lie in a box with its corner at the display's place; the drawn size must be known. */
export function placeInBox(object: Container, display: Display, text: Boxed) {
  const { alignH, alignV, maxWidth, maxHeight } = text.style;
  const isScaled = text.needsToInheritAncestorScaleForTextAlignment;
  const width = maxWidth * (isScaled ? display.scaleX : 1);
  const height = maxHeight * (isScaled ? display.scaleY : 1);
  object.position.set(
    display.x + offsetInBox(alignH, width, display.width),
    display.y + offsetInBox(alignV, height, display.height),
  );
  turnAboutPivot(object, display);
}

/** What has been laid without regard to its rotation. */
function turnAboutPivot(object: Container, { x, y, pivotX, pivotY, scaleX, scaleY, rotation }: Display) {
  if (rotation === 0 || (pivotX === 0 && pivotY === 0)) return;
  const pivot = { x: x + pivotX * scaleX, y: y + pivotY * scaleY };
  const [away, below] = [object.x - pivot.x, object.y - pivot.y];
  const [sin, cos] = [Math.sin(rotation), Math.cos(rotation)];
  object.position.set(pivot.x + away * cos - below * sin, pivot.y + away * sin + below * cos);
}

export function writeSize(object: Container, display: Display) {
  display.width = object.width;
  display.height = object.height;
}
