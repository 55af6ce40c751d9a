import { defineComponent, type Instance } from '../../../../core/declare';
import type { ActivityProps, ExtraVocal, WordGameContent } from '../../activityProps';

const DEFAULT_SEED = 12345678;

/** Singleton: the host's content, read once by the list parser of the activity. */
const exerciseData = defineComponent({
  type: 'exerciseData',
  state: {
    wordGameContent: null as WordGameContent | null,
    extraVocals: null as readonly ExtraVocal[] | null,
    questionIndex: 0,
    numCorrectBeforeAborting: 0,
    seed: DEFAULT_SEED as number | string,
  },
  init(state, props: ActivityProps) {
    state.wordGameContent = structuredClone(props.wordGameContent);
    state.extraVocals = structuredClone(props.extraVocals);
    state.questionIndex = props.questionIndex ?? 0;
    state.numCorrectBeforeAborting = props.numCorrect ?? 0;
    state.seed = props.seed ?? DEFAULT_SEED;
  },
});
export default exerciseData;

declare global {
  interface Components {
    exerciseData: Instance<typeof exerciseData>;
  }
}
