// What this build of the map shows.

/** The student's outfit does not hold up the start. */
export const loadFirstAvatarAssetsInBackground = () => true;
export const isPromptEnabled = () => true;
/** Four friends who are always there, for pictures of the product. */
export const showMarketingExtraAvatars = () => false;
export const forceHideHexlarkButton = () => false;
export const isEasterThemeEnabled = () => false;
export const isRamadanThemeEnabled = () => false;
