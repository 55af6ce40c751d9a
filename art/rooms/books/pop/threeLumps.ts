import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf } from '../../../drawing/palette';
import { lyingBook } from '../../../drawing/scenery';
import { leaf, limb, oval } from '../../../drawing/shapes';
import { room, rug } from './burrow';
import { patchwork, post } from './things';
import { fromBehind } from './tuft';

const LUMPS =
  'M-320 -150C-330 -330 -190 -356 -132 -236C-110 -400 60 -404 92 -238C130 -360 330 -342 322 -150Q334 -96 322 -54Q268 -30 214 -52T106 -50T0 -52T-106 -50T-214 -52T-322 -54Q-334 -96 -320 -150Z';

const arm = () => {
  const suckers = oval(-64, 22, 9) + oval(-62, 56, 8) + oval(-46, 84, 7) + oval(-18, 96, 6) + oval(6, 88, 5);
  return shape(limb('-30,-60 -44,0 -50,50 -26,86 18,78 22,44', 30, 14), C.purple, 8, {
    inside: fill(suckers, '#c9a2ee'),
  });
};
const tusk = () =>
  shape('M-22 -90H22V44L0 98L-22 44Z', C.cream, 6, {
    inside: fill('M-30 -99H30V34L14 46L0 34L-14 46L-30 34Z', C.blue) + fill('M-12 74H12V120H-12Z', C.dusk),
  });
const quill = () =>
  shape(leaf(0, 0, 214, 66, 26, 0.12), '#F3F1FA', 7, {
    shade: 0.16,
    inside: stroke('M0 0Q60 -80 82 -176', '#afa5bf', 5),
  });

/** Page 5: over Tuft's shoulder. */
export const threeLumps = () =>
  [
    at(-110, -30, room({ lit: 0.42, isDug: true }), 1.2),
    rug(420, 716, 240),
    at(
      776,
      676,
      [
        fill(oval(30, 8, 390, 34), C.dusk, 0.24),
        post(-318, -8, 250, '#4C9FD0', 17) + post(318, -8, 160, '#EE8C90', 17),
        lyingBook(-316, -92, [632, 60], '#8E6AB8'),
        at(250, -252, quill()),
        at(-120, -36, arm(), 1.16) + at(128, -40, tusk(), 1, -14),
        shape(LUMPS, C.gold, 12, { inside: patchwork(-360, -420, 9, 5, 84) }),
        stroke('M-132 -236Q-124 -190 -136 -150M92 -238Q100 -190 88 -146', lineOf('#B98A70'), 7, 0.5),
        post(-340, 10, 292, '#4C9FD0', 22) + post(340, 10, 196, '#EE8C90', 22),
      ].join(''),
    ),
    at(176, 880, fromBehind({ ears: -16, antlers: -6 }), 1.26),
  ].join('');
