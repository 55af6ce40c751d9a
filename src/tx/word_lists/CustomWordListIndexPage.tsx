import InputBase from '@mui/material/InputBase';
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import { type ReactNode, useEffect, useState } from 'react';
import { ErrorKind, useErrorModal } from '../../app/errors';
import { FeatureFlags } from '../../app/features';
import { type DataOf, useAnswer, useRequest } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { asTyped } from '../../app/typingAids';
import { css, cx } from '../../core_styles/style';
import { updateStatus, useNewList, useSlowText, type WordListStatus } from '../../my_words';
import { plural } from '../report_model';
import { hidden, textButton } from '../theme';
import { FilterCard, LabeledFAIcon, LabeledSelect, LoadingIndicator, PageLinks } from '../widgets';
import { AuthorFilter } from './AuthorFilter';
import { customWordLists } from './documents';
import { Notice, type NoticeText } from './Notice';
import { searchFilters, toQuery } from './searchFilters';
import { ArchivedLists, PrivateLists, SharedLists, type WordListRow } from './WordListTable';

const PAGE_SIZE = 10;

const tabs = css({ marginBottom: 16 });
const create = css({ '&&': { flex: 'none', width: 'auto', marginLeft: 'auto' } });
/** What is on show is about to change. */
const isComing = css({ opacity: 0.6, transition: 'opacity 100ms 300ms' });

const kinds: Record<WordListStatus, { title: string; Lists: typeof PrivateLists; whenEmpty: string }> = {
  Private: {
    title: 'My Word Lists',
    Lists: PrivateLists,
    whenEmpty: "You don't currently have any lists. Select 'Create Word List' to create your first list.",
  },
  Shared: {
    title: 'Shared Word Lists',
    Lists: SharedLists,
    whenEmpty: "Your school doesn't currently have any shared lists.",
  },
  Archived: {
    title: 'Archived Word Lists',
    Lists: ArchivedLists,
    whenEmpty: "You don't currently have any archived lists.",
  },
};
const statuses = Object.keys(kinds) as WordListStatus[];

const toRow = (list: DataOf<typeof customWordLists>['customWordListsIndex'][number]): WordListRow => ({
  id: list.id,
  name: list.name,
  status: list.status,
  dateCreated: list.created_at,
  author: list.staffProfile?.name ?? 'Unknown',
});

type Props = {
  /** "Private", "Shared" or "Archived". */
  currentStatusPage: string;
  /** Counted from 0. */
  page: number;
  searchTerm: string;
  /** "Starting with", "Containing" or "Ending with". */
  filter: string;
  authorFilter?: string;
  userId: string;
  gotoNew: (customWordListId: string) => void;
  onViewStatusPage: (status: string) => void;
  /** "replace" where the teacher did not choose the page. */
  onPaginateSelect: (page: number, how?: 'replace') => void;
  onSearchTermChange: (text: string) => void;
  onFilterChange: (filter: string) => void;
  onAuthorFilterChange: (authorId: string) => void;
  hrefCustomWordListLink: (wordList: { id: string }, children: ReactNode) => ReactNode;
};
type ListsProps = Omit<Props, 'currentStatusPage'> & { status: WordListStatus };

/** The lists of one tab: filters, a page of them, and links to the others. */
function Lists({ userId, status, page, searchTerm, filter, authorFilter, ...props }: ListsProps) {
  const { onSetError } = useErrorModal();
  const canFilterAuthors = FeatureFlags.use()('TeacherCanFilterListsOnAuthor');
  const [text, setText] = useSlowText(searchTerm, props.onSearchTermChange);
  const openNewList = useNewList(userId, props.gotoNew);
  const [notice, setNotice] = useState<NoticeText>();
  const [isChanging, setIsChanging] = useState(false);
  const authorId = status === 'Shared' ? authorFilter : undefined;
  const variables = {
    limit: PAGE_SIZE,
    offset: page * PAGE_SIZE,
    name: searchTerm,
    filter: toQuery(filter),
    authorId,
    status,
  };
  const { data, isLoading, again } = useAnswer(customWordLists, variables, {
    errorKind: ErrorKind.TeacherError,
    isWhole: true,
    keepsLast: true,
  });
  const update = useRequest(updateStatus);
  const count = data?.customWordListsAggregateForUser.aggregate.count ?? 0;
  const lists = data?.customWordListsIndex.map(toRow) ?? [];
  const pageCount = Math.ceil(count / PAGE_SIZE);

  // The last lists of the last page have gone, or somebody typed the number.
  const isBeyondEnd = !isLoading && count > 0 && lists.length === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each wrong page
  useEffect(() => {
    if (isBeyondEnd) props.onPaginateSelect(pageCount - 1, 'replace');
  }, [isBeyondEnd]);

  function onSetStatus(next: WordListStatus, ids: string[]) {
    setIsChanging(true);
    update({ status: next, ids })
      .then(
        () => {
          const text = `${plural('List is', 'Lists are', ids.length)} now available under the '${kinds[next].title}' tab.`;
          setNotice({ kind: 'success', text });
          return again();
        },
        () => onSetError(ErrorKind.ArchiveCustomWordListError),
      )
      .finally(() => setIsChanging(false));
  }

  const { Lists: Shown, whenEmpty } = kinds[status];
  const isEmpty = data !== undefined && count === 0 && !isLoading;
  return (
    <>
      <FilterCard>
        <LabeledSelect
          labelAsPlaceholder
          label="Where to search"
          items={searchFilters}
          value={filter}
          onSelect={props.onFilterChange}
        />
        <InputBase
          type="search"
          placeholder="Search by list name"
          value={text}
          inputProps={{ ...asTyped, 'aria-label': 'Search by list name' }}
          onChange={({ target }) => setText(target.value)}
        />
        {status === 'Shared' && canFilterAuthors && (!isEmpty || authorId) && (
          <AuthorFilter authorId={authorId} onChange={props.onAuthorFilterChange} />
        )}
        {status === 'Private' && (
          <button type="button" className={cx(textButton, create)} onClick={openNewList}>
            <LabeledFAIcon iconName="plus" label="Create Word List" />
          </button>
        )}
      </FilterCard>
      {!data && <LoadingIndicator height={480} />}
      {isEmpty && <p role="status">{searchTerm ? "Your search hasn't returned any lists." : whenEmpty}</p>}
      {lists.length > 0 && (
        <div className={cx(isLoading && isComing)} aria-busy={isLoading}>
          <Shown
            lists={lists}
            hrefCustomWordListLink={props.hrefCustomWordListLink}
            onSetStatus={isChanging || isLoading ? undefined : onSetStatus}
            onCopied={again}
            onNotice={setNotice}
          />
          <PageLinks pageCount={pageCount} page={page} onPaginateSelect={props.onPaginateSelect} />
        </div>
      )}
      <Notice notice={notice} onClose={() => setNotice(undefined)} />
    </>
  );
}

/** Every word list that a teacher can use. The address holds what is on show. */
export default function CustomWordListIndexPage({ currentStatusPage, ...props }: Props) {
  const status = statuses.find((each) => each === currentStatusPage) ?? 'Private';
  return (
    <DocumentTitle title="Custom Word Lists - Teaching - Quorvel">
      <h1 className={hidden}>Custom Word Lists</h1>
      <Tabs className={tabs} value={status} onChange={(_, next) => props.onViewStatusPage(next)}>
        {statuses.map((each) => (
          <Tab key={each} value={each} label={kinds[each].title} />
        ))}
      </Tabs>
      <Lists key={status} status={status} {...props} />
    </DocumentTitle>
  );
}
