import { arcade_stalls } from '#art';
import { PHONE_SIDEWAYS, PHONE_UPRIGHT, TABLET_UPRIGHT } from '../../core_styles/breakpoints';
import { dims, mapProps, resizeList, type SizedProperties, toVw } from '../../core_styles/ratioStyles';
import { css, cx } from '../../core_styles/style';
import { isOpen, pictureOf, useArcadeGames } from './arcadeGames';

/** The whole fair stands in one row, on a tablet, too. */
const FAIR_WIDTH = 310 + 4 * 186;
const gap = dims.width < 1280 ? 12 : 28;
const share = Math.min(1, (dims.width - 6 * gap) / FAIR_WIDTH);

/** Held upright the stalls grow: the open one has a row to itself, the others share one, or two on a phone. */
const growBy = (factor: number) => (sizes: SizedProperties) => mapProps(sizes, (px) => toVw(px * factor));
const onTablet = growBy(1.25);
const growUpright = (sizes: SizedProperties) => ({
  ...resizeList(sizes),
  [PHONE_UPRIGHT]: growBy(2.2)(sizes),
  [TABLET_UPRIGHT]: onTablet(sizes),
});
const sizeOf = (width: number, height: number) =>
  css(growUpright({ width: width * share, height: height * share }));

const page = css(resizeList({ paddingTop: 60, paddingBottom: 40 }), {
  fontFamily: 'Quicksand, Lato, sans-serif',
});
const fair = css(growUpright({ gap }), {
  position: 'relative',
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  alignItems: 'flex-end',
  width: 'fit-content',
  margin: '0 auto',
  padding: 0,
  listStyle: 'none',
  // beside the virtual screen there is room: names are read there, too
  [`${PHONE_SIDEWAYS} and (min-aspect-ratio: 2/1)`]: {
    transform: 'scale(1.2)',
    transformOrigin: 'top',
  },
  [PHONE_UPRIGHT]: { padding: '0 12vw' },
  [TABLET_UPRIGHT]: onTablet({ width: 4 * 186 * share + 3 * gap }),
});
/** Its pencils stand between the stalls that are still to open, 220 of its own units from one to the next. */
const unit = (186 * share + gap) / 220;
const garland = css(growUpright({ width: 920 * unit, height: 400 * unit, right: -gap / 2 - 20 * unit }), {
  position: 'absolute',
  bottom: 0,
  [PHONE_UPRIGHT]: { display: 'none' },
});
const firstRow = css({
  [TABLET_UPRIGHT]: {
    display: 'grid',
    justifyItems: 'center',
    flexBasis: '100%',
    ...onTablet({ marginBottom: 400 * unit - 236 * share }), // room for the garland
  },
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
  top: '79%',
  bottom: '4%',
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  color: 'white',
  fontWeight: 700,
  lineHeight: 1.2,
});
const name = css(growUpright({ fontSize: 21 * share }));
const openName = css(growUpright({ fontSize: 34 * share }));
const note = css(growUpright({ fontSize: 18 * share }), {
  position: 'absolute',
  inset: '60% 14% 27.5%',
  display: 'grid',
  placeItems: 'center',
  color: '#062c45',
  fontWeight: 700,
  whiteSpace: 'nowrap',
});
const spoken = css({ position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' });

/** A fair on the meadow: a stall for every game. Where there is none yet, its players rehearse behind the curtain. */
export default function Arcade({ onClickGame }: { onClickGame: (gameKind: string) => void }) {
  return (
    <main className={page}>
      <h1 className={spoken}>Arcade</h1>
      <ul className={fair}>
        <li aria-hidden="true" className={garland}>
          <img src={arcade_stalls.images['garland.png']} alt="" className={picture} />
        </li>
        {useArcadeGames().map((game) => (
          <li key={game.kind} className={isOpen(game) ? firstRow : undefined}>
            <button
              type="button"
              className={cx(stall, isOpen(game) ? openSize : closedSize)}
              onClick={() => onClickGame(game.kind)}
            >
              <img src={pictureOf(game)} alt="" className={picture} />
              <span className={cx(board, isOpen(game) ? openName : name)}>{game.name}</span>
              {!isOpen(game) && <span className={note}>Coming soon</span>}
            </button>
          </li>
        ))}
      </ul>
    </main>
  );
}
