import { jigsaw as art } from '#art';
import { soundTrack } from '../../common/effects';
import { artOf, type TextureOf } from '../../core/assets/art';
import { FLOATING_ISLAND_ASSETS } from '../../popups';
import { extraVocal } from '../../student/assetQueueHelpers';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;

export const HALVES = {
  start: { cloud: 'jigStartCardBacking', place: 'startDropZoneBox.png' },
  end: { cloud: 'jigEndCardBacking', place: 'endDropZoneBox.png' },
} as const satisfies Record<string, { cloud: Texture; place: Texture }>;
export type Half = keyof typeof HALVES;
/** Where the picture of a cloud begins: its line and its star go beyond it. */
export const CLOUD_EDGE = { x: -4, y: -18 };
export const WORD_PLACE = 'wordPlace.png' satisfies Texture;
export const WHOLE_CLOUD = 'jigMergedWordBacking' satisfies Texture;

export const SKY = 'jigsawBG.png' satisfies Texture;
export const MOON = 'moon.png' satisfies Texture;
export const METEOR = 'meteor.png' satisfies Texture;
export const STAR = 'starSparkle' satisfies keyof typeof art.skeletons;
export const TWINKLES = ['starburst1', 'starburst2'] as const;

/** On a picture 1280 wide; each rises and sinks by its `bob`. */
export const ISLANDS = [
  { texture: 'cloudFront.png', x: 628.25, y: 287.6, layer: 20, bob: 7 },
  { texture: 'cloudRear.png', x: 391.9, y: 0, layer: 15, bob: 25 },
  { texture: 'floatingRockFront.png', x: 681.65, y: 420.65, layer: 30, bob: 13.5 },
  { texture: 'frontRock.png', x: 536.15, y: 16.05, layer: 17, bob: 15 },
  { texture: 'frontRockRight.png', x: 1108.95, y: -7.95, layer: 17, bob: 7.7 },
  { texture: 'leftRock01.png', x: -3.5, y: 0, layer: 12, bob: 10 },
  { texture: 'leftRock02.png', x: 239.15, y: 46.95, layer: 13, bob: 10 },
  { texture: 'middleRock.png', x: 440.3, y: 110.65, layer: 13, bob: 30 },
  { texture: 'tinyRockLeft.png', x: 149.75, y: 58.9, layer: 11, bob: 5 },
  { texture: 'tinyRockRear.png', x: 1100.15, y: 66.9, layer: 11, bob: 8 },
] as const satisfies { texture: Texture; x: number; y: number; layer: number; bob: number }[];

const gust = (volume: number) => ({ assetKey: 'lightWind' satisfies Sound, volume });
export const AMBIENCE = {
  tracks: {
    lightWindTrack: { minDelay: 0, maxDelay: 15, soundsAr: [1, 0.8, 1.5].map(gust) },
    windTrack: soundTrack<Sound>([12, 30], 0.4, ['wind01', 'wind02']),
    musicTrack: soundTrack<Sound>([30, 150], 0.2, ['musicLoop']),
  },
};

export const WHAT_DOES = extraVocal('promptWhatDoes');
export const START_WITH = extraVocal('promptStartWith');
export const END_WITH = extraVocal('promptEndWith');
export const REQUIRED_EXTRAS = [INTRO_VOCAL, WHAT_DOES, START_WITH, END_WITH];

export const ASSETS = [...artOf(art), ...FLOATING_ISLAND_ASSETS];
