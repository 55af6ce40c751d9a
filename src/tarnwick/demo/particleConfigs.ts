import { overLife, type ParticleConfig } from '../core/particles/config';

export const BUBBLES: ParticleConfig = {
  alpha: overLife([0, 0], [0.1, 0.8], [1, 0]),
  scale: { start: 0.15, end: 0.35, minimumScaleMultiplier: 0.4 },
  speed: { start: 60, end: 110 },
  startRotation: { min: -95, max: -85 },
  noRotation: true,
  lifetime: { min: 3, max: 5 },
  frequency: 0.35,
  spawnType: 'rect',
  spawnRect: { x: -90, y: 0, w: 180, h: 10 },
};

export const SPLINTERS: ParticleConfig = {
  alpha: overLife([0, 1], [0.7, 1], [1, 0]),
  scale: { start: 0.25, end: 0.1, minimumScaleMultiplier: 0.5 },
  color: { start: '#ffffff', end: '#ffc93c' },
  speed: { start: 650, end: 650, minimumSpeedMultiplier: 0.5 },
  acceleration: { x: 0, y: 900 },
  startRotation: { min: -120, max: -60 },
  rotationSpeed: { min: -200, max: 200 },
  lifetime: { min: 0.7, max: 1.1 },
  frequency: 0.001,
  emitterLifetime: 0.1,
  maxParticles: 24,
};
