import { useEffect, useState } from 'react';
import { ErrorKind, useErrorModal } from '../../app/errors';
import { useAnswer, useRequest } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { DocumentTitle } from '../../app/page_frame';
import { Spinner } from '../../core_styles/Spinner';
import { convertWordList, findCustomWordList, shownWords, updateStatus } from '../../my_words';
import { gamesFor } from './gameTypes';
import { myWordsLook } from './looks';
import { Popup } from './Popup';
import { Sign } from './signs';
import { Words } from './Words';

const tabs = ['Activities', 'Words'] as const;

type Props = {
  onBack: () => void;
  onEditList: () => void;
  onPlayActivity: (gameId: string) => void;
  customWordListId: string;
  userId: string;
  /** The student's, such as "Year2". */
  yearLevel?: string;
};

/** Whoever comes back from a game finds the focus on it again. */
let playedGameId: string | undefined;
const takeFocusBack = (button: HTMLButtonElement | null) => {
  if (document.activeElement === document.body) button?.focus();
};

function Games({ yearLevel, onPlayActivity }: Pick<Props, 'yearLevel' | 'onPlayActivity'>) {
  const [lastPlayed] = useState(playedGameId);
  useEffect(() => {
    playedGameId = undefined;
  }, []);
  function play(id: string) {
    playedGameId = id;
    onPlayActivity(id);
  }
  return (
    <ul className="Activities">
      {gamesFor(yearLevel).map(({ id, name, picture }) => (
        <li key={id}>
          <button
            ref={id === lastPlayed ? takeFocusBack : undefined}
            type="button"
            className="ActivityItem"
            onClick={() => play(id)}
          >
            <img src={picture} alt="" />
            {name}
          </button>
        </li>
      ))}
    </ul>
  );
}

/** Asks, and throws the list away. */
function DeletePopup({
  listId,
  onDone,
  onCancel,
}: {
  listId: string;
  onDone: () => void;
  onCancel: () => void;
}) {
  const { onSetError } = useErrorModal();
  const update = useRequest(updateStatus);
  const [isBusy, setIsBusy] = useState(false);
  function onConfirm() {
    setIsBusy(true);
    update({ status: 'Archived', ids: [listId] }).then(onDone, () =>
      onSetError(ErrorKind.ArchiveCustomWordListError),
    );
  }
  return (
    <Popup
      title="Are you sure you want to delete"
      text="Delete?"
      isBusy={isBusy}
      onCancel={onCancel}
      onConfirm={onConfirm}
    />
  );
}

/** One word list: the games to play with it, and its words. */
export default function MyWordsAssignPage(props: Props) {
  myWordsLook.useGlobal();
  const { customWordListId, userId, yearLevel, onBack, onEditList, onPlayActivity } = props;
  const { locale, accent } = LocaleContext.use();
  const { data, error } = useAnswer(
    findCustomWordList,
    { id: customWordListId, locale, accent },
    { isWhole: true },
  );
  const [tab, setTab] = useState<(typeof tabs)[number]>('Activities');
  const [isDeleting, setIsDeleting] = useState(false);
  const list = data?.findCustomWordList && convertWordList(data.findCustomWordList);
  const isOwn = list?.userId === userId && !list.assigned;

  const { onSetError } = useErrorModal();
  const isMissing = data?.findCustomWordList === null || error?.message.startsWith('Not allowed');
  // biome-ignore lint/correctness/useExhaustiveDependencies: one failure, one report
  useEffect(() => {
    if (error && !isMissing) onSetError(ErrorKind.TeacherError);
  }, [error]);

  return (
    <DocumentTitle title={list?.name ?? 'Quorvel'}>
      <main className="MyWords LayoutNoMenu">
        <div className="FolderNoTabs">
          <header className="ActivityHeader">
            <button type="button" className="NavButton" aria-label="Back" onClick={onBack}>
              <Sign name="left" />
            </button>
            <h1>{list?.name}</h1>
            {isOwn && (
              <div className="RightNavButtons">
                <button
                  type="button"
                  className="NavButton SecondaryNavButton"
                  aria-label="Edit"
                  onClick={onEditList}
                >
                  <Sign name="pencil" />
                </button>
                <button
                  type="button"
                  className="NavButton SecondaryNavButton"
                  aria-label="Delete"
                  onClick={() => setIsDeleting(true)}
                >
                  <Sign name="binWithCross" />
                </button>
              </div>
            )}
            {list && (
              <div className="ActivityHeaderTabs" role="tablist">
                {tabs.map((each) => (
                  <button
                    type="button"
                    key={each}
                    className="ActivityHeaderTab"
                    role="tab"
                    aria-selected={each === tab}
                    onClick={() => setTab(each)}
                  >
                    {each}
                    {each === 'Words' && ` (${shownWords(list).length})`}
                  </button>
                ))}
              </div>
            )}
          </header>
          {!list && !isMissing && <Spinner />}
          {isMissing && <p className="EmptyList">This word list is not here.</p>}
          {list && (
            <div className="Scrolling" role="tabpanel" key={tab}>
              {tab === 'Activities' ? (
                <Games yearLevel={yearLevel} onPlayActivity={onPlayActivity} />
              ) : (
                <div className="WordsContent">
                  <Words words={list.words} />
                </div>
              )}
            </div>
          )}
        </div>
        {isDeleting && (
          <DeletePopup listId={customWordListId} onDone={onBack} onCancel={() => setIsDeleting(false)} />
        )}
      </main>
    </DocumentTitle>
  );
}
