import { defineSystem, type EntityView } from '../../../core/declare';
import { stepsIn } from '../../../core/render/animationSystem';
import { VAVERIZA_CARD } from '../assets';
import { CARD_DIPS, CARD_TILTS } from '../frames';

const byTexture = (table: Readonly<Record<number, number>>) =>
  new Map(Object.entries(table).map(([frame, value]) => [VAVERIZA_CARD[Number(frame)], value]));
const dips = byTexture(CARD_DIPS);
const tilts = byTexture(CARD_TILTS);

/** What will be drawn of a card together with what its word is told now: the next frame. */
function textureToCome({ animation, texture }: EntityView<'animation' | 'texture'>, dt: number) {
  const { frames, currentFrame, direction } = animation.state;
  const steps = stepsIn(animation.state, dt);
  return (steps > 0 && frames[currentFrame + steps * direction]) || texture.state.texture;
}

/** Words rise and bob with their cards, and are hidden while those are in the hole. */
export const create = () =>
  defineSystem({
    id: 'vaverizaWords',
    entities: [
      { name: 'words', components: ['vaverizaWord', 'child', 'position', 'rotation', 'visible'] },
      { name: 'cards', components: ['vaverizaCard', 'child', 'animation', 'texture'] },
    ],
    system({ words, cards }, dt) {
      for (const { vaverizaWord, child, position, rotation, visible } of words) {
        const card = cards.find((each) => each.child.state.parent === child.state.parent);
        const texture = card ? textureToCome(card, dt) : '';
        const dip = dips.get(texture);
        visible.state.visible = dip !== undefined;
        position.state.y = vaverizaWord.state.homeY + (dip ?? 0);
        rotation.setRotationInDegrees(tilts.get(texture) ?? 0);
      }
    },
  });
