import { defineSystem } from '../../../core/declare';
import { VAVERIZA_CARD } from '../assets';
import { CARD_DIPS, CARD_TILTS } from '../frames';

const byTexture = (table: Readonly<Record<number, number>>) =>
  new Map(Object.entries(table).map(([frame, value]) => [VAVERIZA_CARD[Number(frame)], value]));
const dips = byTexture(CARD_DIPS);
const tilts = byTexture(CARD_TILTS);

/** Words rise and bob with their cards, and are hidden while those are in the hole. */
export const create = () =>
  defineSystem({
    id: 'vaverizaWords',
    entities: [
      { name: 'words', components: ['vaverizaWord', 'child', 'position', 'rotation', 'visible'] },
      { name: 'cards', components: ['vaverizaCard', 'child', 'texture'] },
    ],
    system({ words, cards }) {
      for (const { vaverizaWord, child, position, rotation, visible } of words) {
        const card = cards.find((each) => each.child.state.parent === child.state.parent);
        const texture = card?.texture.state.texture ?? '';
        const dip = dips.get(texture);
        visible.state.visible = dip !== undefined;
        position.state.y = vaverizaWord.state.homeY + (dip ?? 0);
        rotation.setRotationInDegrees(tilts.get(texture) ?? 0);
      }
    },
  });
