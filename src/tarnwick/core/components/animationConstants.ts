export const PLAYBACK_ONCE = 'playbackOnce';
export const PLAYBACK_LOOPING = 'playbackLooping';
export const PLAYBACK_YOYO = 'playbackYoyo';
export type Playback = typeof PLAYBACK_ONCE | typeof PLAYBACK_LOOPING | typeof PLAYBACK_YOYO;

export const DIRECTION_FORWARD = 1;
export const DIRECTION_BACKWARD = -1;

// frames of the animation in a sixtieth of a second
export const SPEED_15_FPS = 0.25;
export const SPEED_30_FPS = 0.5;
export const SPEED_60_FPS = 1;
