import MuiPagination from '@mui/material/Pagination';
import { useMemo, useState } from 'react';
import { css } from '../../core_styles/style';
import { colours } from '../theme';

const bar = css({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  marginTop: 16,
  color: colours.blackFont,
  '& .MuiPaginationItem-root': { color: colours.blueFont, fontWeight: 500 },
  '& .Mui-selected': { background: 'none !important', textDecoration: 'underline' },
});

type Props = {
  pageCount: number;
  /** Counted from 0, like the one that is chosen. */
  page: number;
  onPaginateSelect: (page: number) => void;
  label?: string;
  /** In a narrow place: only the first page, the last and the current one are always there. */
  isNarrow?: boolean;
};

/** Links to the pages of a list, the current one underlined. */
export const PageLinks = ({ pageCount, page, onPaginateSelect, label, isNarrow }: Props) => (
  <div className={bar}>
    {label}
    <MuiPagination
      count={pageCount}
      page={page + 1}
      boundaryCount={isNarrow ? 1 : 3}
      siblingCount={isNarrow ? 0 : 1}
      onChange={(_, chosen) => onPaginateSelect(chosen - 1)}
    />
  </div>
);

type CountedProps = Omit<Props, 'label'> & { totalCount: number; nouns?: string };
/** The same with the count of everything, and nothing at all where one page holds it. */
export const Pagination = ({ totalCount, nouns, ...links }: CountedProps) =>
  links.pageCount > 1 && <PageLinks {...links} label={nouns && `${totalCount} ${nouns}`} />;

/** Deals out a list in pages. `restart` names what the list is about: with another value it begins at page 0 again. */
export function usePaginateData<T>(items: readonly T[], restart: unknown, perPage = 100) {
  const [place, setPlace] = useState({ page: 0, restart });
  const page = Object.is(place.restart, restart) ? place.page : 0;
  const onPage = useMemo(() => items.slice(page * perPage, (page + 1) * perPage), [items, page, perPage]);
  return {
    items: onPage,
    page,
    perPage,
    pageCount: Math.ceil(items.length / perPage),
    totalCount: items.length,
    onPaginateSelect: (chosen: number) => setPlace({ page: chosen, restart }),
  };
}
