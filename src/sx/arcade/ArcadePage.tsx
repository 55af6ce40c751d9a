import { dims, resizeList } from '../../core_styles/ratioStyles';
import { css, cx } from '../../core_styles/style';
import { isOpen, pictureOf, useArcadeGames } from './arcadeGames';

/** The whole fair stands in one row, on a tablet, too. */
const FAIR_WIDTH = 310 + 4 * 186;
const gap = dims.width < 1280 ? 12 : 28;
const share = Math.min(1, (dims.width - 6 * gap) / FAIR_WIDTH);
const sizeOf = (width: number, height: number) =>
  css(resizeList({ width: width * share, height: height * share }));

const page = css(resizeList({ paddingTop: 60, paddingBottom: 40 }), {
  fontFamily: 'Quicksand, Lato, sans-serif',
});
const fair = css(resizeList({ gap }), {
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  alignItems: 'flex-end',
  margin: 0,
  padding: 0,
  listStyle: 'none',
});
const stall = css(resizeList({ borderRadius: 16 }), {
  position: 'relative',
  padding: 0,
  border: 0,
  background: 'none',
  font: 'inherit',
  cursor: 'pointer',
  transition: 'transform 0.15s',
  '&:hover, &:focus-visible': { transform: 'translateY(-3%)' },
  '&:focus-visible': { outline: '4px solid #062c45', outlineOffset: 3 },
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
});
const closedSize = sizeOf(186, 236);
const openSize = sizeOf(310, 393);
const picture = css({ display: 'block', width: '100%', height: '100%' });
const board = css({
  position: 'absolute',
  left: '8%',
  right: '8%',
  top: '80%',
  bottom: '5%',
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  color: 'white',
  fontWeight: 700,
  lineHeight: 1.2,
});
const name = css(resizeList({ fontSize: 17 }));
const openName = css(resizeList({ fontSize: 30 }));
const note = css(resizeList({ fontSize: 16 }));
const spoken = css({ position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' });

/** A fair on the meadow: a stall for every game, with its shutters down until the game is there. */
export default function Arcade({ onClickGame }: { onClickGame: (gameKind: string) => void }) {
  return (
    <main className={page}>
      <h1 className={spoken}>Arcade</h1>
      <ul className={fair}>
        {useArcadeGames().map((game) => (
          <li key={game.kind}>
            <button
              type="button"
              className={cx(stall, isOpen(game) ? openSize : closedSize)}
              onClick={() => onClickGame(game.kind)}
            >
              <img src={pictureOf(game)} alt="" className={picture} />
              <span className={board}>
                <span className={isOpen(game) ? openName : name}>{game.name}</span>
                {!isOpen(game) && <span className={note}>Coming soon</span>}
              </span>
            </button>
          </li>
        ))}
      </ul>
    </main>
  );
}
