import { readFileSync } from 'node:fs';
import type { Art } from '../making/asset';
import { bitmapFont } from '../making/bitmapFont';
import { file } from '../making/file';
import { fontPackageFile } from '../making/fontFiles';

/** An open font under the name by which the views fetch it. */
const font = (name: string, ending: 'woff' | 'woff2' = 'woff2') =>
  file(
    () => `${name}.${ending}`,
    () => readFileSync(fontPackageFile(name, ending)),
  );

const PRINTABLE = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
const fredoka = {
  from: 'fredoka/files/fredoka-latin-600',
  family: 'Fredoka',
  weight: 600,
  ascent: 0.974,
  descent: 0.236,
};

export default {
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
