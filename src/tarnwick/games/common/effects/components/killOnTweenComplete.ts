import { defineComponent, type Instance } from '../../../../core/declare';

const killOnTweenComplete = defineComponent({
  type: 'killOnTweenComplete',
  state: {},
});
export default killOnTweenComplete;

declare global {
  interface Components {
    killOnTweenComplete: Instance<typeof killOnTweenComplete>;
  }
}
