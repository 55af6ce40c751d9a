import { type ChestType, chestPackage } from '../chests';
import type { ViewEntry } from '../core/context';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { definePackage } from '../core/definePackage';
import { createDictionaryData, dictionaryPackage } from '../dictionary';
import { gemPackage } from '../gems';
import { preloaderPackage } from '../loading_screen';
import { tilePackage } from '../tiles';
import { createKeyChoices, uiPackage } from '../ui';
import { buttons } from './buttons';
import { type ChestItem, getNumOfGems, getTiles } from './chestItems';
import { components } from './components';
import { loading } from './loading';
import { reveal } from './reveal';

export type ChestOpenProps = {
  chest: ChestType;
  /** How well the mission went, and its title. */
  heading?: string | null;
  description?: string | null;
  items?: readonly ChestItem[] | null;
  bannedWordsURL?: string;
};

/** One chest that a student has earned, and everything that leaps out of it. A view opens one chest only. */
const chestOpenView: ViewEntry<ChestOpenProps> = (launch) => {
  const { chest, heading, description, items, bannedWordsURL } = launch.props ?? {};
  if (!chest) throw new Error('No chestOpen data has been pass in!');
  const tiles = getTiles(items ?? []);
  const gemCount = getNumOfGems(items ?? []);
  const rarities = [...new Set(tiles.map(({ rarity }) => rarity))];
  const start = createView<ChestOpenProps>({
    packages: [
      corePackage,
      preloaderPackage,
      uiPackage,
      dictionaryPackage,
      ...(tiles.length > 0 ? [tilePackage(rarities.map((type) => ({ type, needsRegular: true })))] : []),
      ...(gemCount > 0 ? [gemPackage] : []),
      chestPackage({ type: chest, needsSounds: true, needsSpine: true }),
      definePackage({ systems: [createKeyChoices({}), loading, reveal, buttons], components }),
    ],
    setUp({ engine }) {
      engine.addSingletons([
        'chopenGameState',
        {
          type: 'chopenData',
          init: { chest, heading: heading ?? '', description: description ?? '', tiles, gemCount },
        },
        createDictionaryData({ bannedWordsURL }),
      ]);
    },
  });
  return start(launch);
};
export default chestOpenView;
