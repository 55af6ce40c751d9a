import { collections } from '#art';
import { onePress } from '../../app/presses';
import { block } from '../../core_styles/style';
import type { TileRecord } from './Tile';

/** The compartments stand in one picture, seven in a row; everything is as large as the font says. */
const frame = (index: number) => `background-position-x: calc(100% * ${index - 1} / 6);`;
const tileGroupStyle = block(
  'tileGroup',
  () => `
  .TileGroup {
    position: relative; width: 1.636em; height: 1.636em; padding: 0; border: 0; border-radius: 8%; user-select: none;
    background: url("${collections.images['TileGroup-sprite']}") 0 0 / 700% 100% no-repeat; ${frame(2)}
    font: 900 53px "Roboto Black", "Roboto Regular", Roboto; cursor: pointer;
    @media (hover: hover) { &:hover { ${frame(3)} } }
    &:active { ${frame(4)} }
    &.isSelected { ${frame(5)} }
    @media (hover: hover) { &.isSelected:hover { ${frame(6)} } }
    &.isSelected:active { ${frame(7)} }
    &:disabled { ${frame(1)} cursor: default; }
    &:focus-visible { outline: 5px solid #062c45; outline-offset: 2px; }
  }
  .TileGroup-letter {
    position: absolute; inset: 0; color: #21a4e7; line-height: 1.35; text-shadow: 0.04em 0.04em black;
    .TileGroup--doubleLetter & { font-size: 71%; line-height: 1.8; }
    .TileGroup:disabled & { color: rgb(170, 170, 170); }
  }
  .TileGroup-count { position: absolute; left: 12%; bottom: 8%; color: white; font-size: 30%; line-height: 1; }
  .TileGroup-gem {
    position: absolute; right: 10%; bottom: 9%; width: 22%; height: 17.2%;
    background: url("${collections.images['TileGroup-gem']}") center / contain no-repeat;
  }`,
);

type Props = {
  name: string;
  tiles: readonly TileRecord[];
  isSelected: boolean;
  /** The id of what it opens. */
  controls: string;
  onClick: () => void;
};

/** All tiles with the same letters, as one button: their number, and a gem where one is worth more than the others. */
export function TileGroup({ name, tiles, isSelected, controls, onClick }: Props) {
  tileGroupStyle.useGlobal();
  const isDouble = name.length > 1;
  const hasGem = tiles.some(({ rarity }) => rarity === 'RARE' || rarity === 'MYTHIC');
  return (
    <button
      type="button"
      className={['TileGroup', isDouble && 'TileGroup--doubleLetter', isSelected && 'isSelected']
        .filter(Boolean)
        .join(' ')}
      disabled={tiles.length === 0}
      aria-label={`${name}, ${tiles.length} ${tiles.length === 1 ? 'tile' : 'tiles'}`}
      aria-expanded={isSelected}
      aria-controls={isSelected ? controls : undefined}
      onClick={onePress(onClick)}
    >
      <span className="TileGroup-letter">{name}</span>
      {tiles.length > 0 && <span className="TileGroup-count">{tiles.length}</span>}
      {hasGem && <span className="TileGroup-gem" />}
    </button>
  );
}
