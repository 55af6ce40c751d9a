// The editor: the walrus in his working clothes. He sits on (0, 0).
import { eyes } from '../../../drawing/figures/face';
import { clip, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { oval, pebble } from '../../../drawing/shapes';
import { drawRig } from '../../../rigging/preview';
import { type Pose, type Rig, slot } from '../../../rigging/rig';
import { WALRUS } from '../../word_sort/figure';

const SKIN = '#8E7FB4';
const WAISTCOAT = '#4F6B5E';
const BODY = pebble(0, -304, 300, 308, 0.7, 0.86);

/** Its pocket is large enough for a pair of scissors. */
const waistcoat = () =>
  clip(
    BODY,
    fill('M-190 -118Q-70 -104 0 -52Q70 -104 190 -118V40H-190Z', WAISTCOAT) +
      stroke('M-190 -118Q-70 -104 0 -52Q70 -104 190 -118M0 -52V20', lineOf(WAISTCOAT), 7) +
      fill(oval(14, -26, 6) + oval(14, -4, 6), C.gold) +
      stroke('M44 -52H96V-14Q70 -4 44 -14Z', mix(WAISTCOAT, C.dusk, 0.5), 6),
  ) + stroke(BODY, lineOf(SKIN), 4);

/** Half of each glass: he looks over them. */
export const spectacles = () => {
  const half = (x: number) => `M${x - 38} -4H${x + 38}Q${x + 36} 34 ${x} 34T${x - 38} -4Z`;
  const frame = `${half(-43)}${half(43)}M-5 -2Q0 -10 5 -2`;
  return (
    fill(half(-43) + half(43), '#E8F6FA', 0.35) + stroke(frame, lineOf(C.gold), 11) + stroke(frame, C.gold, 5)
  );
};

/** Against the glare of the lamp. */
const visor = () =>
  shape('M-118 20Q-112 -40 0 -44T118 20Q60 -8 0 -8T-118 20Z', '#3F8F6B', 6, { line: 10 }) +
  shape('M-146 34Q-70 -12 0 -12T146 34Q70 16 0 16T-146 34Z', '#5FB58C', 5, { line: 10, shade: 0.3 });

/** The blue one has crossed out too much. */
const stump = () =>
  shape('M-15 0H15V18L3 50Q0 54 -3 50L-15 18Z', C.cream, 5, {
    line: 10,
    inside: fill('M-20 -4H20V14L10 20L0 14L-10 20L-20 14Z', C.blue) + fill('M-8 36H8V60H-8Z', C.dusk),
  });

const look = (face: Parameters<typeof eyes>[4]) => () =>
  eyes(0, -6, 62, SKIN, { gap: 1.36, lid: 0.24, ...face });
const LOOKS = {
  open: look({}),
  left: look({ look: [-0.9, 0.2] }),
  right: look({ look: [0.9, 0.2] }),
  up: look({ look: [0, -0.8], lid: 0.1 }),
  down: look({ look: [0, 0.9], lid: 0.36 }),
  glad: look({ mood: 'glad' }),
};

const MOSS: Rig = {
  ...WALRUS,
  bones: { ...WALRUS.bones, visor: ['body', 0, -268], glasses: ['eyes', 0, 14] },
  slots: WALRUS.slots.flatMap((each) => {
    if (each.name === 'scarf') return [slot('waistcoat', 'body', waistcoat)];
    if (each.name === 'book') return [slot('visor', 'visor', visor)];
    if (each.name === 'snow' || each.name === 'shadow') return [];
    if (each.name === 'tuskR')
      return [slot('tuskR', 'tuskR', { stump, whole: each.pictures[each.shown ?? ''] ?? stump })];
    if (each.name === 'eyes') return [slot('eyes', 'eyes', LOOKS)];
    if (each.name === 'muzzle') return [slot('glasses', 'glasses', spectacles), each];
    return [each];
  }),
};

export const moss = (pose: Pose = {}, pictures: Record<string, string | null> = {}) =>
  drawRig(MOSS, pose, pictures);
