import { defineComponent, type Instance } from '../../../../core/declare';

const killOnParticleComplete = defineComponent({
  type: 'killOnParticleComplete',
  state: { maxAliveTime: 0, aliveTime: 0 },
  init(state, seconds: number) {
    state.maxAliveTime = seconds;
  },
  helpers: {
    incrementAliveTime(state, seconds: number) {
      state.aliveTime += seconds;
    },
    hasExpired: (state) => state.aliveTime >= state.maxAliveTime,
  },
});
export default killOnParticleComplete;

declare global {
  interface Components {
    killOnParticleComplete: Instance<typeof killOnParticleComplete>;
  }
}
