import { createChild, createCoreFactory, createHitTest, createTween } from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import type { EntityView } from '../../../core/declare';
import { createPartsOf, NAV_CONTAINER } from '../../common';
import { linesOf } from '../rules';
import * as look from './cardShapes';

/** It lies on the strip, not on the mission's card, which moves. */
export const hoverCardOf = (missionEntityID: string) => `${missionEntityID}_metadataCard`;

const SHAPES = [
  look.METADATA_CARD_ONE_LINE,
  look.METADATA_CARD_TWO_LINE,
  look.METADATA_CARD_THREE_LINE,
] as const;
const LINE_YS = [12, 38, 61] as const;
/** Covers the mission's card above. */
const HOVER_AREA = { type: TYPE_RECT, width: 200, height: 350, offsetX: 50, offsetY: -210 } as const;
/** How far below the card it lies, on the road where nobody stands: clear of the card's float, or of its result. */
const DROP = { open: 15, complete: 40 };

export function createHoverCard({ engine }: Pick<Context, 'engine'>, card: EntityView<'jmsMission'>) {
  const factory = createCoreFactory({ engine });
  const { missionObj, homeX, homeY, isComplete } = card.jmsMission.state;
  const lines = linesOf(missionObj);
  const shape = SHAPES[lines.length - 1] ?? SHAPES[0];

  const id = factory.createContainer({
    id: hoverCardOf(card.id),
    x: homeX - (look.METADATA_CARD_W - look.MISSION.width) / 2,
    y: homeY + look.MISSION.height + (isComplete ? DROP.complete : DROP.open),
    layer: look.METADATA_CARD_LAYER,
    alpha: 0,
  });
  engine.entityApi.addComponent(id, [
    createChild(NAV_CONTAINER),
    createTween(),
    createHitTest(HOVER_AREA),
    'jmsMetadataCard',
  ]);

  const parts = createPartsOf({ engine }, id);
  parts.svg('backing', { svgKey: shape.svgs.backing.svgKey, layer: 2 });
  parts.svg('stroke', {
    svgKey: shape.svgs.stroke.svgKey,
    tint: look.METADATA_CARD_STROKE_COLOUR,
    layer: 1,
  });
  const [titleStyle, lineStyle] = [look.METADATA_CARD_TITLE_STYLE, look.METADATA_CARD_LINE_STYLE];
  const alone = { ...titleStyle, alignV: 'center', maxHeight: shape.height } as const;
  lines.forEach((text, index) => {
    const style = index === 0 ? titleStyle : lineStyle;
    const place = lines.length === 1 ? { style: alone } : { style, y: LINE_YS[index] };
    parts.text(`line${index}`, { text, x: look.METADATA_CARD_MARGIN, ...place, layer: 3 });
  });
}
