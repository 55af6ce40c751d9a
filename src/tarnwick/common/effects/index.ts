export * from '../../core/helpers/gravityConstants';
export { createAmbience, soundTrack } from './ambience';
export * from './burstKinds';
export { burst, endTrail, startTrail } from './bursts';
export { type CloudSettings, createClouds } from './clouds';
export type { SoundTrack } from './components';
export * from './effectFactories';
export { effectsPackage } from './effectsPackage';
export { playOneOf } from './playOneOf';
