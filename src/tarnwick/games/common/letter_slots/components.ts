import type { Point } from '../../../common/pointHelpers';
import { defineComponent, defineTag, type Instance, type Tag } from '../../../core/declare';
import { orders } from '../activity';

/** A letter of the word that is spelt: it lies in a slot, at one of its homes, or in the student's hand. */
const slotLetter = defineComponent({
  type: 'slotLetter',
  state: { letter: '', home: 0, slot: null as number | null, isHeld: false },
});

/** Singleton: where letters can lie. */
const letterPlaces = defineComponent({
  type: 'letterPlaces',
  state: {
    slots: [] as Point[],
    /** Of what lies in a slot: a long word is made smaller. */
    slotScale: 1,
    homes: [] as readonly Point[],
  },
});

/** What is drawn where a letter belongs, and the light over it. */
const letterSlot = defineTag('letterSlot');
const letterSlotGlow = defineTag('letterSlotGlow');
/** Of the word as it should be. */
const rightWordLetter = defineTag('rightWordLetter');

export const components = [slotLetter, letterPlaces, letterSlot, letterSlotGlow, rightWordLetter];

declare global {
  interface Components {
    slotLetter: Instance<typeof slotLetter>;
    letterPlaces: Instance<typeof letterPlaces>;
    letterSlot: Tag;
    letterSlotGlow: Tag;
    rightWordLetter: Tag;
  }
}

/** Part of the state of a game in which letters are put into slots. */
export const letterState = {
  letterState: orders('setupNextQuestion', 'closeUp', 'exit'),
  userInputState: orders('waitForContinueBtnClick'),
};
export const letterStateOf = ({ state }: { state: object }) => state as typeof letterState;
