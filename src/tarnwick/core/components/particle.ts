import { defineComponent, type Instance } from '../declare';
import type { ParticleConfig } from '../particles/config';

export type ParticleBit = { assetKeys: readonly string[]; config: ParticleConfig; instanceName: string };

/** Any number of named particle emitters that follow the entity. */
const particle = defineComponent({
  type: 'particle',
  state: {
    particleBits: {} as Record<string, ParticleBit>,
    instanceCount: 0,
    isAllowedToEmitNewParticles: true,
    ownerXPos: 0,
    ownerYPos: 0,
    ownerPosUpdated: false,
  },
  helpers: {
    add(state, bit: { assetKeys: readonly string[]; config: ParticleConfig; instanceName?: string }) {
      const instanceName = bit.instanceName ?? `particleBit_${state.instanceCount++}`;
      if (state.particleBits[instanceName])
        throw new Error(`A particleBit already exists with this instanceName: ${instanceName}`);
      state.particleBits[instanceName] = { ...bit, instanceName };
    },
    get: (state, instanceName: string): ParticleBit | undefined => state.particleBits[instanceName],
    setOwnerXPos(state, x: number) {
      state.ownerXPos = x;
      state.ownerPosUpdated = true;
    },
    setOwnerYPos(state, y: number) {
      state.ownerYPos = y;
      state.ownerPosUpdated = true;
    },
    enable(state) {
      state.isAllowedToEmitNewParticles = true;
    },
    disable(state) {
      state.isAllowedToEmitNewParticles = false;
    },
    resetParticle(state) {
      state.particleBits = {};
      state.instanceCount = 0;
    },
    getAssetKeysOfAllParticleBits: (state) =>
      Object.values(state.particleBits).map(({ assetKeys }) => assetKeys),
  },
});
export default particle;

declare global {
  interface Components {
    particle: Instance<typeof particle>;
  }
}
