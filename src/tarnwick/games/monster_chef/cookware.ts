import type { monster_chef } from '#art';
import {
  createCharacterFactory,
  createEventWatcher,
  createPoseActor,
  characterPoses as poses,
} from '../../characters/common';
import { type BurstKind, createKillOnParticleComplete } from '../../common/effects';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { EFFECTS, type PotSkin } from './cookwareEffects';

const STOVE = { x: 120, y: 340 };
const LAYER = 25;

type Pot = { skin: PotSkin; x: number; y: number; pour: readonly [x: number, y: number]; scale?: number };
/** One row of pots is on the stove for the whole game. Places count from the stove. */
const ROWS: readonly (readonly Pot[])[] = [
  [
    { skin: 'frypan', x: 184, y: -12, pour: [160, -25] },
    { skin: 'pot2', x: 522, y: -9, pour: [510, -50] },
    { skin: 'pot1', x: 682, y: -20, pour: [680, -75], scale: 0.85 },
    { skin: 'kettle', x: 853, y: -10, pour: [840, -50] },
  ],
  [
    { skin: 'kettle', x: 184, y: -12, pour: [170, -25] },
    { skin: 'frypan', x: 522, y: -9, pour: [510, -50] },
    { skin: 'pot1', x: 682, y: -20, pour: [680, -75], scale: 0.85 },
    { skin: 'pot2', x: 853, y: -9, pour: [840, -50] },
  ],
  [
    { skin: 'frypan', x: 184, y: -12, pour: [160, -25] },
    { skin: 'pot2', x: 522, y: -9, pour: [510, -50] },
  ],
  [
    { skin: 'pot2', x: 522, y: -9, pour: [510, -50] },
    { skin: 'pot1', x: 682, y: -20, pour: [680, -75], scale: 0.85 },
    { skin: 'kettle', x: 853, y: -10, pour: [840, -50] },
  ],
  [
    { skin: 'kettle', x: 184, y: -12, pour: [170, -25] },
    { skin: 'frypan', x: 522, y: -9, pour: [510, -50] },
  ],
];

export const CORRECT_PHONEME = 'correctPhoneme';
export const WRONG_PHONEME = 'wrongPhoneme';
const LONGEST_REACTION = 3.5; // seconds until the last of it has faded

const idle = { anim: 'idle', loop: true } as const;
export const cookwarePackage = createPoseActor<typeof monster_chef, 'cookware'>('mcPot', {
  skeleton: 'cookware',
  skin: ({ engine }, id) => engine.entityApi.getComponent(id, 'mcCookware').state.skin,
  poses: {
    [poses.IDLE]: [idle],
    [CORRECT_PHONEME]: [{ anim: 'correctPhoneme' }, idle],
    [WRONG_PHONEME]: [{ anim: 'wrongPhoneme' }, idle],
  },
  fades: [
    ['idle', 'correctPhoneme', 0.1],
    ['idle', 'wrongPhoneme', 0.1],
  ],
});

/** Lets something rise from a pot, and go with it. */
function emit(context: Context, pot: string, kinds: readonly BurstKind[]) {
  const id = createCoreFactory(context).createParticle({});
  const { addComponent, getComponent } = context.engine.entityApi;
  addComponent(id, createChild(pot));
  for (const { textures, config } of kinds) getComponent(id, 'particle').add({ assetKeys: textures, config });
  return id;
}

export function placeCookware(context: Context, parent: string) {
  for (const [i, { skin, x, y, pour, scale }] of chooseRandomElement(ROWS).entries()) {
    const id = createCharacterFactory(context).createCharacter({
      id: `${parent}_cookware_${i}`,
      x: STOVE.x + x,
      y: STOVE.y + y,
      layer: LAYER,
      scale,
    });
    const params = { skin, pourX: STOVE.x + pour[0], pourY: STOVE.y + pour[1] };
    context.engine.entityApi.addComponent(id, ['mcPot', { type: 'mcCookware', params }, createChild(parent)]);
    emit(context, id, EFFECTS[skin].always);
  }
}

const react =
  (reaction: 'correct' | 'wrong') =>
  (context: Context, { id: pot }: { id: string }) => {
    const { addComponent, getComponent } = context.engine.entityApi;
    const { skin } = getComponent(pot, 'mcCookware').state;
    addComponent(emit(context, pot, EFFECTS[skin][reaction]), createKillOnParticleComplete(LONGEST_REACTION));
  };

/** The pot's own movement tells when it has tasted a sound. */
export const cookwareParticles = createEventWatcher('mc_cookware_particles', 'mcCookware', {
  playCorrectParticles: react('correct'),
  playWrongParticles: react('wrong'),
});
