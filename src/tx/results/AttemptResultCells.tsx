import { css, cx } from '../../core_styles/style';
import { colours, deep, smallText, UPRIGHT } from '../theme';
import { LabeledFAIcon } from '../widgets';
import { type AttemptResult, mergeAttempts } from './attempts';

const row = css({ display: 'flex', gap: '2%', textAlign: 'center' });
const heads = css({
  marginTop: 4,
  '& > *': { flex: 1, gap: 6, justifyContent: 'center' },
  '& svg': { fill: colours.blue, [UPRIGHT]: { display: 'none' } },
});
const block = css({
  padding: '3px 0',
  borderRadius: 4,
  fontWeight: 700,
  // white figures need a darker ground of their own on these colours
  '& b': {
    display: 'inline-block',
    minWidth: 46,
    borderRadius: 11,
    color: 'white',
    fontVariantNumeric: 'tabular-nums',
    lineHeight: '22px',
  },
});

const grounds: Partial<Record<AttemptResult['status'], [fill: string, pill: string]>> = {
  PROFICIENT: [colours.green, deep.green],
  NEAR_PROFICIENT: [colours.orange, deep.orange],
  WORKING_TOWARDS: [colours.red, deep.red],
};

/** How often a student has played a mission, whenever that was. */
export const AttemptsHead = () => (
  <th scope="col">
    # of Attempts
    <div className={smallText}>so far</div>
  </th>
);

/** The head over the results. */
export const AttemptResultHeader = () => (
  <th scope="col">
    Mission Results
    <div className={cx(row, heads, smallText)}>
      <LabeledFAIcon iconName="flag" label="First Attempt" />
      <LabeledFAIcon iconName="trophy" label="Best Attempt" />
      <LabeledFAIcon iconName="history" flip="horizontal" label="Latest Attempt" />
    </div>
  </th>
);

type Props = { first?: AttemptResult; best?: AttemptResult; latest?: AttemptResult };

/** One cell for three attempts. Equal neighbours are one block. */
export const AttemptResultCells = ({ first, best, latest }: Props) => (
  <td>
    <div className={row}>
      {mergeAttempts(first, best, latest).map(({ span, result, names }) => {
        const [fill, pill] = (result && grounds[result.status]) ?? ['transparent', colours.grey];
        return (
          <span key={names} className={block} style={{ flex: span, background: fill }} title={names}>
            {result ? <b style={{ background: pill }}>{result.score}</b> : '-'}
          </span>
        );
      })}
    </div>
  </td>
);
