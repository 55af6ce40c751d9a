import Button from '@mui/material/Button';
import { useEffect, useState } from 'react';
import { FeatureFlags } from '../../app/features';
import { DocumentTitle } from '../../app/page_frame';
import { css } from '../../core_styles/style';
import {
  canAssign,
  hideEditFeatures,
  isBlocking,
  messagesOf,
  type PageState,
  useLeaveGuard,
  useWordListEditor,
  type WordList,
} from '../../my_words';
import { colours, textButton } from '../theme';
import { LoadingIndicator } from '../widgets';
import { BulkImport } from './BulkImport';
import { LeaveDialog } from './LeaveDialog';
import { warning } from './looks';
import { MissionTemplates } from './MissionTemplates';
import { RequestWordsPanel, useWordRequests } from './WordRequests';
import { WordSearch } from './WordSearch';
import { WordTable } from './WordTable';

const back = css({ marginBottom: 16 });
const intro = css({ '&&': { margin: '8px 0 16px' } });
const panel = css({ border: `1px solid ${colours.borderBlue}`, borderRadius: '0.86rem' });
const messages = css({
  margin: '16px 0 0',
  padding: 0,
  listStyle: 'none',
  '& li': { margin: '4px 0 0 auto' },
});
const buttons = css({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'flex-end',
  gap: 16,
  marginTop: 16,
  '& .MuiButton-outlined': { color: colours.blueFont },
});

const templates = css({ marginTop: 48, '& > p': { marginTop: 8 }, '@media print': { display: 'none' } });

const intros: Partial<Record<PageState, string>> = {
  Loading: '\u00a0',
  Assigned: 'Students have been given this list, so its words stay as they are.',
  SharedByOther: 'Somebody else wrote this list. Copy it to your own lists to change or assign it.',
  Closed: 'Its owner can share it with the school.',
};

/** The reference under which students already have the list with this template, or a new one. */
const refOf = ({ assignments }: WordList, templateId: string) =>
  assignments.find(({ missionTemplateId }) => missionTemplateId === templateId)?.customAssignmentRef ??
  crypto.randomUUID();

type Props = {
  userId: string;
  customWordListId: string;
  /** Back to the lists as they were shown before. */
  gotoIndex: () => void;
  onAssignButtonPressed: (customAssignmentRef: string, missionTemplateId: string) => void;
};

/** Writes a word list, and gives it to students. */
export default function CustomWordListEditPage(props: Props) {
  const { userId, customWordListId, gotoIndex, onAssignButtonPressed } = props;
  const editor = useWordListEditor(customWordListId, userId);
  const { page, list, saves } = editor;
  const guard = useLeaveGuard(editor);
  const requests = useWordRequests();
  const canRequest = FeatureFlags.use()('CanRequestWords');
  const [isImporting, setIsImporting] = useState(false);
  const isReadOnly = hideEditFeatures(page);
  const isLoading = page === 'Loading';
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that was thrown away comes back with its dialog
  useEffect(() => setIsImporting(!isLoading && editor.typed !== ''), [isLoading]);

  return (
    <DocumentTitle title="Custom Word Lists - Teaching - Quorvel">
      <button type="button" className={`${textButton} ${back}`} onClick={gotoIndex}>
        &lt; Back to Word Lists
      </button>
      {!isReadOnly && <h1>Set Up Your Word List</h1>}
      {page === 'Closed' && <h1>This word list is private</h1>}
      <p className={intro}>{intros[page] ?? 'Use Search to add words to your list. Min 4, max. 30.'}</p>
      {isLoading && <LoadingIndicator height={480} />}
      {!isLoading && page !== 'Closed' && (
        <div className={panel}>
          <WordTable {...editor} isReadOnly={isReadOnly} />
          {!isReadOnly && (
            <WordSearch
              listWords={list.words}
              isBlocking={isBlocking(editor)}
              onAddWord={editor.addWord}
              onBulkImport={() => setIsImporting(true)}
              onRequestWord={canRequest ? (name) => requests.open([name]) : undefined}
            />
          )}
        </div>
      )}
      {!isReadOnly && (
        <>
          <ul className={messages} role="alert">
            {messagesOf(editor).map((message) => (
              <li key={message} className={warning}>
                {message}
              </li>
            ))}
          </ul>
          <div className={buttons}>
            <span role="status">{page === 'Editable' && saves > 0 && 'Your list is saved.'}</span>
            <Button variant="outlined" onClick={gotoIndex}>
              Back
            </Button>
            <Button variant="contained" disabled={isBlocking(editor)} onClick={editor.save}>
              Save Word List
            </Button>
          </div>
        </>
      )}
      {page !== 'Closed' && (
        <section className={templates}>
          <h2>Select Mission Template</h2>
          {!isReadOnly && <p>Once your list is saved, give it to your students with one of these.</p>}
          <MissionTemplates
            wordListId={customWordListId}
            canAssign={canAssign(page)}
            onAssign={(templateId) => onAssignButtonPressed(refOf(list, templateId), templateId)}
          />
        </section>
      )}
      <BulkImport
        isOpen={isImporting}
        text={editor.typed}
        setText={editor.setTyped}
        onClose={() => setIsImporting(false)}
        onAddWords={editor.addWords}
        onMissing={canRequest ? requests.open : undefined}
      />
      <RequestWordsPanel {...requests} />
      <LeaveDialog {...guard} />
    </DocumentTitle>
  );
}
