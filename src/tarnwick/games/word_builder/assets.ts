import { word_builder } from '#art';
import { soundTrack } from '../../common/effects';
import { artOf, type TextureOf } from '../../core/assets/art';
import { RERIDE_ASSETS } from '../../popups';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';

/** Compiles only for a picture that the workshop makes. */
export const picture = (name: TextureOf<typeof word_builder>) => name;

type Sound = keyof typeof word_builder.sounds;
type KindOf<Variant> = Variant extends `${infer Kind}1` ? Kind : never;
type Kind = Sound | KindOf<Sound>;
/** "sfxSplash" stands for all its variants: one of them is heard. */
export const clips = (kind: Kind) => Object.keys(word_builder.sounds).filter((key) => key.startsWith(kind));

/** What the moves of the skeletons ask for, by the names that they use. */
export const EVENT_SOUNDS: Readonly<Record<string, readonly string[]>> = {
  introReride: clips('dialogueIntroReride'),
  introCannon: clips('dialogueIntroCannon'),
  targetSpotted: clips('dialogueSpotted'),
  loadCannons: clips('dialogueLoadCannons'),
  pegsFire: clips('dialoguePegsFire'),
  cannonResponse: clips('dialogueCannonFire'),
  panWhoosh: clips('sfxWhoosh'),
  holderOpen: clips('sfxHolderOpen'),
  cannonBlast: clips('sfxCannonFire'),
  cannonballSplash: clips('sfxSplash'),
  cannonballImpact: clips('sfxImpact'),
  shipSink: clips('sfxShipSink.mp3'),
  crocAbandonShip: clips('sfxCrocAbandonShip'),
  shipEnter: clips('sfxShipEnter'),
  shipExit: clips('sfxShipExit'),
  shipFire: clips('sfxDistantFire'),
  shipFireWhistle: clips('sfxWhistle'),
  crocLaugh: clips('sfxCrocLaugh'),
  missedPrefix: clips('dialogueMissedPrefix'),
  missedSuffix: clips('dialogueMissedSuffix'),
  damagedPrefix: clips('dialogueDamagedPrefix'),
  damagedSuffix: clips('dialogueDamagedSuffix'),
  sunkPrefix: clips('dialogueSunkPrefix'),
  sunkSuffix: clips('dialogueSunkSuffix'),
};

export const AMBIENCE = {
  tracks: {
    mainSeaTrack: soundTrack([0, 0], 0.15, clips('seaLoopMain')),
    softSeaTrack: soundTrack([0, 0], 0.25, clips('seaLoopSoft')),
    shipsBellTrack: soundTrack([4, 15], 0.2, clips('shipsBell')),
    ambientSplashTrack: soundTrack([0, 1], 0.3, clips('ambientSplash')),
  },
};

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = [...artOf(word_builder), ...RERIDE_ASSETS];
