import type { CSSProperties, ReactNode } from 'react';
import { css } from '../../core_styles/style';
import { colours, UPRIGHT } from '../theme';
import { Tick, type TickProps } from './Tick';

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

/** The cell that chooses a row, or all of them. */
export const TickCell = (props: TickProps & { label: string }) => (
  <td className={cell}>
    <Tick {...props} className={target} />
  </td>
);
