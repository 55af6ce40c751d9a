import { at, fill, glow, shape, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { candle, openBook, shelves } from '../nothing_happened/things';
import { beams, rope, scholar, shadow } from './cast';
import { traveller } from './letters';
import { edges, wash } from './stage';

const INK = '#3A2E55';
const letter = (x: number, glyph: string) => text(x, 560, glyph, 250, INK, { font: 'ABeeZee' });

/** A letter is put in where none was missing. */
export function scholars() {
  return [
    shelves({ haze: 0.5, air: '#33264F', rows: 5, gap: 140, eye: 360 }),
    glow(560, 420, 720, '#FFCB77', 0.34),
    // the page that they mend
    fill(box(190, 190, 700, 470, 6), C.dusk, 0.35),
    shape('M170 176L880 170L888 640L164 648Z', '#F6E4B8', 12, {
      lit: 0,
      shade: 0.14,
      inside:
        stroke('M160 300H900M160 568H900', '#C9A86E', 4, 0.7) + fill(oval(820, 620, 120, 60), '#D9BE86', 0.5),
    }),
    letter(238, 'i') + letter(478, 'l') + letter(560, 'a') + letter(682, 'n') + letter(806, 'd'),
    `<g stroke-dasharray="4 14">${stroke(box(290, 430, 136, 140, 16), '#B4637A', 6)}</g>`,
    // the crane
    beams('M76 700V96M76 110H560M76 250L210 110'),
    shape(oval(358, 128, 26), '#C9A050', 5, { line: 8 }) + fill(oval(358, 128, 7), C.dusk),
    rope('M358 146V236'),
    rope('M336 118L262 540'),
    at(
      358,
      476,
      traveller({
        hasCap: false,
        arms: ['-56,-130 -70,-210 -8,-272', '56,-130 82,-210 8,-272'],
        legs: ['-26,-52 -44,-20', '26,-52 20,-10'],
        look: [0.2, 0.9],
        lid: 0.1,
      }),
      0.86,
      5,
    ),
    wash('M-20 820V690H1220V820Z', '#7A4E3E', '#4A2E3A', 690, 800) + stroke('M-20 692H1220', '#A87555', 6),
    shadow(150, 738, 220) +
      at(146, 738, scholar({ wings: [20, 120], look: [0.7, -0.9], bonnet: '#3B3356' }), 0.66),
    // the one who knows Latin
    shadow(1040, 752, 300),
    at(1046, 752, scholar({ mood: 'glad', wings: [110, 10], bonnet: '#7A2F4A', gown: '#4A3F78' }), 0.86),
    at(
      740,
      676,
      openBook([250, 300, 84], {
        rows: [{ side: 1, at: 0.62, words: 'insula', size: 44, colour: INK }],
        cover: '#7A2F4A',
      }),
    ),
    at(560, 742, candle(0.7), 0.8),
    edges(560, 420, 860, '#170E2E', 0.72),
  ].join('');
}
