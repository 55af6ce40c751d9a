import { expect, test } from 'vitest';
import { createInlineSVGsForObj } from './inlineSvg';
import { FIXED_TEXT_BUTTON, INPUT_TEXT_SPEAKER_BTN } from './uiConstants';
import { type DimensionRecord, svgTypes } from './uiTypes';

const drawingsOf = (record: DimensionRecord) =>
  createInlineSVGsForObj(record).map(({ name, metadata }) => [
    name,
    'svgString' in metadata ? metadata.svgString : '',
  ]);

test('a backing is smaller than its outline by the width of the rim', () => {
  const [backing, stroke] = drawingsOf(INPUT_TEXT_SPEAKER_BTN);
  expect(backing).toEqual(['inputTextSpeakerBtnBacking', expect.stringContaining('cx="43" cy="43" r="38"')]);
  expect(stroke).toEqual(['inputTextSpeakerBtnStroke', expect.stringContaining('cx="43" cy="43" r="43"')]);
  expect(drawingsOf(FIXED_TEXT_BUTTON)[0]?.[1]).toContain(
    '<rect x="3" y="3" width="126" height="42" rx="21" ry="21"',
  );
});

const { CIRCLE_BACKING, PILL_STROKE, RECTANGLE_STROKE, ICON } = svgTypes;
test.each([
  { sizes: { width: 20 }, svgType: CIRCLE_BACKING, message: 'strokeThickness must be zero or greater' },
  { sizes: { width: 20, height: 21 }, svgType: PILL_STROKE, message: 'height must be less than width' },
  {
    sizes: { width: 9, height: 9, strokeThickness: 0 },
    svgType: RECTANGLE_STROKE,
    message: 'radius must be',
  },
  { sizes: { width: -1 }, svgType: ICON, message: 'icon svg requires a .defs prop' },
  { sizes: {}, svgType: 'star', message: 'Unexpected SVG type star' },
])('$svgType of $sizes is refused: $message', ({ sizes, svgType, message }) => {
  const record = { ...sizes, svgs: { icon: { svgKey: 'key', svgType } } } as DimensionRecord;
  expect(() => createInlineSVGsForObj(record)).toThrow(message);
});
