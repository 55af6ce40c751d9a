import { at, fill, flip, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { WORDS } from '../../word_pictures/words';
import { hiccup, sign, soupSpoon } from '../hic/things';
import { arm, bust, type Look, TOP } from '../pop/tuft';

const board = (...lines: string[]) => at(150, 150, sign(lines), 0.6);
const vaveriza = (look: Look, more = '') => at(150, 284, bust(look) + more, 0.62);
const yawn = () => fill(oval(0, TOP + 204, 32, 34), C.plum) + fill(oval(0, TOP + 224, 19, 12), C.coral);
const steam = 'M70 44q-14 -16 0 -30t0 -26M104 38q-14 -16 0 -30t0 -26M138 44q-14 -16 0 -30t0 -26';

/** Answers about "Hic!", 300 by 300. */
export const answers = {
  goat_trips: () => board('GOAT', 'TRIPS'),
  boat_trips: () => board('BOAT', 'TRIPS'),
  coat_trips: () => board('COAT', 'TRIPS'),
  goat_soup: () => board('GOAT', 'SOUP'),
  warm_water: () => at(24, 64, WORDS.jug() + stroke(steam, C.press, 8, 0.6), 1.15),
  bubbles: () =>
    [
      [110, 176, 74],
      [218, 108, 48],
      [212, 226, 34],
      [128, 58, 26],
    ]
      .map(([x = 0, y = 0, r = 0]) => fill(oval(x, y, r), '#A9DDF5') + hiccup(x, y, r))
      .join(''),
  a_little_sad: () => vaveriza({ ears: 78, antlers: 16, eyes: 'sleepy', look: [0, 0.7], mouth: 'wavy' }),
  very_happy: () => {
    const raised = arm('-118,-110 -196,-160 -206,-262');
    return vaveriza({ eyes: 'glad', mouth: 'glad', ears: -12 }, raised + flip(() => raised));
  },
  hungry: () =>
    vaveriza(
      { eyes: 'open', look: [0.8, 0.1], mouth: 'glad' },
      at(186, -190, soupSpoon(), 1, 12) + flip(() => arm('-118,-90 -170,-84 -186,-130')),
    ),
  sleepy: () => vaveriza({ eyes: 'shut', mouth: 'small', ears: 16 }, yawn()),
};
