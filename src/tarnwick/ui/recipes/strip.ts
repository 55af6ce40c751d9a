import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createTexture, type ScaleRequest } from '../../core/componentFactories';
import type { ComponentRequest } from '../../core/declare';
import { createUIBacking, createUIStroke } from '../uiComponentFactories';
import type { AddPart } from './widget';

/** An end piece: the width that it takes up and how far its picture is scaled to do so. */
export type StripEnd = { drawable: ComponentRequest; width: number; scale?: number };
export type Piece = ScaleRequest & { x: number; y: number; drawable: ComponentRequest };

export type StripEnds = { left?: StripEnd | undefined; right?: StripEnd | undefined };
export const widthOf = ({ left, right }: StripEnds) => (left?.width ?? 0) + (right?.width ?? 0);

type Strip = StripEnds & {
  x: number;
  y: number;
  /** Of the whole; never less than the ends need. */
  width: number;
  height: number;
  /** A picture one pixel wide and as high as the strip; a white pixel where none is given. */
  middle?: ComponentRequest;
};

/** Two ends that keep their shape and a middle that stretches between them. */
export function buildStrip({ x, y, width, height, left, right, middle }: Strip) {
  const leftWidth = left?.width ?? 0;
  const middleWidth = Math.max(0, width - widthOf({ left, right }));
  const middleX = x + leftWidth;
  const end = ({ drawable, scale }: StripEnd, endX: number): Piece => ({ x: endX, y, scale, drawable });
  return {
    left: left && end(left, x),
    middle: {
      x: middleX,
      y,
      scaleX: middleWidth,
      scaleY: middle ? 1 : height,
      drawable: middle ?? createTexture(WHITE_PIXEL),
    } satisfies Piece,
    right: right && end(right, middleX + middleWidth),
    middleX,
    middleWidth,
  };
}

type Built = ReturnType<typeof buildStrip>;

export function addBacking(add: AddPart, { left, middle, right }: Built, tint: string, layer = 2) {
  const look = { marker: createUIBacking(), tint, layer };
  if (left) add('leftEnd', { ...look, ...left });
  add('middle', { ...look, ...middle });
  if (right) add('rightEnd', { ...look, ...right });
}

export function addOutline(add: AddPart, { left, middle, right }: Built, tint: string, layer = 1) {
  const look = { marker: createUIStroke(), tint, layer };
  if (left) add('leftStroke', { ...look, ...left });
  add('middleStroke', { ...look, ...middle });
  if (right) add('rightStroke', { ...look, ...right });
}
