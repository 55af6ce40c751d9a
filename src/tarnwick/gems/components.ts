import { defineComponent, type Instance } from '../core/declare';

/** Size of the picture. */
export const GEM_ARTWORK_ORIG_W = 248;
export const GEM_ARTWORK_ORIG_H = 256;

const gem = defineComponent({
  type: 'gem',
  state: { skinCreated: false, width: GEM_ARTWORK_ORIG_W },
});

/** Added to a gem, it makes it sparkle. */
const sparklingGem = defineComponent({
  type: 'sparklingGem',
  state: { hasSparkle: false },
});

export const components = [gem, sparklingGem];

declare global {
  interface Components {
    gem: Instance<typeof gem>;
    sparklingGem: Instance<typeof sparklingGem>;
  }
}
