import type { CSSProperties } from 'react';

export type TileRecord = { name: string; rarity: string };

const RARITIES = ['common', 'rare', 'mythic'];
const MOST = 99;

type Props = TileRecord & {
  /** How many of them there are, on a plate in the corner. */
  count?: number;
  /** The student does not have it. */
  isMissing?: boolean;
  style?: CSSProperties;
};

/** One letter tile. Its size is that of its box; the page needs `TileDefinitions`. */
export function Tile({ name, rarity, count, isMissing = false, style }: Props) {
  const worth = RARITIES.find((each) => each === rarity.toLowerCase()) ?? 'common';
  const label = [`${name}, ${worth}`, count !== undefined && String(count), isMissing && 'missing'];
  return (
    <svg
      className="Tile"
      viewBox="0 0 256 256"
      role="img"
      aria-label={label.filter(Boolean).join(', ')}
      style={{ overflow: 'visible', ...(isMissing && { opacity: 0.3 }), ...style }}
    >
      <use href={`#tile-${worth}`} />
      <use href={`#letter-${worth}-${name.toLowerCase()}`} />
      {count !== undefined && (
        <>
          <use href="#tile-plate" />
          <text
            x="52"
            y={count > MOST ? 226 : 231}
            textAnchor="middle"
            fill="white"
            fontFamily="Lato, Arial"
            fontWeight="900"
            fontSize={count > MOST ? 40 : 54}
          >
            {count > MOST ? `${MOST}+` : count}
          </text>
        </>
      )}
    </svg>
  );
}
