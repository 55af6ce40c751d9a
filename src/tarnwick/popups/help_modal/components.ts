import { defineComponent, type Instance } from '../../core/declare';

/** `linkURL` opens in a tab of its own when the slide is clicked. */
export type HelpSlide = { texture: string; linkURL?: string };
export type HelpModalSpec = { id: string; slideContentAr: readonly HelpSlide[] };

/** A dialog of pictures that turn by themselves. */
export const helpModal = defineComponent({
  type: 'helpModal',
  state: {
    initialised: false,
    slideContentAr: [] as readonly HelpSlide[],
    /** Place in the list of the slide that is seen. */
    index: 0,
    /** Since the slides last came to rest. */
    elapsedSeconds: 0,
    needsToBeDeleted: false,
    fadeDarkCoverOut: true,
    darkCoverID: null as string | null,
    /** Where the backing rests between two shakes. */
    origX: 0,
    origY: 0,
  },
  init(state, { slideContentAr }: HelpModalSpec) {
    state.slideContentAr = [...slideContentAr];
  },
  helpers: {
    getTotalSlides: (state) => state.slideContentAr.length,
    markForDeletion(state, fadeDarkCoverOut = true) {
      state.needsToBeDeleted = true;
      state.fadeDarkCoverOut = fadeDarkCoverOut;
    },
  },
});

/** Its place in the list of slides. */
export const carouselSlide = defineComponent({ type: 'carouselSlide', state: { index: 0 } });

declare global {
  interface Components {
    helpModal: Instance<typeof helpModal>;
    carouselSlide: Instance<typeof carouselSlide>;
  }
}
