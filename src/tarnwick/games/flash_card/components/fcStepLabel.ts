import { defineComponent, type Instance } from '../../../core/declare';

/** On each step icon: the step that it stands for. */
const fcStepLabel = defineComponent({
  type: 'fcStepLabel',
  state: { stepName: null as string | null },
});
export default fcStepLabel;

declare global {
  interface Components {
    fcStepLabel: Instance<typeof fcStepLabel>;
  }
}
