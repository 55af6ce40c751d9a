import { defineSystem } from '../../../core/declare';
import { VAVERIZA_CARD } from '../assets';
import { CARD_DIPS } from '../frames';

const dips = new Map(Object.entries(CARD_DIPS).map(([frame, dip]) => [VAVERIZA_CARD[Number(frame)], dip]));

/** Words rise and bob with their cards, and are hidden while those are in the hole. */
export const create = () =>
  defineSystem({
    id: 'vaverizaWords',
    entities: [
      { name: 'words', components: ['vaverizaWord', 'child', 'position', 'visible'] },
      { name: 'cards', components: ['vaverizaCard', 'child', 'texture'] },
    ],
    system({ words, cards }) {
      for (const { vaverizaWord, child, position, visible } of words) {
        const card = cards.find((each) => each.child.state.parent === child.state.parent);
        const dip = dips.get(card?.texture.state.texture ?? '');
        visible.state.visible = dip !== undefined;
        position.state.y = vaverizaWord.state.homeY + (dip ?? 0);
      }
    },
  });
