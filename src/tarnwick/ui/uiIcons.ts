import type { IconDrawing } from './uiTypes';

const WHITE = '#fff';
const fill = (path: string) => `<path fill="${WHITE}" d="${path}"/>`;
const line = (path: string, width: number) =>
  `<path fill="none" stroke="${WHITE}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;
const dot = (x: number, y: number, rx: number, ry = rx) =>
  `<ellipse fill="${WHITE}" cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"/>`;

/** Art is drawn 100 units wide and fills the view box from its left to its right edge. */
const drawing = (width: number, height: number, art: string): IconDrawing => ({
  viewBox: `0 0 ${width} ${height}`,
  defs: `<g transform="scale(${width / 100})">${art}</g>`,
});

/** A white disc with the symbol left transparent. The symbol is drawn in a box of 100 by 100. */
const cutOut = (size: number, symbol: string) =>
  drawing(
    size,
    size,
    `<mask id="symbol"><path fill="${WHITE}" d="M0 0H100V100H0Z"/><g transform="translate(21 21) scale(.58)">${symbol.replaceAll(WHITE, '#000')}</g></mask><circle fill="${WHITE}" cx="50" cy="50" r="50" mask="url(#symbol)"/>`,
  );

const ARROW_RIGHT = line('M12 50H86M56 20L87 50L56 80', 17);
const ARROW_LEFT = line('M88 50H14M44 20L13 50L44 80', 17);
const CHECK = line('M12 52L38 78L88 24', 18);
const CROSS = line('M18 18L82 82M82 18L18 82', 18);

const notesIn = (art: string) =>
  `<circle cx="50" cy="50" r="50" opacity="0"/><g transform="translate(20 19) scale(.6)">${art}</g>`;
const NOTES = dot(24, 80, 16, 13) + dot(76, 70, 16, 13) + line('M36 78V22L88 12V68M36 38L88 28', 9);

export const WORD_TEMPLE_ICON = drawing(
  501.27,
  500.61,
  fill('M50 14Q30 0 6 18Q2 21 4 27L7 38Q28 24 50 38Q72 24 93 38L96 27Q98 21 94 18Q70 0 50 14Z') +
    line('M22 48V76M50 52V76M78 48V76', 13) +
    line('M10 92H90', 13),
);
export const SPEAKER_ICON = drawing(
  500,
  455.63,
  fill('M6 33Q6 29 10 29H25L46 11Q53 6 53 15V76Q53 85 46 80L25 62H10Q6 62 6 58Z') +
    line('M66 34Q74 45.500 66 57M80 21Q96 45.500 80 70', 8.5),
);
export const CHECK_ICON_CUTOUT = cutOut(500.5, CHECK);
export const CORRECT_ICON = drawing(500, 394.08, line('M10 42L37 68L90 11', 19));
export const WRONG_ICON = drawing(500, 500, line('M12 12L88 88M88 12L12 88', 21));
export const SKIP_ICON_CUTOUT = cutOut(
  500,
  fill('M16 20V80Q16 88 23 84L64 56Q72 50 64 44L23 16Q16 12 16 20Z') + line('M82 20V80', 14),
);
export const CLEAR_ICON_CUTOUT = cutOut(
  500,
  line('M34 14H90Q96 14 96 20V80Q96 86 90 86H34Q30 86 27 83L2 54Q-1 50 2 46L27 17Q30 14 34 14Z', 11) +
    line('M48 37L74 63M74 37L48 63', 12),
);
export const CONTINUE_ICON = drawing(499, 399.91, line('M10 40H88M58 10L90 40L58 70', 17));
export const CONTINUE_ICON_CUTOUT = cutOut(500, ARROW_RIGHT);
export const BACK_ICON_CUTOUT = cutOut(500, ARROW_LEFT);
export const RETRY_ICON_CUTOUT = cutOut(
  500,
  line('M84 62A36 36 0 1 1 66 18', 15) + line('M78 4L60 36L94 33Z', 7) + fill('M78 4L60 36L94 33Z'),
);
export const EXIT_ICON = drawing(272.98, 272.98, line('M12 12L88 88M88 12L12 88', 21));
export const EXIT_ICON_CUTOUT = cutOut(500.5, CROSS);
export const MISSIONS_ICON_CUTOUT = cutOut(
  500,
  fill('M66 12L88 34L36 86L10 92Q6 93 7 89L14 64Z') + fill('M72 6Q78 0 84 6L94 16Q100 22 94 28L92 30L70 8Z'),
);
/** A chest. What is `white` stays white in the cut-out. */
export const COLLECTIONS_ICON_CUTOUT = cutOut(
  784.17,
  fill('M2 44V32Q2 12 22 12H78Q98 12 98 32V44ZM2 54H98V82Q98 90 90 90H10Q2 90 2 82Z') +
    '<circle fill="white" cx="50" cy="51" r="19"/>' +
    dot(50, 51, 11),
);
/** The head of an avatar with its sprout. */
export const MY_AVATAR_ICON_CUTOUT = cutOut(
  784.17,
  fill('M49 20Q48 2 28 0Q30 18 49 20ZM51 20Q53 6 70 4Q68 18 51 20Z') +
    dot(50, 46, 30, 25) +
    fill('M26 36Q8 40 0 24Q16 16 32 30ZM74 36Q92 40 100 24Q84 16 68 30Z') +
    fill('M10 100Q12 74 50 74Q88 74 90 100Z'),
);
export const SFX_ON_ICON = drawing(784.17, 784.17, notesIn(NOTES));
export const SFX_OFF_ICON = drawing(
  784.17,
  784.17,
  `<mask id="gap"><path fill="${WHITE}" d="M-40 -40H140V140H-40Z"/><path stroke="#000" stroke-width="24" d="M2 0L98 96"/></mask>${notesIn(`<g mask="url(#gap)">${NOTES}</g>${line('M4 2L96 94', 40.46 / 7.8417 / 0.6)}`)}`,
);
export const PAUSE_ICON = drawing(240, 258, line('M23 22V85M77 22V85', 29));
export const HELP_ICON = drawing(
  13.83,
  22.82,
  line('M14 40Q16 12 50 12Q86 12 86 44Q86 66 50 82V108', 24) + dot(50, 148, 16),
);
export const PREV_ARROW_ICON = drawing(251.03, 222.07, line('M90 44H14M46 10L12 44L46 78', 20));
export const NEXT_ARROW_ICON = drawing(251.03, 222.07, line('M10 44H86M54 10L88 44L54 78', 20));

// The half discs at the ends of a stretched button, in pixels.
export const BUTTON_LEFT_END: IconDrawing = { defs: fill('M38 0A38 38 0 0 0 38 76Z') };
export const BUTTON_RIGHT_END: IconDrawing = { defs: fill('M0 0A38 38 0 0 1 0 76Z') };
