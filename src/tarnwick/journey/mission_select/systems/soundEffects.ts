import { createAmbience } from '../../../common/effects';
import * as art from '../art';

const BIRD_VOLUME = 0.1;
const birds = (...keys: string[]) => ({
  soundsAr: keys.map((assetKey) => ({ assetKey, volume: BIRD_VOLUME })),
  minDelay: 0,
  maxDelay: 0,
});

/** Birds without end, and now and then the tune of the journey. */
export const soundEffects = createAmbience('jms', {
  tracks: {
    birdTrack01: birds(art.BIRD_CHIRP_01, art.BIRD_CHIRP_02),
    birdTrack02: birds(art.BIRD_CHIRP_03, art.BIRD_CHIRP_04),
    musicTrack: {
      soundsAr: [{ assetKey: art.JOURNEY_THEME_MUSIC_REPRISE, volume: 0.3 }],
      minDelay: 90, // seconds
      maxDelay: 300,
    },
  },
});
