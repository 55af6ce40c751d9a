import { onePress } from '../../app/presses';
import { Picture } from './Picture';
import type { PlayerSkin } from './shopQuery';

const isColour = (tint: string) => /^0x[0-9a-f]{6}$/i.test(tint);

type Props = { skins: readonly PlayerSkin[]; onSelect: (skin: PlayerSkin) => void };

export const SkinGrid = ({ skins, onSelect }: Props) => (
  <div className="Avatar-grid">
    {skins.map((skin, place) => (
      <button
        key={skin.id}
        type="button"
        className="Item Skin"
        aria-pressed={skin.equipped}
        aria-label={`Colour ${place + 1}`}
        style={{ background: isColour(skin.skin.tint) ? `#${skin.skin.tint.slice(2)}` : undefined }}
        onClick={onePress(() => onSelect(skin))}
      >
        <Picture name="colour_swatch_fill" slot="colour" />
      </button>
    ))}
  </div>
);
