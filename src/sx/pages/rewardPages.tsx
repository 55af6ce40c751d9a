import { FeatureFlags } from '../../app/features';
import { lazyComponent } from '../../app/lazyComponent';
import { UserContext } from '../../app/session';
import { Currency, useCurrency, useStudentMissionsRedirect } from '../app/ExperienceContext';
import type { Host } from './host';

const NotBuilt = lazyComponent(() => import('../app/NotBuilt'));
const PrimaryCollectionsPage = lazyComponent(() => import('../collections/PrimaryCollectionsPage'));
const PrimaryCollectionsOldPage = lazyComponent(() => import('../collections/PrimaryCollectionsOldPage'));
const SecondaryCollectionsPage = lazyComponent(() => import('../collections/SecondaryCollectionsPage'));
const ShopPage = lazyComponent(() => import('../shop/ShopPage'));
const ArcadePage = lazyComponent(() => import('../arcade/ArcadePage'));
const ArcadeGamePage = lazyComponent(() => import('../arcade/ArcadeGamePage'));

export const StudentCollections: Host<'StudentCollections'> = ({ redirect }) => {
  const { userId } = UserContext.use();
  const hasFlag = FeatureFlags.use();
  const hasTiles = useCurrency() === Currency.Tiles;
  const GemsPage = hasFlag('RatioUI') ? PrimaryCollectionsPage : PrimaryCollectionsOldPage;
  const Collections = hasTiles ? SecondaryCollectionsPage : GemsPage;
  return (
    <Collections userId={userId} onClickShop={() => redirect({ name: 'StudentShop', slotName: 'head' })} />
  );
};

export const WordTemple: Host<'WordTemple'> = () => <NotBuilt name="Word Temple" />;

export const StudentShop: Host<'StudentShop'> = ({ redirect, slotName }) => {
  const { userId } = UserContext.use();
  const isPrimaryUi = useCurrency() === Currency.Gems;
  return (
    <ShopPage
      {...{ slotName, userId, isPrimaryUi }}
      onClickItemType={(name) => redirect({ name: 'StudentShop', slotName: name })}
      onExit={useStudentMissionsRedirect(redirect)}
    />
  );
};

export const Arcade: Host<'Arcade'> = ({ redirect }) => (
  <ArcadePage onClickGame={(gameKind) => redirect({ name: 'ArcadeGame', gameKind })} />
);

export const ArcadeGame: Host<'ArcadeGame'> = ({ redirect, gameKind }) => (
  <ArcadeGamePage
    gameKind={gameKind}
    userId={UserContext.use().userId}
    onExit={() => redirect({ name: 'Arcade' })}
  />
);
