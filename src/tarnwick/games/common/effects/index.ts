export type { SoundTrack } from './components/soundBitRandomiser';
export * from './effectFactories';
export { effectsPackage } from './effectsPackage';
export * from './gravityConstants';
