import { readFileSync } from 'node:fs';
import { fontLicence, fontPackageFile } from '../drawing/fontFiles';
import type { Art, Asset } from '../making/asset';
import { bitmapFont } from '../making/bitmapFont';
import { file } from '../making/file';

/** An open font under the name by which it is fetched; its licence lies beside it. */
const font = (name: string, ending: 'woff' | 'woff2' = 'woff2'): Asset => ({
  group: 'files',
  recipe: () => `${name}.${ending}`,
  async make(key, save) {
    save(`${key}.license.txt`, readFileSync(fontLicence(name)));
    return save(key, readFileSync(fontPackageFile(name, ending)));
  },
});

/** The families that pages are set in. */
const PAGE_FONTS = [
  ['Lato', 400, 'Lato-Regular.woff2'],
  ['Lato', 700, 'Lato-Bold.woff2'],
  ['Lato', 900, 'Lato-Black.woff2'],
  ['Lato', 400, 'Lato-Italic.woff2', 'italic'],
  ['Lato', 700, 'Lato-BoldItalic.woff2', 'italic'],
  ['Roboto', 400, 'Roboto-Regular.woff2'],
  ['Roboto', 700, 'Roboto-Bold.woff2'],
  ['Roboto', 900, 'Roboto-Black.woff2'],
  ['Quicksand', 500, 'Quicksand-Medium.woff2'],
  ['Quicksand', 700, 'Quicksand-Bold.otf'],
] as const;
const pageSheet = () =>
  PAGE_FONTS.map(
    ([family, weight, name, style = 'normal']) =>
      `@font-face { font-family: ${family}; font-weight: ${weight}; font-style: ${style}; font-display: swap; src: url(${name}); }`,
  ).join('\n');

const PRINTABLE = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
const fredoka = {
  from: 'fredoka/files/fredoka-latin-600',
  family: 'Fredoka',
  weight: 600,
  ascent: 0.974,
  descent: 0.236,
};

export default {
  'page.css': file(pageSheet, pageSheet),
  'Lato-Regular.woff2': font('lato/files/lato-latin-400'),
  'Lato-Bold.woff2': font('lato/files/lato-latin-700'),
  'Lato-Black.woff2': font('lato/files/lato-latin-900'),
  'Lato-Italic.woff2': font('lato/files/lato-latin-400-italic'),
  'Lato-BoldItalic.woff2': font('lato/files/lato-latin-700-italic'),
  'Roboto-Regular.woff2': font('roboto/files/roboto-latin-400'),
  'Roboto-Bold.woff2': font('roboto/files/roboto-latin-700'),
  'Roboto-Black.woff2': font('roboto/files/roboto-latin-900'),
  // the teachers' area alone
  'Roboto-Light.woff2': font('roboto/files/roboto-latin-300'),
  'Roboto-Medium.woff2': font('roboto/files/roboto-latin-500'),
  'Roboto-Italic.woff2': font('roboto/files/roboto-latin-400-italic'),
  'Quicksand-Medium.woff2': font('quicksand/files/quicksand-latin-500'),
  // names on certificates, with the accents of most languages
  'Baloo2-ExtraBold.woff2': font('baloo-2/files/baloo-2-latin-800'),
  'Baloo2-ExtraBold-Extended.woff2': font('baloo-2/files/baloo-2-latin-ext-800'),
  // headings and labels
  'MikadoBold.otf': font('fredoka/files/fredoka-latin-600'),
  'Quicksand-Bold.otf': font('quicksand/files/quicksand-latin-700'),
  'house-a-rama-kingpin.otf': font('londrina-solid/files/londrina-solid-latin-900'),
  'MuseoSansRounded500.otf': font('nunito/files/nunito-latin-500'),
  'PellwickSwisBold.ttf': font('nunito/files/nunito-latin-700'),
  'PellwickSwisBlack.ttf': font('nunito/files/nunito-latin-900'),
  MikadoBoldBitmap80: bitmapFont({ ...fredoka, size: 80, characters: `${PRINTABLE}–—‘’“”…×÷£€é` }),
  PellwickSwisBoldDigitsBitmap100Sparrow: bitmapFont({
    from: 'nunito/files/nunito-latin-700',
    family: 'Nunito',
    weight: 700,
    ascent: 1.011,
    descent: 0.353,
    size: 100,
    characters: '0123456789 .,:+-×/%',
  }),
  // the hands that children learn to write at school
  'ABeeZeeRegular.woff2': font('abeezee/files/abeezee-latin-400'),
  'NSWManuscriptGTMedium.woff': font('edu-nsw-act-foundation/files/edu-nsw-act-foundation-latin-500', 'woff'),
  'QLDBeginnerYr1-3GTMedium.woff': font('edu-qld-beginner/files/edu-qld-beginner-latin-500', 'woff'),
  'SABeginnerGTMedium.woff': font('edu-sa-beginner/files/edu-sa-beginner-latin-500', 'woff'),
  'TASBeginnerGTMedium.woff': font('edu-tas-beginner/files/edu-tas-beginner-latin-500', 'woff'),
  'VICInfantCursiveGTMedium.woff': font(
    'edu-vic-wa-nt-beginner/files/edu-vic-wa-nt-beginner-latin-500',
    'woff',
  ),
  'NZBasicScriptGTMedium.woff': font('edu-tas-beginner/files/edu-tas-beginner-latin-500', 'woff'),
  'kgneatlyprinted.woff': font('patrick-hand/files/patrick-hand-latin-400', 'woff'),
} satisfies Art;
