import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import { type ReactNode, useId } from 'react';
import { css } from '../../core_styles/style';
import { type IconName, LabeledFAIcon } from '../widgets';

const tabs = css({ '& .MuiTab-root': { padding: '0 24px', opacity: 1 } });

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
      <Tabs className={tabs} aria-label={name} value={selected} onChange={(_, page: Page) => onSelect(page)}>
        {pages.map(({ page, label, iconName }) => (
          <Tab
            key={page}
            id={`${id}${page}`}
            aria-controls={`${id}report`}
            value={page}
            label={iconName ? <LabeledFAIcon iconName={iconName} label={label} /> : label}
          />
        ))}
      </Tabs>
      <div role="tabpanel" id={`${id}report`} aria-labelledby={`${id}${selected}`}>
        {children}
      </div>
    </>
  );
}
