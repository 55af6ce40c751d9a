import { defineComponent, type Instance } from '../../../../core/declare';

const killOnStageExit = defineComponent({
  type: 'killOnStageExit',
  state: {
    killOnTopExit: false,
    killOnLeftExit: true,
    killOnRightExit: true,
    killOnBottomExit: true,
  },
});
export default killOnStageExit;

declare global {
  interface Components {
    killOnStageExit: Instance<typeof killOnStageExit>;
  }
}
