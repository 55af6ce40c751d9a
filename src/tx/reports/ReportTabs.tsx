import { type KeyboardEvent, type ReactNode, useId } from 'react';
import { css } from '../../core_styles/style';
import { colours } from '../theme';
import { type IconName, LabeledFAIcon } from '../widgets';

const tabs = css({ display: 'flex' });
const tab = css({
  display: 'flex',
  alignItems: 'center',
  height: 48,
  padding: '0 24px',
  border: 0,
  borderBottom: '3px solid transparent',
  background: 'none',
  color: colours.greyFont,
  font: 'inherit',
  fontWeight: 500,
  cursor: 'pointer',
  '&:hover': { color: colours.blueFont },
  '&[aria-selected=true]': { borderColor: colours.blue, color: colours.blueFont },
});

/** Arrows lead from tab to tab, Enter opens one. */
function moveFocus({ key, currentTarget }: KeyboardEvent) {
  const next = { ArrowRight: currentTarget.nextSibling, ArrowLeft: currentTarget.previousSibling }[key];
  if (next instanceof HTMLElement) next.focus();
}

type Props<Page extends string> = {
  label: string;
  pages: readonly { page: Page; label: string; iconName?: IconName }[];
  selected: Page;
  onSelect: (page: Page) => void;
  children: ReactNode;
};

/** Reports side by side; the one on show stands below. */
export function ReportTabs<Page extends string>(props: Props<Page>) {
  const { label: name, pages, selected, onSelect, children } = props;
  const id = useId();
  return (
    <>
      <div className={tabs} role="tablist" aria-label={name}>
        {pages.map(({ page, label, iconName }) => (
          <button
            key={page}
            type="button"
            role="tab"
            id={id + page}
            className={tab}
            aria-selected={page === selected}
            aria-controls={`${id}report`}
            tabIndex={page === selected ? 0 : -1}
            onClick={() => onSelect(page)}
            onKeyDown={moveFocus}
          >
            {iconName ? <LabeledFAIcon iconName={iconName} label={label} /> : label}
          </button>
        ))}
      </div>
      <div role="tabpanel" id={`${id}report`} aria-labelledby={id + selected}>
        {children}
      </div>
    </>
  );
}
