import { word_in_sentence as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { TWITCH_ASSETS } from '../../popups';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;

export const MOUNTAIN = 'whiteHills50.png' satisfies Texture;
export const CLOUD_1 = 'cloud1.png' satisfies Texture;
export const CLOUD_2 = 'cloud2.png' satisfies Texture;
/** The thread of a cloud is so long. */
export const THREAD = 230;

/** The pages of the book, in the order of the questions. */
export const STORIES = [
  { story: 'story1.png', hole: 'tornHole1.png', sky: '#BFE7F2' },
  { story: 'story2.png', hole: 'tornHole2.png', sky: '#FFE3B8' },
  { story: 'story3.png', hole: 'tornHole3.png', sky: '#FCDCCB' },
  { story: 'story4.png', hole: 'tornHole4.png', sky: '#4A4B93' },
  { story: 'story5.png', hole: 'tornHole5.png', sky: '#BFE8E6' },
  { story: 'story6.png', hole: 'tornHole6.png', sky: '#D9E4FA' },
] satisfies { story: Texture; hole: Texture; sky: string }[];

export const SFX_SWOOSH = 'vaverizaSwoosh' satisfies Sound;
export const SFX_TINK = 'vaverizaTink' satisfies Sound;

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = [...artOf(art), ...TWITCH_ASSETS];
