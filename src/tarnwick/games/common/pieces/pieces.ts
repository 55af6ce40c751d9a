import type { Point } from '../../../common/pointHelpers';
import {
  createClick,
  createCustomCursor,
  createDrag,
  createHitTest,
  createMousePress,
  createTween,
} from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Ease } from '../../../core/components/tween';
import type { Context } from '../../../core/context';
import type { EntityView } from '../../../core/declare';
import { HAND_CURSOR } from '../../../core/helpers/cursors';
import { createKeyChoice, entityQueries } from '../../../ui';

export const PIECE = [
  'piece',
  'click',
  'drag',
  'mousePress',
  'hitTest',
  'position',
  'scale',
  'layer',
  'tween',
] as const;
export type Piece = EntityView<(typeof PIECE)[number]>;
type Zone = EntityView<'hitTest'>;

type Size = { width: number; height: number };
type Named = Size & { name: string };
type Request = Named & {
  y?: { min: number; max: number };
  /** Else a finger that slips takes it along. */
  canBeDragged?: boolean;
  /** For games in which a tap is no answer: by keyboard the piece is picked up and put on a place. */
  needsPlace?: boolean;
};

/** Makes a drawn entity one that the student can tap and drag, from where it stands; its name is for the keyboard. */
export function makePiece(
  { engine }: Pick<Context, 'engine'>,
  id: string,
  { name, y, canBeDragged = true, needsPlace = false, ...size }: Request,
) {
  const { entityApi } = engine;
  const { x: homeX, y: homeY } = entityApi.getComponent(id, 'position').state;
  const homeLayer = entityApi.getComponent(id, 'layer').state.layer;
  entityApi.addComponent(id, [
    { type: 'piece', params: { homeX, homeY, homeLayer, needsPlace } },
    createClick(),
    createDrag(),
    createMousePress(),
    createTween(),
    createHitTest({ type: TYPE_RECT, ...size }),
    createCustomCursor(HAND_CURSOR),
    createKeyChoice(name),
  ]);
  const drag = entityApi.getComponent(id, 'drag');
  drag.state.enabled = canBeDragged;
  if (y) drag.setYExtents(y);
}

/** Makes a drawn entity one on which pieces can be put; while a piece is held, the keyboard chooses among them. */
export function makePlace({ engine }: Pick<Context, 'engine'>, id: string, { name, ...size }: Named) {
  engine.entityApi.addComponent(id, [
    'piecePlace',
    createClick(),
    createHitTest({ type: TYPE_RECT, ignoreDepth: true, ...size }),
    createKeyChoice(name, { offer: 'never' }),
  ]);
}

/** So long a second tap belongs to the first. Seconds. */
export const SECOND_TAP = 0.35;

/** While closed, a piece or a place is deaf to pointer and keyboard. */
export function setOpen(pieces: readonly EntityView<'hitTest'>[], isOpen: boolean) {
  for (const { hitTest } of pieces) hitTest.state.enabled = isOpen;
}

/** One that is still popping up is not yet where it seems to be. */
export const hasPoppedUp = ({ scale }: EntityView<'scale'>) => scale.state.x > 0.8;

/** A small child's tap may slip, where that is no drag. */
const wasLetGo = ({ mousePress, hitTest, drag }: Piece) =>
  mousePress.state.released && hitTest.state.topMost && !drag.state.released;

/** What the student did in this frame; `zone` is where the pointer let go. */
export function handled<P extends Piece, Z extends Zone>(pieces: readonly P[], zones: readonly Z[] = []) {
  const lifted = pieces.find(entityQueries.justStartedDragging);
  lifted?.tween.clearAllForComp('position'); // caught on its way home
  return {
    tapped: entityQueries.getClickedEntity(pieces) ?? pieces.find(wasLetGo),
    lifted,
    dropped: pieces.find(entityQueries.wasDropped),
    zone: zones.find(({ hitTest }) => hitTest.state.hit),
  };
}

const ABOVE = 10; // layers

export function lift({ piece, layer, scale }: Piece, size = 1) {
  layer.state.layer = piece.state.homeLayer + ABOVE;
  scale.setScale(size);
}

export function flyTo({ tween, position }: Piece, { x, y }: Point, seconds: number, ease?: Ease) {
  tween.clearAllForComp('position');
  tween.add({ target: position, duration: seconds, values: { x, y }, props: ease && { ease } });
}

/** Over all others to a place, to lie down there among them. */
export function flyAndLie(piece: Piece, to: Point, seconds: number) {
  lift(piece);
  piece.piece.state.isLanding = true;
  flyTo(piece, to, seconds);
}

export function goHome(piece: Piece, seconds: number) {
  const { homeX, homeY } = piece.piece.state;
  flyAndLie(piece, { x: homeX, y: homeY }, seconds);
}
