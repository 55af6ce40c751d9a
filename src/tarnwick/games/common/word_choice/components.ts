import { defineComponent, type Instance } from '../../../core/declare';

/** A piece that bears one of the words to choose from. Without this component it is out of the game. */
export const wordChoice = defineComponent({
  type: 'wordChoice',
  state: {
    word: '',
    /** What it has to react to. */
    mark: 'none' as 'none' | 'right' | 'wrong',
  },
});

declare global {
  interface Components {
    wordChoice: Instance<typeof wordChoice>;
  }
}
