import { word_sort as art } from '#art';
import { soundTrack } from '../../common/effects';
import { artOf, type TextureOf } from '../../core/assets/art';
import { extraVocal } from '../../student/assetQueueHelpers';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;

export const SKY = 'word_sort_bg_sky.png' satisfies Texture;
export const CAVE = 'word_sort_bg.png' satisfies Texture;
export const GLOW = 'word_sort_bg_glow.png' satisfies Texture;
export const FLAKES = ['flake1.png', 'flake2.png', 'flake3.png'] as const satisfies Texture[];
export const WALRUS = 'walrus' satisfies keyof typeof art.skeletons;

/** Cards are as wide as the widest word of their board needs; each width has its card and its empty place. */
export const CARD_WIDTHS = [
  { width: 190, slot: 'slot_backing_s.png', card: 'card_s.png' },
  { width: 270, slot: 'slot_backing_m.png', card: 'card_m.png' },
  { width: 350, slot: 'slot_backing_l.png', card: 'card_l.png' },
  { width: 480, slot: 'slot_backing_xl.png', card: 'card_xl.png' },
] as const satisfies { width: number; slot: Texture; card: Texture }[];

const group = (volume: number, ...oneOf: Sound[]) => ({ oneOf, volume });
export const CLUNKS = group(1, 'clunk1', 'clunk2', 'clunk3', 'clunk4', 'clunk5');
export const CHIMES = group(
  1,
  'chime1',
  'chime2',
  'chime3',
  'chime4',
  'chime5',
  'chime6',
  'chime7',
  'chime8',
);
export const BIG_WHOOSHES = group(0.75, 'whoosh1', 'whoosh2');
export const WHOOSHES = group(0.75, 'whoosh3', 'whoosh4', 'whoosh5');
export const POPS = group(0.6, 'pop1', 'pop2', 'pop3');

export const AMBIENCE = {
  tracks: {
    caveWindTrack: soundTrack<Sound>([1, 3], 0.8, ['wind1', 'wind2', 'wind3', 'wind4', 'wind5']),
    caveIceTinkleTrack: soundTrack<Sound>([10, 20], 0.4, [
      'tinkle_1',
      'tinkle_2',
      'tinkle_3',
      'tinkle_4',
      'tinkle_5',
    ]),
    caveIceCrackTrack: soundTrack<Sound>([5, 15], 0.3, ['iceCrack1', 'iceCrack2', 'iceCrack3']),
  },
  loops: [
    { assetKey: 'caveDrone' satisfies Sound, volume: 0.3 },
    { assetKey: 'caveWindLoop' satisfies Sound, volume: 0.75 },
  ],
};

export const FIRST_WORD = extraVocal('promptFirstWord');
export const NEXT_WORD = extraVocal('promptNextWord');
export const AFTER_WORD = extraVocal('promptAfterWord');
export const REQUIRED_EXTRAS = [INTRO_VOCAL, FIRST_WORD, NEXT_WORD, AFTER_WORD];

export const ASSETS = artOf(art);
