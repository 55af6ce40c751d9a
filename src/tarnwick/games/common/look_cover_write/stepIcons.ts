import { createInlineSVGsForObj, type DimensionRecord, svgTypes } from '../../../ui';

/** White drawings in their own boxes. */
const EYE = `<path fill="none" stroke="#fff" stroke-width="46" stroke-linejoin="round" d="M28 145Q140 24 250 24T472 145Q360 266 250 266T28 145Z"/><circle cx="250" cy="145" r="66" fill="#fff"/>`;
const BUBBLE = `<path fill="#fff" d="M250 14C118 14 14 96 14 204c0 66 40 122 102 156l-26 104 128-74c10 2 21 2 32 2 132 0 236-80 236-188S382 14 250 14Z"/>`;
const COVERED_EYE = `<path fill="none" stroke="#fff" stroke-width="46" stroke-linejoin="round" d="M28 189Q140 68 250 68T472 189Q360 310 250 310T28 189Z"/><path stroke="#fff" stroke-width="52" stroke-linecap="round" d="M84 344 416 34"/>`;
const PENCIL = `<path fill="#fff" d="M330 62 438 170 186 422 78 314ZM362 30q28-28 56 0l52 52q28 28 0 56l-10 10L352 40ZM58 336l106 106-124 36q-26 6-18-20Z"/>`;
const TICK = `<circle cx="250" cy="250" r="216" fill="none" stroke="#fff" stroke-width="44"/><path fill="none" stroke="#fff" stroke-width="54" stroke-linecap="round" stroke-linejoin="round" d="m146 256 74 76 136-150"/>`;

const icon = (svgKey: string, [width, height]: [number, number], boxHeight: number, defs: string) => ({
  width,
  height,
  svgs: { icon: { svgKey, svgType: svgTypes.ICON, svgString: { viewBox: `0 0 500 ${boxHeight}`, defs } } },
});

/** What the student does with every word, in turn. */
export const STEPS_AR = [
  { stepName: 'lookStep', icon: icon('lookIcon', [22, 13], 290, EYE) },
  { stepName: 'sayStep', icon: icon('sayIcon', [22, 21], 482, BUBBLE) },
  { stepName: 'coverStep', icon: icon('coverIcon', [22, 16], 378, COVERED_EYE) },
  { stepName: 'writeStep', icon: icon('writeIcon', [21, 21], 500, PENCIL) },
  { stepName: 'checkStep', icon: icon('checkIcon', [22, 22], 500, TICK) },
];

export const STEP_LABEL_BUTTON: DimensionRecord = {
  width: 35,
  height: 35,
  strokeThickness: 0,
  svgs: { backing: { svgKey: 'stepLabelBacking', svgType: svgTypes.CIRCLE_BACKING } },
};

export const STEP_ICON_ASSETS = [
  ...createInlineSVGsForObj(STEP_LABEL_BUTTON),
  ...STEPS_AR.flatMap(({ icon }) => createInlineSVGsForObj(icon)),
];
