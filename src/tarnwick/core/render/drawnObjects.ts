/** The steps that all renderers share: one drawn object an entity, kept in step with its display. */
import type { Container } from 'pixi.js';

export type Display = Components['display']['state'];
type Drawn<Kind extends Container> = Record<string, Kind>;
type Tinted = { id: string; tint: Components['tint'] };

export const WHITE = 0xffffff;

export function removeDeleted(drawn: Drawn<Container>, deleted: ReadonlySet<string>) {
  for (const id of deleted) {
    drawn[id]?.destroy({ children: true });
    delete drawn[id];
  }
}

export function whitenUntinted(drawn: Drawn<Container>, untinted: ReadonlySet<string>) {
  for (const id of untinted) {
    const object = drawn[id];
    if (object) object.tint = WHITE;
  }
}

export function applyTints(drawn: Drawn<Container>, tinted: readonly Tinted[]) {
  for (const { id, tint } of tinted) {
    const object = drawn[id];
    if (object && object.tint !== tint.state.hex) object.tint = tint.state.hex;
    tint.state.hexUpdated = false;
  }
}

/** `renderScale` tells how many pixels of the object make one stage unit. */
export function copyDisplay(object: Container, display: Display, renderScale = 1) {
  object.scale.set(display.scaleX / renderScale, display.scaleY / renderScale);
  object.alpha = display.alpha;
  object.rotation = display.rotation;
  object.renderable = display.visible; // masks need objects that are hidden, yet there
}

/** The object turns about its pivot; unturned its top left corner stays at the display's place. */
export function placeByCorner(object: Container, { x, y, pivotX, pivotY, scaleX, scaleY }: Display) {
  object.pivot.set(pivotX, pivotY);
  object.position.set(x + pivotX * scaleX, y + pivotY * scaleY);
}

export function writeSize(object: Container, display: Display) {
  display.width = object.width;
  display.height = object.height;
}
