import { useEffect } from 'react';
import { my_words } from '#art';
import { ErrorKind } from '../../app/errors';
import { FeatureFlags } from '../../app/features';
import { useAnswer } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { asTyped } from '../../app/typingAids';
import { Spinner } from '../../core_styles/Spinner';
import { useNewList, useSlowText } from '../../my_words';
import { myWordsIndexQuery } from './documents';
import { myWordsLook } from './looks';
import { Sign } from './signs';

const PAGE_LIMIT = 6;
const places = Array.from({ length: PAGE_LIMIT }, (_, place) => place);

type Props = {
  userId: string;
  onNewList: (customWordListId: string) => void;
  onEditList: (customWordListId: string) => void;
  /** "replace" where the student did not choose the page. */
  onSetPage: (page: number, how?: 'replace') => void;
  page: number;
  searchName?: string;
  onSearchName: (text: string) => void;
};
type PagesProps = { page: number; pageCount: number; onSetPage: (page: number) => void };

const Pages = ({ page, pageCount, onSetPage }: PagesProps) => (
  <nav className="PageNavPanel" aria-label="Pages">
    <button
      type="button"
      className="NavButton PageNavButton"
      aria-label="Previous page"
      disabled={page === 1}
      onClick={() => onSetPage(page - 1)}
    >
      <Sign name="left" />
    </button>
    <p className="ListsCount">
      page {page} of {pageCount}
    </p>
    <button
      type="button"
      className="NavButton PageNavButton"
      aria-label="Next page"
      disabled={page >= pageCount}
      onClick={() => onSetPage(page + 1)}
    >
      <Sign name="right" />
    </button>
  </nav>
);

const FirstTime = () => (
  <section className="FullPageListItem">
    <img src={my_words.images.clipboard} alt="" />
    <div>
      <h2>It's time to make your first list!</h2>
      <p>Click on 'New List' in the top right corner to start.</p>
    </div>
  </section>
);

/** A student's own word lists. */
export default function MyWordsIndexPage(props: Props) {
  myWordsLook.useGlobal();
  const { userId, page, searchName, onSearchName, onSetPage, onNewList, onEditList } = props;
  const hasSlimBar = FeatureFlags.use()('RatioUI');
  const [text, setText] = useSlowText(searchName ?? '', onSearchName);
  const openNewList = useNewList(userId, onNewList);
  const variables = { limit: PAGE_LIMIT, offset: (page - 1) * PAGE_LIMIT, name: searchName };
  const { data, isLoading } = useAnswer(myWordsIndexQuery, variables, {
    errorKind: ErrorKind.MyWordsIndexError,
    isWhole: true,
    keepsLast: true,
  });
  const count = data?.myWordsIndexAggregate.aggregate.count ?? 0;
  const lists = data?.myWordsIndex ?? [];
  const pageCount = Math.ceil(count / PAGE_LIMIT);

  // The last list of the last page has gone, or somebody typed the number.
  const isBeyondEnd = !isLoading && count > 0 && lists.length === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each wrong page
  useEffect(() => {
    if (isBeyondEnd) onSetPage(pageCount, 'replace');
  }, [isBeyondEnd]);

  const hasNone = data !== undefined && count === 0;
  const isFirstTime = hasNone && !searchName;
  return (
    <DocumentTitle title="Quorvel">
      <main className={`MyWords Layout ${hasSlimBar ? '' : 'isUnderHighBar'}`}>
        <div className="Folder">
          <h1 className="TabSelected">My Lists{data && !searchName && ` (${count})`}</h1>
          <div className="FolderContent">
            <header className="ListHeader">
              <label className="SearchInput">
                <input
                  className="TextInput"
                  type="search"
                  aria-label="Search list name"
                  placeholder="Search list name"
                  {...asTyped}
                  value={text}
                  onChange={({ target }) => setText(target.value)}
                />
                <Sign name="search" />
              </label>
              <div className="ListsCount" role="status">
                {isLoading && <Spinner />}
                {!isLoading && count > 0 && `${count} word ${count > 1 ? 'lists' : 'list'}`}
              </div>
              <button
                type="button"
                className="NavButton AddNavButton"
                aria-label="New List"
                title="New List"
                onClick={openNewList}
              >
                {isFirstTime && <b>New List</b>}
                <Sign name="plus" />
              </button>
            </header>
            {isFirstTime && <FirstTime />}
            {hasNone && searchName && <p className="EmptyList">No word lists found</p>}
            {lists.length > 0 && (
              <>
                <ul className="Lists Scrolling">
                  {lists.map(({ id, name }) => (
                    <li key={id}>
                      <button type="button" className="ListItem" onClick={() => onEditList(id)}>
                        <span className="ListItemTitle">{name}</span>
                        <span className="WordListPlayButton">
                          <Sign name="play" />
                        </span>
                      </button>
                    </li>
                  ))}
                  {places.slice(lists.length).map((place) => (
                    <li key={place} className="OpenPlace" aria-hidden="true" />
                  ))}
                </ul>
                <Pages page={page} pageCount={pageCount} onSetPage={onSetPage} />
              </>
            )}
          </div>
        </div>
      </main>
    </DocumentTitle>
  );
}
