import type { mission_select } from '#art';
import type { TextureOf } from '../../core/assets/art';

type Texture = TextureOf<typeof mission_select>;
type Sound = keyof typeof mission_select.sounds;

export const BG = 'bg.png' satisfies Texture;
export const BUSH = 'bush.png' satisfies Texture;
export const CLOUDS_AR = ['cloud01.png', 'cloud02.png', 'cloud03.png'] as const satisfies Texture[];
export const CHEST_BACKING = 'chestBacking.png' satisfies Texture;
export const MISSION_LOCK = 'missionLock.png' satisfies Texture;
export const SHADOW = 'shadow.png' satisfies Texture;
export const DIAG = 'diagBtn.png' satisfies Texture;
export const TICK = 'jmsTick.png' satisfies Texture;
export const HEXLARK_LOGO = 'jmsHexlarkLogo.png' satisfies Texture;

export const RED_EGG = 'redEgg.png' satisfies Texture;
export const GREEN_EGG = 'greenEgg.png' satisfies Texture;
export const BLUE_EGG = 'blueEgg.png' satisfies Texture;
export const YELLOW_EGG = 'yellowEgg.png' satisfies Texture;
export const MELTED_CHOC = 'meltedChoc.png' satisfies Texture;
export const SPRINKLES_01 = 'sprinkles01.png' satisfies Texture;
export const RAMADAN_ORNAMENT = 'ramadanOrnament.png' satisfies Texture;

export const BIRD_CHIRP_01 = 'birdChirp01' satisfies Sound;
export const BIRD_CHIRP_02 = 'birdChirp02' satisfies Sound;
export const BIRD_CHIRP_03 = 'birdChirp03' satisfies Sound;
export const BIRD_CHIRP_04 = 'birdChirp04' satisfies Sound;
export const JOURNEY_THEME_MUSIC_REPRISE = 'journeyThemeMusicReprise' satisfies Sound;
