import { defineComponent, type Instance } from '../../core/declare';
import type { ChestTypeRequest } from '../chestTypes';

/** Singleton: what the view will show. */
const chestAssetImporter = defineComponent({
  type: 'chestAssetImporter',
  state: { requiredChestTypes: [] as ChestTypeRequest[] },
  init(state, requests: ChestTypeRequest | readonly ChestTypeRequest[]) {
    state.requiredChestTypes = [requests].flat();
  },
});
export default chestAssetImporter;

declare global {
  interface Components {
    chestAssetImporter: Instance<typeof chestAssetImporter>;
  }
}
