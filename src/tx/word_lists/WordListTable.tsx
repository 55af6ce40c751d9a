import Button from '@mui/material/Button';
import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { css, cx } from '../../core_styles/style';
import type { WordListStatus } from '../../my_words';
import { table, ticked } from '../theme';
import { LabeledSelect, TickCell } from '../widgets';
import { CopyButton } from './CopyButton';
import type { NoticeText } from './Notice';

/** What a teacher does to lists, and the status that they have afterwards. */
const verbs: Record<string, WordListStatus> = { Archive: 'Archived', Share: 'Shared', Unshare: 'Private' };

const toolbar = css({ display: 'flex', alignItems: 'center', gap: 16, minHeight: 52 });
const choice = css({ width: 160 });
const rows = css({
  '& tbody th, & tbody td': { height: 44 },
  '& thead th': { textAlign: 'left', paddingInline: 16 },
});

export type WordListRow = {
  id: string;
  name: string;
  status: WordListStatus;
  dateCreated: string;
  author: string;
};

type Selection = { selected: ReadonlySet<string>; onSelect: (ids: ReadonlySet<string>) => void };

type Column = { head: string; width?: number; cell: (row: WordListRow) => ReactNode };
type TableProps = { lists: WordListRow[]; columns: Column[]; selection?: Selection };

function Table({ lists, columns, selection }: TableProps) {
  const isWhole = selection !== undefined && selection.selected.size === lists.length;
  const toggle = (id: string) => {
    const next = new Set(selection?.selected);
    if (!next.delete(id)) next.add(id);
    selection?.onSelect(next);
  };
  const toggleAll = () => selection?.onSelect(new Set(isWhole ? [] : lists.map(({ id }) => id)));
  return (
    <table className={cx(table, rows)}>
      <thead>
        <tr>
          {selection && (
            <TickCell
              label="All lists on this page"
              isTicked={isWhole}
              isMixed={!isWhole && selection.selected.size > 0}
              onChange={toggleAll}
            />
          )}
          {columns.map(({ head, width }) => (
            <th key={head} scope="col" style={{ width }}>
              {head}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {lists.map((list) => {
          const isTicked = selection?.selected.has(list.id) ?? false;
          const [first, ...rest] = columns;
          return (
            <tr key={list.id} className={cx(isTicked && ticked)}>
              {selection && (
                <TickCell label={list.name} isTicked={isTicked} onChange={() => toggle(list.id)} />
              )}
              <th scope="row">{first?.cell(list)}</th>
              {rest.map(({ head, cell }) => (
                <td key={head}>{cell(list)}</td>
              ))}
            </tr>
          );
        })}
      </tbody>
    </table>
  );
}

export type TabProps = {
  lists: WordListRow[];
  hrefCustomWordListLink: (wordList: { id: string }, children: ReactNode) => ReactNode;
  /** Undefined while the service is still busy with the last change. */
  onSetStatus?: (status: WordListStatus, ids: string[]) => void;
  onCopied: () => void;
  onNotice: (notice: NoticeText) => void;
};

const copyFailed: NoticeText = { kind: 'failure', text: 'The list could not be copied. Please try again.' };
const copied: NoticeText = {
  kind: 'success',
  text: "List is now available under the 'My Word Lists' tab.",
};

/** Only what is on show counts as selected. */
function useSelection(lists: WordListRow[]) {
  const [chosen, onSelect] = useState<ReadonlySet<string>>(new Set());
  const ids = lists.map(({ id }) => id).filter((id) => chosen.has(id));
  return { ids, selection: { selected: new Set(ids), onSelect } };
}

const MINUTE = 60_000;
const created: Column = {
  head: 'Created',
  width: 150,
  cell({ dateCreated }) {
    const date = DateTime.fromISO(dateCreated);
    return Date.now() - date.toMillis() < MINUTE ? 'Now' : date.toRelative({ locale: 'en' });
  },
};
const copyColumn = (onCopied: () => void, onNotice: TabProps['onNotice']): Column => ({
  head: 'Actions',
  width: 120,
  cell: (list) => <CopyButton list={list} onCopied={onCopied} onFailed={() => onNotice(copyFailed)} />,
});

/** A teacher's own lists. */
export function PrivateLists({ lists, hrefCustomWordListLink, onSetStatus, onCopied, onNotice }: TabProps) {
  const { ids, selection } = useSelection(lists);
  const [verb, setVerb] = useState<string>();
  return (
    <>
      <div className={toolbar}>
        <LabeledSelect
          labelAsPlaceholder
          className={choice}
          label="Select action"
          items={Object.keys(verbs).map((name) => [name, name])}
          value={verb}
          onSelect={setVerb}
        />
        <Button
          variant="contained"
          disabled={!verb || ids.length === 0 || !onSetStatus}
          onClick={() => {
            const status = verbs[verb ?? ''];
            if (status) onSetStatus?.(status, ids);
          }}
        >
          Submit
        </Button>
      </div>
      <Table
        lists={lists}
        selection={selection}
        columns={[
          { head: 'List', cell: (list) => hrefCustomWordListLink(list, list.name) },
          copyColumn(onCopied, onNotice),
          { head: 'Status', width: 110, cell: ({ status }) => status },
          created,
        ]}
      />
    </>
  );
}

/** What colleagues share. */
export const SharedLists = ({ lists, hrefCustomWordListLink, onNotice }: TabProps) => (
  <Table
    lists={lists}
    columns={[
      { head: 'List', cell: (list) => hrefCustomWordListLink(list, list.name) },
      copyColumn(() => onNotice(copied), onNotice),
      { head: 'Author', width: 180, cell: ({ author }) => author },
      created,
    ]}
  />
);

/** Own lists that were put away. */
export function ArchivedLists({ lists, onSetStatus }: TabProps) {
  const { ids, selection } = useSelection(lists);
  return (
    <>
      <div className={toolbar}>
        <Button
          variant="contained"
          disabled={ids.length === 0 || !onSetStatus}
          onClick={() => onSetStatus?.('Private', ids)}
        >
          Unarchive
        </Button>
      </div>
      <Table
        lists={lists}
        selection={selection}
        columns={[{ head: 'List', cell: ({ name }) => name }, created]}
      />
    </>
  );
}
