import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createTextComponent, createTexture } from '../../core/componentFactories';
import type { CanvasTextStyle } from '../../core/components/text';
import { type ProgressBarPart, TYPE_LEFT, TYPE_MIDDLE, TYPE_MIDDLE_BACKING, TYPE_RIGHT } from '../components';
import {
  createUIBacking,
  createUIProgressBar,
  createUIProgressBarPart,
  createUIStroke,
  createUITextField,
} from '../uiComponentFactories';
import { progress } from '../uiConstants';
import { buildStrip, type Piece } from './strip';
import { composeWidget, mergeStyles, type PlacedStyle, type WidgetRequest } from './widget';

export type ProgressBarStyle = PlacedStyle & {
  width?: number;
  height?: number;
  addEndCaps?: boolean;
  /** Percent. */
  progress?: number;
  bgColour?: string;
  progressColour?: string;
  text?: string;
  textColour?: string;
  textStyle?: Partial<CanvasTextStyle>;
  strokeColour?: string;
  /** Heights of the bands above and below the bar. */
  topStrokeThickness?: number;
  bottomStrokeThickness?: number;
};

const defaults = {
  width: 100,
  height: progress.height,
  addEndCaps: true,
  progress: 0,
  bgColour: 'white',
  progressColour: 'black',
  textColour: 'black',
  textStyle: { fontSize: 60, alignH: 'center', alignV: 'center' },
  strokeColour: 'white',
  topStrokeThickness: 0,
  bottomStrokeThickness: 0,
} satisfies ProgressBarStyle;

/** A bar that a colour fills. It begins empty: the progress-bar system fills it to where it should be. */
export function progressBarRecipe(request: WidgetRequest<ProgressBarStyle>) {
  const style = mergeStyles<ProgressBarStyle & typeof defaults>(defaults, request.style);
  const { width, height, bgColour, strokeColour, topStrokeThickness, bottomStrokeThickness, text } = style;
  const scale = height / progress.height;
  const cap = (texture: string, capWidth: number) =>
    style.addEndCaps ? { width: capWidth * scale, scale, drawable: createTexture(texture) } : undefined;
  const y = Math.max(0, topStrokeThickness);
  const bar = buildStrip({
    x: 0,
    y,
    width,
    height,
    left: cap(progress.leftTexture, progress.leftWidth),
    right: cap(progress.rightTexture, progress.rightWidth),
  });

  const state = createUIProgressBar({ ...style, middleWidth: bar.middleWidth });
  const { recipe, add } = composeWidget(request, style, [], false);
  const addPiece = (name: string, type: ProgressBarPart, tint: string, layer: number, piece: Piece) =>
    add(name, {
      ...piece,
      marker: createUIBacking(),
      tint,
      layer,
      own: [state, createUIProgressBarPart(type)],
    });
  const addBand = (name: string, bandY: number, thickness: number) =>
    add(name, {
      marker: createUIStroke(),
      tint: strokeColour,
      layer: 2,
      y: bandY,
      scaleX: width,
      scaleY: thickness,
      own: [state],
      drawable: createTexture(WHITE_PIXEL),
    });

  if (topStrokeThickness > 0) addBand('topStroke', 0, topStrokeThickness);
  if (bar.left) addPiece('leftEnd', TYPE_LEFT, bgColour, 1, bar.left);
  addPiece('middleBacking', TYPE_MIDDLE_BACKING, bgColour, 1, bar.middle);
  addPiece('middle', TYPE_MIDDLE, style.progressColour, 3, { ...bar.middle, scaleX: 0 });
  if (bar.right) addPiece('rightEnd', TYPE_RIGHT, bgColour, 1, bar.right);
  if (bottomStrokeThickness > 0) addBand('bottomStroke', y + height, bottomStrokeThickness);
  if (text)
    add('text', {
      marker: createUITextField(),
      tint: style.textColour,
      layer: 4,
      x: bar.middleX,
      y,
      own: [state],
      drawable: createTextComponent({
        text,
        style: { ...style.textStyle, maxWidth: bar.middleWidth, maxHeight: height },
      }),
    });
  return recipe;
}
