import { type Container, Sprite, Texture } from 'pixi.js';
import type { ParticleConfig, Range } from './config';
import { type Reader, readColours, readNumbers } from './curve';
import { chooseStart } from './spawn';

type Particle = {
  sprite: Sprite;
  age: number;
  lifetime: number;
  scaleFactor: number;
  speedFactor: number;
  direction: number;
  spin: number; // radians a second
  xSpeed: number;
  ySpeed: number;
};

const DEGREES = Math.PI / 180;
const SHORTEST_PAUSE = 0.0001; // seconds
const MOST_PARTICLES = 1000;

const pick = ({ min, max }: Range) => min + Math.random() * (max - min);
const pickFactor = (minimum = 1) => pick({ min: minimum, max: 1 });

/** Throws particles into a container, after a configuration. */
export class Emitter {
  private readonly alive: Particle[] = [];
  private readonly spent: Particle[] = [];
  private readonly alpha: Reader;
  private readonly scale: Reader;
  private readonly colour: Reader;
  private readonly speed: Reader;
  private ownerX = 0;
  private ownerY = 0;
  private isEmitting = false;
  private emittedFor = 0;
  private pause = 0;

  constructor(
    private readonly container: Container,
    private readonly textures: readonly Texture[],
    private readonly config: ParticleConfig,
  ) {
    this.alpha = readNumbers(config.alpha ?? { start: 1, end: 1 });
    this.scale = readNumbers(config.scale ?? { start: 1, end: 1 });
    this.colour = readColours(config.color ?? { start: '#ffffff', end: '#ffffff' });
    this.speed = readNumbers(config.speed ?? { start: 0, end: 0 });
  }

  /** New particles begin there; those in flight go their own way. */
  setOwnerPosition(x: number, y: number) {
    this.ownerX = x;
    this.ownerY = y;
  }

  set emit(isEmitting: boolean) {
    this.isEmitting = isEmitting;
    this.emittedFor = 0;
    this.pause = 0;
  }

  advance(seconds: number) {
    for (let index = this.alive.length - 1; index >= 0; index--) this.age(index, seconds);
    if (!this.isEmitting) return;
    const { frequency, emitterLifetime = 0, maxParticles = MOST_PARTICLES } = this.config;
    this.pause -= seconds;
    while (this.pause <= 0) {
      if (this.alive.length < maxParticles) {
        this.spawn();
        this.age(this.alive.length - 1, -this.pause);
      }
      const step = Math.max(frequency, SHORTEST_PAUSE);
      this.pause += step;
      this.emittedFor += step;
      if (emitterLifetime > 0 && this.emittedFor >= emitterLifetime) {
        this.isEmitting = false;
        return;
      }
    }
  }

  destroy() {
    for (const { sprite } of [...this.alive, ...this.spent]) sprite.destroy();
    this.alive.length = 0;
    this.spent.length = 0;
  }

  private spawn() {
    const { config, container, textures, ownerX, ownerY } = this;
    const {
      pos = { x: 0, y: 0 },
      startRotation = { min: 0, max: 0 },
      rotationSpeed = { min: 0, max: 0 },
    } = config;
    const start = chooseStart(config);
    const direction = (pick(startRotation) + start.angle) * DEGREES;
    const speedFactor = pickFactor(config.speed?.minimumSpeedMultiplier ?? config.minimumSpeedMultiplier);
    const speed = this.speed(0) * speedFactor;
    const { sprite } = this.spent.pop() ?? { sprite: new Sprite({ anchor: 0.5 }) };
    sprite.texture = textures[Math.floor(Math.random() * textures.length)] ?? Texture.EMPTY;
    sprite.blendMode = config.blendMode ?? 'normal';
    sprite.position.set(start.x + pos.x + ownerX, start.y + pos.y + ownerY);
    sprite.rotation = config.noRotation ? 0 : direction;
    container.addChildAt(sprite, config.addAtBack ? 0 : container.children.length);
    this.alive.push({
      sprite,
      age: 0,
      lifetime: pick(config.lifetime),
      scaleFactor: pickFactor(config.scale?.minimumScaleMultiplier ?? config.minimumScaleMultiplier),
      speedFactor,
      direction,
      spin: pick(rotationSpeed) * DEGREES,
      xSpeed: Math.cos(direction) * speed,
      ySpeed: Math.sin(direction) * speed,
    });
  }

  private age(index: number, seconds: number) {
    const particle = this.alive[index] as Particle;
    const { sprite } = particle;
    particle.age += seconds;
    if (particle.age >= particle.lifetime) {
      this.container.removeChild(sprite);
      this.spent.push(particle);
      this.alive.splice(index, 1);
      return;
    }
    const life = particle.age / particle.lifetime;
    sprite.alpha = this.alpha(life);
    sprite.tint = this.colour(life);
    sprite.scale.set(this.scale(life) * particle.scaleFactor);
    this.move(particle, life, seconds);
  }

  private move(particle: Particle, life: number, seconds: number) {
    const { acceleration, maxSpeed = 0, noRotation } = this.config;
    const isAccelerated = acceleration && (acceleration.x !== 0 || acceleration.y !== 0);
    if (isAccelerated) {
      particle.xSpeed += acceleration.x * seconds;
      particle.ySpeed += acceleration.y * seconds;
      const speed = Math.hypot(particle.xSpeed, particle.ySpeed);
      const brake = maxSpeed > 0 && speed > maxSpeed ? maxSpeed / speed : 1;
      particle.xSpeed *= brake;
      particle.ySpeed *= brake;
    } else {
      const speed = this.speed(life) * particle.speedFactor;
      particle.xSpeed = Math.cos(particle.direction) * speed;
      particle.ySpeed = Math.sin(particle.direction) * speed;
    }
    const { sprite } = particle;
    sprite.x += particle.xSpeed * seconds;
    sprite.y += particle.ySpeed * seconds;
    if (noRotation) return;
    if (particle.spin !== 0) sprite.rotation += particle.spin * seconds;
    else if (isAccelerated) sprite.rotation = Math.atan2(particle.ySpeed, particle.xSpeed); // it looks where it flies
  }
}
