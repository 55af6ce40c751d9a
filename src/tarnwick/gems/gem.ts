import { defineComponent, type Instance } from '../core/declare';
import { GEM_ARTWORK_ORIG_W } from './gemConstants';

const gem = defineComponent({
  type: 'gem',
  state: { skinCreated: false, width: GEM_ARTWORK_ORIG_W },
});
export default gem;

declare global {
  interface Components {
    gem: Instance<typeof gem>;
  }
}
