import { at, fill, glow, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { beams } from './cast';
import { glyph, suitcase, traveller } from './letters';
import { edges, glitter, moon, stars, wash } from './stage';

const line = (y: number, words: string, size: number) =>
  text(300, y + 5, words, size, '#0B0F2C', { font: 'Baloo 2 ExtraBold', more: 'fill-opacity=".7"' }) +
  text(300, y, words, size, '#FFF1C9', { font: 'Baloo 2 ExtraBold' });

/** 600 by 800: he leaves, and takes no leave. */
export function cover() {
  const far = ['i', '', 'l', 'a', 'n', 'd']
    .map((letter, i) =>
      letter
        ? at(
            [96, 0, 214, 274, 366, 468][i] ?? 0,
            402,
            glyph(letter, '#7C89B8', { size: 150, line: 5, moss: '#4E8C78', deep: 0.05 }),
          )
        : '',
    )
    .join('');
  return [
    wash('M-20 -20H620V460H-20Z', '#11163A', '#4A5A94', 0, 400),
    at(0, 0, stars(120, 420, 6), 0.6) + moon(540, 276, 30),
    far,
    wash('M-20 394H620V820H-20Z', '#35457F', '#0D1332', 394, 800),
    glitter(540, 406, 760, '#FFF0C4', 100),
    // the jetty
    beams('M190 640V800M440 640V800', 26, '#6E4A42'),
    fill('M252 500H356L470 820H130Z', '#8A5F4A') +
      stroke('M246 524H364M236 552H374M222 588H388M204 634H406M182 690H428M156 752H452', '#4F3440', 6),
    glow(300, 560, 280, '#FFD98A', 0.4),
    fill(oval(312, 716, 120, 15), C.dusk, 0.4),
    at(300, 712, traveller({ look: [0.2, 0.1], held: [undefined, suitcase()] }), 0.92),
    edges(300, 440, 620, '#070A22', 0.62),
    line(82, 'The Letter', 74) + line(152, 'That Said', 74) + line(222, 'Nothing', 74),
    text(300, 776, 'A true story, except for the suitcase', 24, '#FFE0A0'),
  ].join('');
}
