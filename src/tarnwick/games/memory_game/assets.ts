import { memory_game as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { RERIDE_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;

export const SKY = 'sky.png' satisfies Texture;
export const SHIP = 'ship.png' satisfies Texture;
export const CANNON = 'cannon.png' satisfies Texture;
export const BARRELS = ['barrelRed.png', 'barrelBlue.png'] as const satisfies Texture[];
export const CLOUDS = [
  'cloud01.png',
  'cloud02.png',
  'cloud03.png',
  'cloud04.png',
  'cloud05.png',
] as const satisfies Texture[];

export const CARD_BACK = 'cardBack.png' satisfies Texture;
export const CARD_FRONT = 'cardFront.png' satisfies Texture;
export const CARD_FLIP = 'cardFlip' satisfies Sound;
/** On the card that speaks. */
export const TRUMPET = 'no_image.png' satisfies Texture;

export const GLOW = 'vfx/glow.png' satisfies Texture;
export const STAR = 'vfx/star.png' satisfies Texture;
export const SPARKLE = 'sparkle' satisfies Sound;
export const CHEER = 'pirateWin' satisfies Sound;

const track = (assetKey: Sound, volume: number, minDelay: number, maxDelay: number) => ({
  soundsAr: [{ assetKey, volume }],
  minDelay,
  maxDelay,
});
export const AMBIENCE = {
  tracks: {
    mainSeaTrack: track('seaLoopMain', 0.15, 0, 0),
    softSeaTrack: track('seaLoopSoft', 0.25, 0, 0),
    musicTrack: track('accordion', 0.1, 90, 300),
    shipsBellTrack: track('shipsBell', 0.2, 4, 15),
  },
};

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [...artOf(art), ...RERIDE_ASSETS];
