import { lazyComponent } from '../../app/lazyComponent';
import { UserContext } from '../../app/session';
import { type Host, toWhole } from './host';

const MyWordsIndexPage = lazyComponent(() => import('../my_words/MyWordsIndexPage'));
const MyWordsEditPage = lazyComponent(() => import('../my_words/MyWordsEditPage'));
const MyWordsAssignPage = lazyComponent(() => import('../my_words/MyWordsAssignPage'));
const MyWordsActivityPage = lazyComponent(() => import('../my_words/MyWordsActivityPage'));

export const MyWordsLists: Host<'MyWordsLists'> = ({ redirect, redirectWithState, state }) => {
  const { userId } = UserContext.use();
  const show = (changed: { page: string; searchName?: string }, how?: 'replace') => {
    const { searchName, ...rest } = { ...state, ...changed };
    redirectWithState({ name: 'MyWordsLists' }, searchName ? { ...rest, searchName } : rest, how);
  };
  return (
    <MyWordsIndexPage
      page={toWhole(state.page, 1)}
      searchName={state.searchName}
      userId={userId}
      onNewList={(id) => redirect({ name: 'MyWordsNew', id })}
      onEditList={(id) => redirect({ name: 'MyWordsAssign', id })}
      onSetPage={(page, how) => show({ page: String(page) }, how)}
      onSearchName={(searchName) => show({ page: '1', searchName })}
    />
  );
};

export const MyWordsAssign: Host<'MyWordsAssign'> = ({ redirect, id }) => {
  const { userId, yearLevel } = UserContext.use();
  return (
    <MyWordsAssignPage
      customWordListId={id}
      userId={userId}
      yearLevel={yearLevel}
      onBack={() => redirect({ name: 'MyWordsLists' })}
      onEditList={() => redirect({ name: 'MyWordsEdit', id })}
      onPlayActivity={(gameId) => redirect({ name: 'MyWordsActivity', id, gameId })}
    />
  );
};
export const MyWordsEdit: Host<'MyWordsEdit'> = ({ redirect, id }) => (
  <MyWordsEditPage
    key={id} // another list begins without the edits given up before
    customWordListId={id}
    userId={UserContext.use().userId}
    onBack={(how) => redirect({ name: 'MyWordsAssign', id }, how)}
    onSave={() => redirect({ name: 'MyWordsAssign', id })}
  />
);
export const MyWordsNew: Host<'MyWordsNew'> = ({ redirect, id }) => (
  <MyWordsEditPage
    key={id} // another list begins without the edits given up before
    customWordListId={id}
    userId={UserContext.use().userId}
    onBack={(how) => redirect({ name: 'MyWordsLists' }, how)}
    onSave={() => redirect({ name: 'MyWordsAssign', id })}
  />
);
export const MyWordsActivity: Host<'MyWordsActivity'> = ({ redirect, id, gameId }) => (
  <MyWordsActivityPage
    gameId={gameId}
    customWordListId={id}
    onBack={() => redirect({ name: 'MyWordsAssign', id })}
  />
);
