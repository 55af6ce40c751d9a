/** The typefaces that views draw with. Lato and Roboto come with the page; all others are loaded by the views. */
import { ASSETS_URL } from '../../../settings';

export { SCHOOL_FONT_DICTIONARY } from './schoolFontMetadata';

export const getDynamicFontURL = (file: string) => `${ASSETS_URL}fonts/${file}`;

// A web font's key is the family name that it is registered under.
export const MIKADO_FILE = 'MikadoBold.otf';
export const MIKADO_ASSET_KEY = 'mikadoBold';
export const QUICKSAND_BOLD_FILE = 'Quicksand-Bold.otf';
export const QUICKSAND_BOLD_ASSET_KEY = 'quicksandBold';
export const HOUSE_A_RAMA_FILE = 'house-a-rama-kingpin.otf';
export const HOUSE_A_RAMA_FILE_ASSET_KEY = 'houseARamaKingpin';
export const MUSEO_SANS_ROUNDED_500_FILE = 'MuseoSansRounded500.otf';
export const MUSEO_SANS_ROUNDED_500_ASSET_KEY = 'MuseoSansRounded500';
export const PELLWICK_SWIS_BOLD_FILE = 'PellwickSwisBold.ttf';
export const PELLWICK_SWIS_BOLD_ASSET_KEY = 'PellwickSwisBold';
export const PELLWICK_SWIS_BLACK_FILE = 'PellwickSwisBlack.ttf';
export const PELLWICK_SWIS_BLACK_ASSET_KEY = 'PellwickSwisBlack';

const bitmap = (name: string) => ({ name, url: getDynamicFontURL(`${name}.fnt`) });
export const MIKADO_BITMAP_80 = bitmap('MikadoBoldBitmap80');
export const PELLWICK_SWIS_BOLD_DIGITS_BITMAP_100 = bitmap('PellwickSwisBoldDigitsBitmap100Sparrow');

/** Whatever the student's school font is, it is loaded under this family name. */
export const DYNAMICALLY_LOADED_SCHOOL_FONT = 'mySchoolFont';

// Family lists, as a text style takes them.
const stack = (...families: string[]) => [...families, 'sans-serif'].join(', ');
const overRoboto = (...families: string[]) => stack(...families, 'Roboto Black', 'Roboto Regular', 'Roboto');

export const LATO_AR = stack('Lato');
export const ROBOTO_AR = stack('Roboto');
export const ROBOTO_BLACK_AR = overRoboto();
export const HOUSE_A_RAMA = overRoboto(
  HOUSE_A_RAMA_FILE_ASSET_KEY,
  'House-A-Rama Medium',
  'House-A-Rama Kingpin',
  'House-A-Rama',
);
export const SCHOOL_FONT_AR = overRoboto(DYNAMICALLY_LOADED_SCHOOL_FONT);
export const MIKADO_AR = overRoboto(MIKADO_ASSET_KEY);
export const QUICKSAND_BOLD_AR = overRoboto(QUICKSAND_BOLD_ASSET_KEY);
export const MUSEO_SANS_ROUNDED_AR = overRoboto(MUSEO_SANS_ROUNDED_500_ASSET_KEY);
export const PELLWICK_SWIS_BOLD_AR = overRoboto(PELLWICK_SWIS_BOLD_ASSET_KEY);
export const PELLWICK_SWIS_BLACK_AR = overRoboto(PELLWICK_SWIS_BLACK_ASSET_KEY);
