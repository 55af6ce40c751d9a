import { at, fill, glow, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { beams } from './cast';
import { glyph, suitcase, traveller } from './letters';
import { edges, glitter, stars, wash } from './stage';

const line = (y: number, words: string, size: number) =>
  text(300, y + 5, words, size, '#082836', { font: 'Baloo 2 ExtraBold', more: 'fill-opacity=".7"' }) +
  text(300, y, words, size, '#FFF1C9', { font: 'Baloo 2 ExtraBold' });

/** 600 by 800: he leaves, and takes no leave. */
export function cover() {
  const far = ['i', '', 'l', 'a', 'n', 'd']
    .map((letter, i) =>
      letter
        ? at(
            [96, 0, 214, 274, 366, 468][i] ?? 0,
            402,
            glyph(letter, '#7E6E86', { size: 150, line: 6, moss: '#5E9A72', deep: 0.05 }),
          )
        : '',
    )
    .join('');
  return [
    wash('M-20 -20H620V460H-20Z', '#0E3F52', '#F2B27C', 60, 410),
    at(0, 0, stars(90, 300, 6), 0.6) +
      glow(430, 400, 320, '#FFE7B0', 0.8) +
      fill(oval(430, 396, 44), '#FFF6DC'),
    far,
    wash('M-20 394H620V820H-20Z', '#5E9AA0', '#0B2F40', 394, 800),
    glitter(430, 404, 620, '#FFF0C4', 120),
    // the jetty
    beams('M190 640V800M440 640V800', 26, '#6E4A42'),
    fill('M252 500H356L470 820H130Z', '#8A5F4A') +
      stroke('M246 524H364M236 552H374M222 588H388M204 634H406M182 690H428M156 752H452', '#4F3440', 6),
    glow(300, 560, 280, '#FFD98A', 0.3),
    fill(oval(312, 716, 120, 15), C.dusk, 0.4),
    at(300, 712, traveller({ look: [0.2, 0.1], held: [suitcase(), undefined] }), 0.92),
    edges(300, 440, 620, '#06202E', 0.6),
    line(82, 'The Letter', 74) + line(152, 'That Said', 74) + line(222, 'Nothing', 74),
    text(300, 262, 'A true story, except for the suitcase', 23, '#FFE9B8'),
  ].join('');
}
