import { type DataOf, useLiveQuery } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { Spinner } from '../../core_styles/Spinner';
import { TileDefinitions } from '../tiles';
import { Chests } from './Chests';
import { tilesPushes, tilesQuery } from './collectionsQueries';
import { LetterCabinet } from './LetterCabinet';
import { chestsLook, tilesLook } from './looks';

const live = {
  query: tilesQuery,
  pushes: tilesPushes,
  merge: (
    { currentStudent }: DataOf<typeof tilesQuery>,
    { changedCollectionsAvailability: collections }: DataOf<typeof tilesPushes>,
  ) => ({ currentStudent: currentStudent && { ...currentStudent, collections } }),
};

/** The chests and the letter tiles of who pays with tiles. */
export default function SecondaryCollectionsPage({
  userId,
  onClickShop,
}: {
  userId: string;
  onClickShop: () => void;
}) {
  chestsLook.useGlobal();
  tilesLook.useGlobal();
  const { data, again } = useLiveQuery(live, { userId, filter: 'AVAILABLE' });
  const student = data?.currentStudent;
  return (
    <DocumentTitle title="Collections - Quorvel">
      <main className="TileCollections">
        <h1>Collections</h1>
        {student ? (
          <>
            <Chests userId={userId} rewards={student.rewards} onOpened={again} onClickShop={onClickShop} />
            <LetterCabinet groups={student.collections ?? []} />
          </>
        ) : (
          <Spinner />
        )}
        <TileDefinitions />
      </main>
    </DocumentTitle>
  );
}
