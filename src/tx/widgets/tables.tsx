import type { CSSProperties, MouseEvent, ReactNode } from 'react';
import { isRestOfDoubleClick, onePress } from '../../app/presses';
import { css } from '../../core_styles/style';
import { colours, UPRIGHT } from '../theme';

const column = css({ width: 'var(--width)', [UPRIGHT]: { width: 'var(--upright)' } });

/** Widths such as "52px", "20%" and "auto", and others for a tablet held upright. */
type ColumnsProps = { widths: readonly string[]; upright?: readonly string[] };
export const Columns = ({ widths, upright = widths }: ColumnsProps) => (
  <colgroup>
    {widths.map((width, place) => (
      <col
        // biome-ignore lint/suspicious/noArrayIndexKey: columns stay in their places
        key={place}
        className={column}
        style={{ '--width': width, '--upright': upright[place] } as CSSProperties}
      />
    ))}
  </colgroup>
);

/** What a table says in place of rows. */
export const EmptyRow = ({ columns, children }: { columns: number; children: ReactNode }) => (
  <tr>
    <td colSpan={columns}>{children}</td>
  </tr>
);

const cell = css({ '&&': { width: 52, padding: 0 } });
/** The whole cell is the target of a finger. */
const target = css({
  display: 'grid',
  placeItems: 'center',
  minHeight: 44,
  cursor: 'pointer',
  '& input': { width: 18, height: 18, margin: 0, accentColor: colours.blueFont, cursor: 'inherit' },
});

type TickProps = {
  label: string;
  isTicked: boolean;
  /** Some of those it stands for. */
  isMixed?: boolean;
  disabled?: boolean;
  onChange: () => void;
};
/** The label is asked, too: Safari does not count the clicks that it passes on to its box. */
function skipRest(click: MouseEvent) {
  if (!(click.target instanceof HTMLInputElement) && isRestOfDoubleClick(click)) click.preventDefault();
}

/** The cell that chooses a row, or all of them. A double click chooses it once. */
export const TickCell = ({ label, isTicked, isMixed = false, disabled, onChange }: TickProps) => (
  <td className={cell}>
    {/* biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard goes to the box itself */}
    <label className={target} onClick={skipRest}>
      <input
        type="checkbox"
        aria-label={label}
        checked={isTicked}
        disabled={disabled}
        ref={(box) => {
          if (box) box.indeterminate = isMixed;
        }}
        onClick={onePress(onChange)}
        onChange={() => {}} // it shows what is chosen
      />
    </label>
  </td>
);
