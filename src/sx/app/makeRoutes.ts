import { type Experience, missionsOf } from './ExperienceContext';
import type { Page } from './page';
import type { Redirect } from './pageProps';

const shop: Page = { name: 'StudentShop', slotName: 'head' };

/** What the frame's items do, and which of them carry a lock. */
export const makeRoutes = (
  redirect: Redirect,
  experience: Experience,
  isPageBlacklisted: (page: Page) => boolean,
) => ({
  goToMissions: () => redirect(missionsOf(experience)),
  goToWordTemple: () => redirect({ name: 'WordTemple' }),
  goToCollections: () => redirect({ name: 'StudentCollections' }),
  goToShop: () => redirect(shop),
  goToArcade: () => redirect({ name: 'Arcade' }),
  goToLibrary: () => redirect({ name: 'StudentLibrary' }),
  goToMyWords: () => redirect({ name: 'MyWordsLists' }),
  isWordTempleLocked: isPageBlacklisted({ name: 'WordTemple' }),
  areCollectionsLocked: isPageBlacklisted({ name: 'StudentCollections' }),
  isShopLocked: isPageBlacklisted(shop),
  isArcadeLocked: isPageBlacklisted({ name: 'Arcade' }),
  isLibraryLocked: isPageBlacklisted({ name: 'StudentLibrary' }),
});
