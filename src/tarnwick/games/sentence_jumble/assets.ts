import { sentence_jumble as art } from '#art';
import { soundTrack } from '../../common/effects';
import { artOf, type TextureOf } from '../../core/assets/art';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;

export const BACKGROUND = 'bg.png' satisfies Texture;
export const STAR = 'starParticle.png' satisfies Texture;
export const FLASH = 'flash.png' satisfies Texture;
export const SLIP_END = 'slipEnd.png' satisfies Texture;
export const SLIP_MIDDLE = 'slipMiddle.png' satisfies Texture;
export const RULED_LINE = 'ruledLine.png' satisfies Texture;
export const BOXES = {
  upper: { backing: 'sjSrcTextBoxBacking', stroke: 'sjSrcTextBoxStroke' },
  lower: { backing: 'sjDestTextBoxBacking', stroke: 'sjDestTextBoxStroke' },
} as const satisfies Record<string, Record<string, Texture>>;

const group = (volume: number, ...oneOf: Sound[]) => ({ oneOf, volume });
export const CLUNKS = group(1, 'clunk1', 'clunk2', 'clunk3');
export const BIG_WHOOSHES = group(0.75, 'whoosh1', 'whoosh2');
export const WHOOSHES = group(0.75, 'whoosh3', 'whoosh4', 'whoosh5');
export const POPS = group(0.5, 'pop1', 'pop2', 'pop3');
export const FLASHES = group(0.8, 'flash1', 'flash2', 'flash3');

const AMBIENT = { assetKey: 'woodlandAmbience' satisfies Sound, volume: 0.2 };
export const AMBIENCE = {
  tracks: {
    birdTrack: soundTrack<Sound>([2, 8], 0.5, ['birds1', 'birds2', 'birds3', 'birds4', 'birds5', 'birds6']),
    cicadaTrack: soundTrack<Sound>([10, 20], 0.5, ['cicada1', 'cicada2']),
    chimesTrack: soundTrack<Sound>([5, 10], 0.9, ['chime1', 'chime2', 'chime3', 'chime4']),
    desertTrack: soundTrack<Sound>([30, 60], 0.2, ['eagle1', 'eagle2', 'eagle3']),
  },
  // Twice, so that nobody hears where it begins anew.
  loops: [AMBIENT, { ...AMBIENT, delay: 2.5 }],
};

export const REQUIRED_EXTRAS = [INTRO_VOCAL];
export const ASSETS = artOf(art);
