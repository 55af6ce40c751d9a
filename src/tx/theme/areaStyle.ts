import { block } from '../../core_styles/style';
import { ASSETS_URL } from '../../settings';
import { HALF_A_SCREEN } from './classes';
import { colours } from './colours';
import { fontFamily } from './theme';

const face = (weight: number, file: string, style = 'normal') =>
  `@font-face { font-family: Roboto; font-weight: ${weight}; font-style: ${style}; font-display: swap;
    src: url(${ASSETS_URL}fonts/${file}.woff2); }`;

/**
 * What the area changes in the document while it is on show. Its texts, links and focus marks hold inside `.TeacherArea`
 * alone, and any class wins over them. Dialogs, which stand outside the frame, carry the mark too.
 * On paper the bars would cover rows, sheet by sheet. Firefox lets a heading stand alone at a sheet's foot, unless its box
 * reaches down to the first rows.
 * The scrollbar's place is kept, so that short pages and dialogs move nothing; the kit need not make room for it.
 */
export const areaStyle = block(
  'teacherAreaTexts',
  () => `
  ${face(300, 'Roboto-Light')} ${face(500, 'Roboto-Medium')} ${face(400, 'Roboto-Italic', 'italic')}
  html { padding-right: 0 !important; overflow-y: scroll; scrollbar-gutter: stable; }
  ${HALF_A_SCREEN} { :root { font-size: 12.5px; } }
  body { margin: 0; }
  .TeacherArea { color: ${colours.greyFont}; font: 400 1rem/1.5 ${fontFamily}; }
  :where(.TeacherArea) a { color: ${colours.blueFont}; font-weight: 500; text-decoration: none; }
  :where(.TeacherArea) a:hover { text-decoration: underline; }
  :where(.TeacherArea) p { margin: 0; }
  :where(.TeacherArea) h1, :where(.TeacherArea) h2 { margin: 0; color: ${colours.navyFont}; font-size: 2.28rem; font-weight: 700;
    line-height: 2.42rem; overflow-wrap: anywhere; }
  :where(.TeacherArea) h3 { margin: 0 0 8px; color: ${colours.navyFont}; font-size: 1.57rem; font-weight: 700;
    line-height: 1.85rem; }
  .TeacherArea :focus-visible { outline: 3px solid ${colours.navyFont}; outline-offset: 2px; }
  @media print {
    .TeacherArea { print-color-adjust: exact; }
    .TeacherArea > header { display: none; }
    .TeacherArea > main { min-height: 0; padding: 0 1px; }
    .TeacherArea thead { position: static !important; }
    .TeacherArea :is(h2, h3) { break-after: avoid; }
    .TeacherArea h3 { break-inside: avoid; }
    .TeacherArea h3::after { display: block; height: 120px; margin-bottom: -120px; content: ''; }
    .TeacherArea :is(li, tr) { break-inside: avoid; }
  }`,
);
