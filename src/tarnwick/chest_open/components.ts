import type { ChestType } from '../chests';
import { defineComponent, type Instance } from '../core/declare';
import type { TileItem } from './chestItems';

type Content = {
  chest: ChestType;
  heading: string;
  description: string;
  tiles: readonly TileItem[];
  gemCount: number;
};

/** Singleton: the chest that the page hands over. */
const chopenData = defineComponent({
  type: 'chopenData',
  state: { chest: 'COMMON', heading: '', description: '', tiles: [], gemCount: 0 } as Content,
  init(state, content: Content) {
    Object.assign(state, content);
  },
  helpers: { chestIsEmpty: ({ tiles, gemCount }) => tiles.length === 0 && gemCount === 0 },
});

/** Singleton: how far the present has been unwrapped. */
const chopenGameState = defineComponent({
  type: 'chopenGameState',
  state: { step: 'loading' as 'loading' | 'shown' | 'left', isOpened: false },
});

export const components = [chopenData, chopenGameState];

declare global {
  interface Components {
    chopenData: Instance<typeof chopenData>;
    chopenGameState: Instance<typeof chopenGameState>;
  }
}
