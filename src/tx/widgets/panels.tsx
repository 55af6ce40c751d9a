import CircularProgress from '@mui/material/CircularProgress';
import type { ReactNode } from 'react';
import { teachers } from '#art';
import { css, cx } from '../../core_styles/style';
import { colours, UPRIGHT } from '../theme';

const filterCard = css({
  display: 'flex',
  alignItems: 'center',
  gap: 32,
  height: 80,
  marginBottom: 30,
  padding: '0 24px',
  borderTop: `1px solid ${colours.borderBlue}`,
  background: colours.lightBlueBg,
  '& > *': { width: 260 },
  [UPRIGHT]: { gap: 16, padding: '0 16px' },
});
/** The bar of selects above a list or a report. */
export const FilterCard = ({ children }: { children: ReactNode }) => (
  <div className={filterCard}>{children}</div>
);

const legend = css({
  display: 'inline-flex',
  alignItems: 'center',
  gap: 24,
  padding: '8px 16px',
  border: `1px solid ${colours.borderBlue}`,
  borderRadius: '0.83rem',
  color: colours.blackFont,
});
/** What the signs of a table mean: `LabeledIcon`s behind a title. */
export const Legend = ({ children, className }: { children: ReactNode; className?: string }) => (
  <div className={cx(legend, className)}>
    <b>Legend</b>
    {children}
  </div>
);

const waiting = css({ display: 'flex', alignItems: 'center', justifyContent: 'center', minHeight: 120 });
/** In the place of what has not come yet: give it the height of what will stand there, so that nothing jumps. */
export const LoadingIndicator = ({ height }: { height?: number }) => (
  <div className={waiting} style={{ height }} role="status" aria-label="Loading">
    <CircularProgress />
  </div>
);

const prompt = css({
  display: 'grid',
  gridTemplateColumns: 'auto fit-content(580px)',
  alignItems: 'center',
  justifyContent: 'center',
  columnGap: 32,
  padding: '48px 24px',
  background: colours.lightBlueBg,
  '& > h1': { gridColumn: '1 / -1', marginBottom: 32, fontSize: '1.86rem' },
  // beside the picture, on one line
  '& h2': { fontSize: '1.5rem' },
  '& h1, & h2': { textWrap: 'balance' },
  '& p': { maxWidth: 400 },
  '& .MuiButton-root': { marginTop: 16 },
});

type PromptProps = { title?: ReactNode; picture: string; height?: number; children: ReactNode };
/** Tells a teacher what to do first, in place of a page that has nothing to show yet. */
export const PromptPanel = ({ title, picture, height = 290, children }: PromptProps) => (
  <section className={prompt}>
    {title}
    <img src={picture} alt="" style={{ height }} />
    <div>{children}</div>
  </section>
);

const { images } = teachers;
const words = css({ '& h2': { marginBottom: 16 } });

type PromptWords = { picture: keyof typeof images; title: string; children?: ReactNode };
/** The same in a few words: what is missing, and what to do about it. */
export const Prompt = ({ picture, title, children }: PromptWords) => (
  <PromptPanel picture={images[picture]}>
    <div className={words}>
      <h2>{title}</h2>
      {children && <p>{children}</p>}
    </div>
  </PromptPanel>
);
