import { QUICKSAND_BOLD_AR } from '../../../core/assets/fonts';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createPartsOf, disc, iconShape, panel } from '../../common';
import { NO_INCOMPLETE_MISSIONS_BODY } from '../texts';

export const NO_INCOMPLETE_MISSION_BLOCK = panel(477, 167, 6, 26, 'jmsNoIncompleteMissions');
const NO_INCOMPLETE_MISSION_COLOUR = '#2da3c8';
/** In the middle of the block's upper edge. */
export const NO_INCOMPLETE_ICON = disc(60, 6, 'jmsNoIncompleteIcon');
const NO_INCOMPLETE_ICON_PLACE = { x: 208.5, y: -30 };
const NO_INCOMPLETE_MISSION_ICON_BACKING_COLOUR = '#f86363';
/** For a student who has finished every mission, and may be proud of it. */
const ALL_DONE_COLOUR = '#9966cc';
export const ALL_DONE_ICON = iconShape(40, 40, 'jmsAllDone', {
  viewBox: '0 0 100 100',
  defs: '<path fill="#ffc93c" stroke="#ffc93c" stroke-width="10" stroke-linejoin="round" d="M50 10L62 37L91 40L69 59L76 88L50 73L24 88L31 59L9 40L38 37Z"/>',
});
const ALL_DONE_ICON_PLACE = { x: 218.5, y: -21 };

const TEXT_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  textColour: '#ffffff',
  alignH: 'center',
  alignV: 'center',
} as const;
const NO_INCOMPLETE_TEXT_MARGIN = 20;
const NO_INCOMPLETE_TEXT_STYLE = {
  ...TEXT_STYLE,
  fontSize: 20,
  wordWrap: true,
  maxWidth: NO_INCOMPLETE_MISSION_BLOCK.width - 2 * NO_INCOMPLETE_TEXT_MARGIN,
  maxHeight: NO_INCOMPLETE_MISSION_BLOCK.height - 2 * NO_INCOMPLETE_TEXT_MARGIN,
};
const NO_INCOMPLETE_ICON_TEXT_STYLE = {
  ...TEXT_STYLE,
  fontSize: 32,
  maxWidth: NO_INCOMPLETE_ICON.width,
  maxHeight: NO_INCOMPLETE_ICON.height,
};

function dress(context: Pick<Context, 'engine'>, id: string, hasFinishedAll: boolean) {
  const { svg, text } = createPartsOf(context, id);
  const block = NO_INCOMPLETE_MISSION_BLOCK.svgs;
  const icon = NO_INCOMPLETE_ICON.svgs;
  const at = NO_INCOMPLETE_ICON_PLACE;
  svg('stroke', { svgKey: block.stroke.svgKey, layer: 1 });
  svg('backing', { svgKey: block.backing.svgKey, tint: NO_INCOMPLETE_MISSION_COLOUR, layer: 2 });
  svg('iconStroke', { svgKey: icon.stroke.svgKey, ...at, layer: 3 });
  const tint = hasFinishedAll ? ALL_DONE_COLOUR : NO_INCOMPLETE_MISSION_ICON_BACKING_COLOUR;
  svg('iconBacking', { svgKey: icon.backing.svgKey, tint, ...at, layer: 4 });
  if (hasFinishedAll)
    svg('iconStar', { svgKey: ALL_DONE_ICON.svgs.icon.svgKey, ...ALL_DONE_ICON_PLACE, layer: 5 });
  else text('iconText', { text: '!', style: NO_INCOMPLETE_ICON_TEXT_STYLE, ...at, layer: 5 });
  text('text', {
    text: NO_INCOMPLETE_MISSIONS_BODY,
    style: NO_INCOMPLETE_TEXT_STYLE,
    x: NO_INCOMPLETE_TEXT_MARGIN,
    y: NO_INCOMPLETE_TEXT_MARGIN,
    layer: 6,
  });
}

export const noIncompleteMissionsSkinner = (context: Context) =>
  defineSystem({
    id: 'jms_no_incomplete_missions_skinner',
    singleton: [{ name: 'data', component: 'jmsData' }],
    entities: [{ name: 'notices', components: ['jmsNoIncompleteMissionBlock'] }],
    system({ data, notices }) {
      for (const { id, jmsNoIncompleteMissionBlock } of notices) {
        if (jmsNoIncompleteMissionBlock.state.initialised) continue;
        jmsNoIncompleteMissionBlock.state.initialised = true;
        dress(context, id, data.hasCompleteMissions());
      }
    },
  });
