import type { arcade, turtle_knock } from '#art';
import { playOneOf } from '../../../common/effects/playOneOf';
import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { BOX_2D_TO_PX } from '../../../physics';
import { SFX_VOLUME } from '../constants';
import { createEffects } from '../effects';
import { damage, getImpactDamage, makeWet, pictureOf } from './damage';
import { allTurtlesHaveEnteredWater, isDynamic, isTurtle, type PobState } from './pob';
import type { PobType } from './pobTypes';

const BLAST_RADIUS = 200 / BOX_2D_TO_PX; // metres
const BLAST_FORCE = 0.2; // newton seconds
const BOMB_BLAST_DAMAGE_MULTIPLIER = 500;

/** Who leaves the world there has fallen into the sea, too. */
const POBS_LEFT_EXIT_X = -150;
const POBS_RIGHT_EXIT_X = 2000;

type Sound = keyof typeof turtle_knock.sounds;
const fourOf = <Stem extends string>(stem: Stem) =>
  [1, 2, 3, 4].map((i) => `${stem}0${i}`) as `${Stem}0${1 | 2 | 3 | 4}`[];
const SFX_EXPLOSIONS = fourOf('sfxExplosion') satisfies Sound[];
const SFX_WOOD_EXPLOSIONS = fourOf('sfxWoodExplosion') satisfies Sound[];
const SFX_GLASS_BREAKS = fourOf('sfxGlassBreak') satisfies Sound[];
const POPUP_SUCCESS = 'arcadePopupSuccess' satisfies keyof typeof arcade.sounds;

const smallSplash: readonly PobType[] = ['stoneSmall', 'stoneMed', 'cannonball'];
function splashOf(pob: PobState): Sound {
  if (isTurtle(pob) || smallSplash.includes(pob.pobType)) return 'sfxSplash03';
  return pob.pobType === 'stoneLarge' ? 'sfxSplash02' : 'sfxSplash01';
}

/** Who swims keeps the head up: newton metres for a radian, and for a radian a second. */
const RIGHTING = { spring: 0.009, damping: 0.002 };
function keepUpright({ physics, rotation }: Pob) {
  const angle = rotation.state.rotation;
  const tilt = Math.atan2(Math.sin(angle), Math.cos(angle));
  const turning = -physics.getBodyAngularVelocity();
  physics.addTorque(-RIGHTING.spring * tilt - RIGHTING.damping * turning);
}

/** How things sound and look that break, by what they are made of. */
const BREAKS = {
  crate: { explosion: 'wood', sounds: SFX_WOOD_EXPLOSIONS },
  wood: { explosion: 'wood', sounds: SFX_WOOD_EXPLOSIONS },
  glass: { explosion: 'glass', sounds: SFX_GLASS_BREAKS },
} as const;
const breakOf = ({ record }: PobState) =>
  (BREAKS as Partial<Record<string, (typeof BREAKS)[keyof typeof BREAKS]>>)[record.material.collideType];
const LOUDEST_CRACK = 1500; // damage

type Pob = EntityView<'tkPob' | 'physics' | 'collidable' | 'texture' | 'position' | 'rotation'>;

/** What the step just made has done to the pobs: they crack, break, blow up, fall into the water, and pay for it. */
export const pobManager = ({ engine }: Pick<Context, 'engine'>) => {
  const effects = createEffects({ engine });

  return defineSystem({
    id: 'pobManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'pobs', components: ['tkPob', 'physics', 'collidable', 'texture', 'position', 'rotation'] },
    ],
    system({ pobs, game, data, soundEffect }) {
      const dynamicPobs = pobs.filter(({ tkPob }) => isDynamic(tkPob.state));
      const isThere = ({ id }: Pob) => engine.hasEntity(id); // one before it may have blown it up

      function award({ position }: Pob, points: number) {
        if (points === 0) return;
        data.addPointsToCurrentScore(points);
        effects.showPoints(position.state, points);
      }

      function enterWater(pob: Pob) {
        const { state } = pob.tkPob;
        if (state.hasEnteredWater) return;
        soundEffect.add({ assetKey: splashOf(state), volume: SFX_VOLUME });
        makeWet(state);
        // rafts lie in the water before anybody plays
        if (data.state.gameIsActive)
          effects.splash(pob.position.state.x + state.record.width / 2, state.record.width);
        pob.physics.addBodyToController();
        award(pob, state.record.wetPoints);
        if (!isTurtle(state)) return;
        soundEffect.add({ assetKey: POPUP_SUCCESS, volume: SFX_VOLUME });
        pob.texture.updateTexture(pictureOf(state));
        // one may fall in after the round has been lost
        if (allTurtlesHaveEnteredWater(dynamicPobs) && data.state.gameIsActive)
          game.setGlobalState('endRound');
      }

      function hurt(pob: Pob, amount: number) {
        const { state } = pob.tkPob;
        const outcome = damage(state, amount);
        if (outcome === 'destroyed') destroy(pob);
        if (outcome !== 'damaged') return;
        pob.texture.updateTexture(pictureOf(state));
        const volume = amount / LOUDEST_CRACK;
        const assetKey = breakOf(state)?.sounds[0];
        if (assetKey && volume <= 1) soundEffect.add({ assetKey, volume });
      }

      function destroy(pob: Pob) {
        const { state } = pob.tkPob;
        const { x, y } = pob.position.state;
        const centre = { x: x + state.record.width / 2, y: y + state.record.height / 2 };
        award(pob, state.record.explodePoints);
        engine.entityApi.destroy(pob.id);
        if (state.pobType === 'bomb') blast(pob);
        const { explosion = 'bomb', sounds } = breakOf(state) ?? {};
        if (sounds) playOneOf(soundEffect, sounds, { volume: SFX_VOLUME });
        effects.explode(explosion, centre);
      }

      function blast(bomb: Pob) {
        const from = bomb.physics.getBodyPosVec();
        for (const pob of dynamicPobs) {
          if (!isThere(pob) || pob.tkPob.state.health <= 0) continue;
          const way = pob.physics.getBodyPosVec().sub(from);
          if (Math.max(Math.abs(way.x), Math.abs(way.y)) > BLAST_RADIUS) continue;
          const distance = way.normalize();
          if (distance < BLAST_RADIUS) {
            const strength = (1 - distance / BLAST_RADIUS) * BLAST_FORCE;
            pob.physics.addLinearImpulse({ posVec: from, impulseVec: way.mul(strength) });
            hurt(pob, strength * BOMB_BLAST_DAMAGE_MULTIPLIER);
          }
          playOneOf(soundEffect, SFX_EXPLOSIONS, { volume: SFX_VOLUME });
        }
      }

      for (const pob of dynamicPobs) {
        if (!isThere(pob)) continue;
        const { x } = pob.position.state;
        if (x <= POBS_LEFT_EXIT_X || x >= POBS_RIGHT_EXIT_X) enterWater(pob);
        if (isTurtle(pob.tkPob.state) && pob.tkPob.state.hasEnteredWater) keepUpright(pob);
        const contacts = pob.collidable.getContactStarts();
        if (contacts.length === 0) continue;
        pob.tkPob.state.hasTouchedAnything = true;
        const amount = getImpactDamage(pob.collidable.getImpactAmounts());
        if (amount > 0) hurt(pob, amount);
        if (isThere(pob) && contacts.some(({ otherCollideType }) => otherCollideType === 'water'))
          enterWater(pob);
      }
    },
  });
};
