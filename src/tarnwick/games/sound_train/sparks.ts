import { overLife, type ParticleConfig } from '../../core/particles/config';
import { picture } from './assets';

const glow: ParticleConfig = {
  scale: { start: 2, end: 2 },
  color: { start: '#ff9752', end: '#000000' },
  noRotation: true,
  lifetime: { min: 0.1, max: 0.2 },
  blendMode: 'add',
  frequency: 0.1,
  maxParticles: 2,
  pos: { x: 65, y: 204.5 },
};

const sparks: ParticleConfig = {
  scale: { start: 1.5, end: 0.25, minimumScaleMultiplier: 0.5 },
  color: overLife([0, '#000000'], [0.05, '#ff9752'], [0.25, '#aa4525'], [0.75, '#330000'], [1, '#000000']),
  speed: { start: 1000, end: 0, minimumSpeedMultiplier: 0.75 },
  acceleration: { x: 100, y: 1500 },
  startRotation: { min: -145, max: -120 },
  lifetime: { min: 0.3, max: 0.8 },
  blendMode: 'add',
  frequency: 0.01,
  maxParticles: 50,
  spawnType: 'rect',
  spawnRect: { x: -10, y: 147.5, w: 75, h: 50 },
};

const speedLines: ParticleConfig = {
  scale: { start: 1, end: 1, minimumScaleMultiplier: 1.2 },
  color: overLife([0, '#000000'], [0.1, '#333333'], [1, '#000000']),
  speed: { start: 500, end: 500, minimumSpeedMultiplier: 1.2 },
  startRotation: { min: 180, max: 180 },
  lifetime: { min: 0.2, max: 0.3 },
  blendMode: 'add',
  frequency: 0.05,
  maxParticles: 100,
  spawnType: 'rect',
  spawnRect: { x: 120, y: -50, w: 100, h: 160 },
};

/** At speed, from the engine's corner. */
export const SPARKS = [
  { assetKey: picture('trainWheelGlow.png'), config: glow },
  { assetKey: picture('trainSpark.png'), config: sparks },
  { assetKey: picture('trainSpark.png'), config: speedLines },
];
