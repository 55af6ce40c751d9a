import { createAmbience } from '../../../common/effects';
import { ELDER_THEME_MUSIC, PORTAL_LOOP, PORTAL_WARP } from '../assets';

const VOLUME = 0.5;
/** Two copies of the hum, so many seconds apart, never sound the same. */
const SECOND_LOOP_DELAY = 5;

const track = (assetKey: string, minDelay: number, maxDelay: number) => ({
  soundsAr: [{ assetKey, volume: VOLUME }],
  minDelay, // seconds
  maxDelay,
});
const hum = (delay: number) => ({ assetKey: PORTAL_LOOP, volume: VOLUME, delay });

/** The portal hums and warps, and now and then the elder's tune is heard. */
export const soundEffects = createAmbience('jas', {
  tracks: { musicTrack: track(ELDER_THEME_MUSIC, 60, 90), portalWarpTrack: track(PORTAL_WARP, 5, 50) },
  loops: [hum(0), hum(SECOND_LOOP_DELAY)],
});
