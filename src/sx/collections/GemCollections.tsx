import { type DataOf, useLiveQuery } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { Spinner } from '../../core_styles/Spinner';
import { Chests } from './Chests';
import { gemsPushes, gemsQuery } from './collectionsQueries';
import { chestsLook, gemsLook } from './looks';

const live = {
  query: gemsQuery,
  pushes: gemsPushes,
  merge: (
    { currentStudent }: DataOf<typeof gemsQuery>,
    { changedGemsBalance: gems }: DataOf<typeof gemsPushes>,
  ) => ({ currentStudent: currentStudent && { ...currentStudent, gems } }),
};

/** The chests and the gems of who pays with gems. */
export function GemCollections({ userId, onClickShop }: { userId: string; onClickShop: () => void }) {
  chestsLook.useGlobal();
  gemsLook.useGlobal();
  const { data, again } = useLiveQuery(live, { userId });
  const student = data?.currentStudent;
  return (
    <DocumentTitle title="Collections - Quorvel">
      <main className="GemCollections">
        <div className="PrimaryCollections-stars" />
        <div className="PrimaryCollections-hero">
          {student && (
            <p className="PrimaryCollections-gems" key={student.gems}>
              {student.gems.toLocaleString()} <span>gems</span>
            </p>
          )}
        </div>
        {student ? (
          <Chests userId={userId} rewards={student.rewards} onOpened={again} onClickShop={onClickShop} />
        ) : (
          <Spinner />
        )}
      </main>
    </DocumentTitle>
  );
}
