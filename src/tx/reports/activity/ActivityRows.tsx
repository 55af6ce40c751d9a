import { type KeyboardEvent, useState } from 'react';
import { hasMarks } from '../../../activityKinds';
import { onePress } from '../../../app/presses';
import { css, cx } from '../../../core_styles/style';
import { PassrateLegend } from '../../results';
import { colours, figures, paper, table, textButton } from '../../theme';
import { FaIcon } from '../../widgets';
import type { CompletedActivity } from './completedMissions';

const rows = css({ margin: 0, padding: '0 0 8px', listStyle: 'none' });
const row = css({
  display: 'grid',
  gridTemplateColumns: '1fr 60px auto',
  alignItems: 'center',
  minHeight: 40,
  padding: '0 12px 0 56px',
  borderTop: `1px dotted ${colours.borderBlue}`,
  '& svg': { verticalAlign: 'middle' },
});
/** Scores stand under one another, with or without a sign. */
export const score = css({
  display: 'flex',
  flex: 'none',
  alignItems: 'center',
  width: 76,
  fontVariantNumeric: 'tabular-nums',
  '& > *': { marginRight: 0 },
});
const none = css({ paddingLeft: 32 });
const chip = css({
  minWidth: 32,
  padding: '1px 8px',
  border: `1px solid ${colours.blue}`,
  borderRadius: 12,
});
const anchor = css({ position: 'relative', justifySelf: 'center' });
const popup = css({
  position: 'absolute',
  zIndex: 1,
  top: 'calc(100% + 4px)',
  right: 0,
  width: 300,
  padding: '12px 16px 16px',
  boxShadow: '0 4px 16px rgb(30 78 131 / 0.25)',
  '& header': { display: 'flex', justifyContent: 'space-between', marginBottom: 8 },
  '& td > *': { verticalAlign: 'middle' },
  '& th:first-of-type': { width: '40%' }, // the longer head just fits beside it
});

const Score = ({ percent }: { percent?: number }) =>
  percent === undefined ? (
    <span className={none}>N/A</span>
  ) : (
    <PassrateLegend score={percent} label={`${percent}%`} />
  );

const isMarked = ({ activity }: CompletedActivity) => hasMarks(activity?.kind ?? '');

type AttemptsProps = { activity: CompletedActivity; onClose: () => void };

const Attempts = ({ activity, onClose }: AttemptsProps) => (
  <section className={cx(paper, popup)} aria-label="Attempts">
    <header>
      <b>Attempts</b>
      <button type="button" className={textButton} aria-label="Close" onClick={onClose}>
        <FaIcon iconName="close" />
      </button>
    </header>
    <table className={table}>
      <thead style={{ position: 'static' }}>
        <tr>
          <th scope="col">Accuracy</th>
          <th scope="col">correct/completed</th>
        </tr>
      </thead>
      <tbody>
        {activity.previousAttempts.map(
          (attempt) =>
            attempt && (
              <tr key={attempt.id}>
                <td>
                  <Score percent={isMarked(activity) ? attempt.accuracy : undefined} />
                </td>
                <td className={figures}>
                  {isMarked(activity) ? `${attempt.numCorrect}/${attempt.numComplete}` : 'N/A'}
                </td>
              </tr>
            ),
        )}
      </tbody>
    </table>
  </section>
);

/** What a mission was made of, with the best score of each activity, and every attempt at a click. */
export function ActivityRows({ activities }: { activities: readonly (CompletedActivity | null)[] }) {
  const [openId, setOpenId] = useState<number>();
  const close = () => setOpenId(undefined);
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') close();
  };
  return (
    <ul className={rows}>
      {activities.map((each) => {
        if (!each) return null;
        const { id, activity, assessment, attemptAggregates: results } = each;
        const attempts = results?.attempts ?? 0;
        const title = activity?.title ?? '';
        return (
          <li key={id} className={row}>
            <span>
              {title}{' '}
              {assessment && (
                <span role="img" aria-label="Test" title="Test">
                  <FaIcon iconName="clipboard-list-check" color={colours.blue} />
                </span>
              )}
            </span>
            <span className={anchor}>
              {attempts > 1 && (
                <button
                  type="button"
                  className={cx(textButton, chip)}
                  aria-expanded={openId === id}
                  aria-label={`${attempts} attempts at ${title}`}
                  onClick={onePress(() => setOpenId(openId === id ? undefined : id))}
                  onKeyDown={onKeyDown}
                >
                  {attempts}
                </button>
              )}
              {openId === id && <Attempts activity={each} onClose={close} />}
            </span>
            <span className={score}>
              <Score percent={isMarked(each) ? results?.bestScore : undefined} />
            </span>
          </li>
        );
      })}
    </ul>
  );
}
