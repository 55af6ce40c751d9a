/** Fonts with open licences, served under the file names that the client's font tables ask for. */
import { join } from 'node:path';

const packages = join(process.cwd(), 'node_modules/@fontsource');

/** Package and weight of each file. */
const fonts: Record<string, [string, number]> = {
  'MikadoBold.otf': ['baloo-2', 800],
  'Quicksand-Bold.otf': ['quicksand', 700],
  'house-a-rama-kingpin.otf': ['londrina-solid', 900],
  'MuseoSansRounded500.otf': ['nunito', 600],
  'PellwickSwisBold.ttf': ['nunito', 800],
  'PellwickSwisBlack.ttf': ['nunito', 900],
  'ABeeZeeRegular.woff2': ['abeezee', 400],
  'NSWManuscriptGTMedium.woff': ['edu-nsw-act-foundation', 500],
  'QLDBeginnerYr1-3GTMedium.woff': ['edu-qld-beginner', 500],
  'SABeginnerGTMedium.woff': ['edu-sa-beginner', 500],
  'TASBeginnerGTMedium.woff': ['edu-tas-beginner', 500],
  'VICInfantCursiveGTMedium.woff': ['edu-vic-wa-nt-beginner', 500],
  'NZBasicScriptGTMedium.woff': ['edu-tas-beginner', 500],
  'kgneatlyprinted.woff': ['patrick-hand', 400],
  'Lato-Regular.woff2': ['lato', 400],
  'Lato-Bold.woff2': ['lato', 700],
  'Lato-Black.woff2': ['lato', 900],
  'Roboto-Regular.woff2': ['roboto', 400],
  'Roboto-Bold.woff2': ['roboto', 700],
  'Roboto-Black.woff2': ['roboto', 900],
  'Quicksand-Medium.woff2': ['quicksand', 500],
};

/** A font's own file, or with ".license.txt" after its name its licence. */
export function findFont(name: string) {
  const licensed = name.replace(/\.license\.txt$/, '');
  if (!Object.hasOwn(fonts, licensed)) return undefined;
  const [family, weight] = fonts[licensed] ?? [];
  return licensed === name
    ? join(packages, `${family}/files/${family}-latin-${weight}-normal.woff2`)
    : join(packages, `${family}/LICENSE`);
}

const pageFonts: [string, number, string][] = [
  ['Lato', 400, 'Lato-Regular'],
  ['Lato', 700, 'Lato-Bold'],
  ['Lato', 900, 'Lato-Black'],
  ['Roboto', 400, 'Roboto-Regular'],
  ['Roboto', 700, 'Roboto-Bold'],
  ['Roboto', 900, 'Roboto-Black'],
  ['Quicksand', 500, 'Quicksand-Medium'],
  ['Quicksand', 700, 'Quicksand-Bold'],
];

/** The families that pages are set in, ready to link. */
export const pageFontSheet = pageFonts
  .map(([family, weight, name]) => {
    const file = Object.keys(fonts).find((each) => each.startsWith(`${name}.`));
    return `@font-face { font-family: ${family}; font-weight: ${weight}; font-display: swap; src: url(${file}); }`;
  })
  .join('\n');
