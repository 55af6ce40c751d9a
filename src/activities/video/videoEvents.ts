import type { VideoRecord, XapiRequestKind } from '../../app/events';

/** What a student did with a film, and how the film stood at that moment. */
export type VideoEvent = Extract<XapiRequestKind, VideoRecord>;
export type VideoState = Omit<VideoRecord, 'message'>;

export const atRest: VideoState = {
  paused: true,
  duration: 0,
  currentTime: 0,
  volume: 1,
  muted: false,
  ended: false,
};

export const stateOf = (video: HTMLVideoElement): VideoState => ({
  paused: video.paused,
  duration: Number.isFinite(video.duration) ? video.duration : 0, // not known yet
  currentTime: video.currentTime,
  volume: video.volume,
  muted: video.muted,
  ended: video.ended,
});
