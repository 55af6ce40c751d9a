import { createChestFactory, isChestType } from '../../../chests';
import { createMotions } from '../../../common/motions';
import {
  createChild,
  createRotation,
  createSvgComponent,
  createTween,
} from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import type { EntityView } from '../../../core/declare';
import { createMoves, createPartsOf, NAV_CONTAINER } from '../../common';
import * as art from '../art';
import type { Thresholds } from '../rules';
import { isEasterThemeEnabled } from '../switches';
import { TEACHER_ASSIGNED_LABEL } from '../texts';
import { strandIconOf, TEACHER_ASSIGNED_BACKING, TEACHER_ASSIGNED_ICON } from './cardIcons';
import * as look from './cardShapes';
import { createHoverCard } from './hoverCard';
import { addResult } from './results';

type Card = EntityView<'jmsMission' | 'tint'>;
type Parts = ReturnType<typeof createPartsOf>;

const { width: W, height: H, svgs } = look.MISSION;
const centred = (room: number, size: number) => (room - size) / 2;

function coloursOf(index: number) {
  const sets = isEasterThemeEnabled() ? look.CHOCOLATE_MISSION_COLOURS : look.MISSION_COLOURS;
  return sets[index % sets.length] as (typeof sets)[number];
}

function addIcon(parts: Parts, strand: string) {
  const { width, height, svgs } = strandIconOf(strand);
  const above = H - 20; // the chest's place begins below
  const place = { x: centred(W, width), y: centred(above, height) };
  parts.svg('strandIcon', { svgKey: svgs.icon.svgKey, ...place, layer: 3 });
}

function addRibbon(context: Pick<Context, 'engine'>, parts: Parts) {
  const ribbon = parts.svg('teacherAssignedBacking', {
    svgKey: TEACHER_ASSIGNED_BACKING.assetKey,
    y: look.TEACHER_ASSIGNED_BACKING_Y,
    layer: -1,
  });
  const onRibbon = createPartsOf(context, ribbon);
  onRibbon.text('teacherAssignedText', {
    text: TEACHER_ASSIGNED_LABEL,
    style: look.TEACHER_ASSIGNED_STYLE,
    x: look.TEACHER_ASSIGNED_TEXT_X,
    y: look.TEACHER_ASSIGNED_TEXT_Y,
    layer: 35,
  });
  onRibbon.svg('teacherAssignedIcon', {
    svgKey: TEACHER_ASSIGNED_ICON.assetKey,
    x: look.TEACHER_ASSIGNED_ICON_X,
    y: look.TEACHER_ASSIGNED_ICON_Y,
    layer: 35,
  });
}

function addLock({ engine }: Pick<Context, 'engine'>, parts: Parts) {
  const shade = { tint: look.MISSION_LOCK_BACKING_COLOUR, alpha: look.MISSION_LOCK_BACKING_ALPHA };
  const middle = { x: centred(W, look.MISSION_LOCK_W), y: centred(H, look.MISSION_LOCK_H) };
  parts.svg('lockBacking', { svgKey: svgs.backing.svgKey, ...shade, layer: 6 });
  const lock = parts.sprite('lockIcon', { texture: art.MISSION_LOCK, ...middle, layer: 7 });
  const pivot = { pivotX: look.MISSION_LOCK_W / 2, pivotY: look.MISSION_LOCK_H / 2 };
  engine.entityApi.addComponent(lock, [createTween(), createRotation(pivot)]);
}

/** Gives a new card its looks: what it is about, how far the student got, what it earns. */
export function dressCard({ engine }: Pick<Context, 'engine'>, card: Card, thresholds: Thresholds) {
  const { id, jmsMission, tint } = card;
  const { missionObj, index, homeX, homeY, isComplete } = jmsMission.state;
  const { addComponent } = engine.entityApi;
  const parts = createPartsOf({ engine }, id);
  const moves = createMoves({ engine });
  const offset = index * look.MISSION_TWEEN_OFFSET;
  const levitate = { delay: look.MISSION_LEVITATE_DELAY + offset, duration: look.MISSION_LEVITATE_DUR };

  function addShadow() {
    const place = { x: homeX + look.SHADOW_X, y: homeY + look.SHADOW_Y };
    const shadow = createPartsOf({ engine }, NAV_CONTAINER).sprite(`${id}_shadow`, {
      texture: art.SHADOW,
      ...place,
      layer: 1,
    });
    addComponent(shadow, [createTween(), { type: 'jmsMissionShadow', init: id }]);
    const size = { width: look.SHADOW_W, height: look.SHADOW_H };
    if (jmsMission.isOpen()) moves.floatShadow(shadow, size, levitate);
  }

  jmsMission.state.colourObj = coloursOf(index);
  tint.setTint(jmsMission.state.colourObj.defaultColour);
  addComponent(id, createSvgComponent(svgs.backing.svgKey));
  addIcon(parts, missionObj.strand);
  parts.svg('stroke', { svgKey: svgs.stroke.svgKey, layer: -1 });
  addShadow();
  createHoverCard({ engine }, card);
  if (missionObj.teacherAssigned) addRibbon({ engine }, parts);
  if (isEasterThemeEnabled()) {
    parts.sprite('chocolate', { texture: art.MELTED_CHOC, layer: 1 });
    parts.sprite('sprinkles', { texture: art.SPRINKLES_01, layer: 2 });
  }
  if (isComplete) return addResult(parts, missionObj.averageAccuracy, thresholds);

  const { chestRarity } = missionObj;
  // Some missions earn none.
  if (isChestType(chestRarity)) {
    parts.sprite('chestBacking', { texture: art.CHEST_BACKING, y: 85, layer: 4 });
    const chest = createChestFactory({ engine }).createStaticChest({
      id: `${id}_chest`,
      type: chestRarity,
      ...look.CHEST,
      layer: 5,
    });
    addComponent(chest, createChild(id));
  }
  const appear = { delay: look.MISSION_POP_IN_DELAY + offset, duration: look.MISSION_POP_IN_DUR };
  createMotions({ engine }).popIn(id, look.MISSION, appear);
  if (missionObj.locked) addLock({ engine }, parts);
  else moves.float(id, homeY, levitate);
}
