import { ErrorKind, useErrorModal } from '../../app/errors';
import { FeatureFlags } from '../../app/features';
import { lazyPage } from '../../app/lazyComponent';
import { LocaleContext } from '../../app/locale';
import { UserContext } from '../../app/session';
import { Currency, useCurrency, useStudentMissionsRedirect } from '../app/ExperienceContext';
import type { Host } from './host';

const PrimaryCollectionsPage = lazyPage('PrimaryCollections');
const PrimaryCollectionsOldPage = lazyPage('PrimaryCollectionsOld');
const SecondaryCollectionsPage = lazyPage('SecondaryCollections');
const ShopPage = lazyPage('Shop');
const WordTemplePage = lazyPage('WordTemple');
const ArcadePage = lazyPage('Arcade');
const ArcadeGamePage = lazyPage('ArcadeGame');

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

export const WordTemple: Host<'WordTemple'> = ({ redirect }) => {
  const { userId } = UserContext.use();
  const { onSetError } = useErrorModal();
  const goToMissions = useStudentMissionsRedirect(redirect);
  return (
    <WordTemplePage
      userId={userId}
      onExit={goToMissions}
      reloadPage={() => onSetError(ErrorKind.WordTempleError)}
    />
  );
};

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

export const ArcadeGame: Host<'ArcadeGame'> = ({ redirect, gameKind }) => {
  const { userId } = UserContext.use();
  const { localeString } = LocaleContext.use();
  return (
    <ArcadeGamePage
      {...{ gameKind, userId }}
      locale={localeString}
      onExit={() => redirect({ name: 'Arcade' })}
    />
  );
};
