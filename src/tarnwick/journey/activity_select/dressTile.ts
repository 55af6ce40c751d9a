import { QUICKSAND_BOLD_AR } from '../../core/assets/fonts';
import { createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { UI_DEFAULT_BLUE } from '../../ui';
import { createPartsOf } from '../common';
import { TICK } from './assets';
import { ACTIVITY_W } from './constants';
import { getTextureKeyForKind, isScoreable } from './kindIcons';
import type { JourneyActivityTile } from './props';
import * as shapes from './tileShapes';

/** Pictures and rings are drawn larger than they are shown. */
const ACTIVITY_ARTWORK_W = 197;
const ACTIVITY_SCALE = ACTIVITY_W / ACTIVITY_ARTWORK_W;

const ACTIVITY_COMPLETED_COLOUR = '#27f417';
const ACTIVITY_IN_PROGRESS_COLOUR = '#27f417';
const ACTIVITY_DEFAULT_COLOUR = '#FFFFFF';
const ACTIVITY_LOCKED_COLOUR = '#0b4a64';
const ACTIVITY_TICK_COLOUR = UI_DEFAULT_BLUE;

const BEST_SCORE_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 18,
  textColour: UI_DEFAULT_BLUE,
  letterSpacing: -0.8,
  alignH: 'center',
  maxWidth: ACTIVITY_W,
} as const;

type Parts = ReturnType<typeof createPartsOf>;

const addRing = (parts: Parts, tint: string) =>
  parts.svg('fullCircle', { svgKey: shapes.FULL_CIRCLE, scale: ACTIVITY_SCALE, tint, layer: 20 });

function dressCompleted(parts: Parts, activity: JourneyActivityTile) {
  addRing(parts, ACTIVITY_COMPLETED_COLOUR);
  parts.svg('completedBacking', { svgKey: shapes.COMPLETED_BACKING, x: 46, y: 113, layer: 25 });
  const { bestScore } = activity;
  if (isScoreable(activity) && bestScore != null)
    parts.text('bestScoreText', { text: `${bestScore}%`, style: BEST_SCORE_STYLE, y: 129, layer: 30 });
  else parts.sprite('tick', { texture: TICK, tint: ACTIVITY_TICK_COLOUR, x: 73, y: 129, layer: 30 });
}

function dressInProgress(parts: Parts) {
  addRing(parts, ACTIVITY_DEFAULT_COLOUR);
  parts.svg('halfCircle', {
    svgKey: shapes.HALF_CIRCLE,
    scale: ACTIVITY_SCALE,
    tint: ACTIVITY_IN_PROGRESS_COLOUR,
    x: ACTIVITY_W / 2,
    layer: 21,
  });
}

function dressLocked({ engine }: Pick<Context, 'engine'>, parts: Parts) {
  addRing(parts, ACTIVITY_LOCKED_COLOUR);
  parts.svg('lockBacking', { svgKey: shapes.LOCK_BACKING, tint: '#000000', alpha: 0.6, layer: 14 });
  const lock = parts.svg('lock', { svgKey: shapes.LOCK, x: 58, y: 49, layer: 15 });
  engine.entityApi.addComponent(lock, [createTween(), createRotation({ pivotX: 22, pivotY: 31 })]);
}

/** The picture of the activity's kind, in a ring that tells how far the student is. */
export function dressTile({ engine }: Pick<Context, 'engine'>, tile: string, activity: JourneyActivityTile) {
  const parts = createPartsOf({ engine }, tile);
  const texture = getTextureKeyForKind(activity.kind);
  const picture = parts.sprite('backing', { texture, scale: ACTIVITY_SCALE });
  engine.entityApi.addComponent(picture, ['jasActivityBacking', 'renderFilter']);

  if (activity.complete) dressCompleted(parts, activity);
  else if (activity.inProgress) dressInProgress(parts);
  else if (activity.locked) dressLocked({ engine }, parts);
  else addRing(parts, ACTIVITY_DEFAULT_COLOUR);
}
