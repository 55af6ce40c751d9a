export { DrawerContext, DrawerProvider } from './drawer';
export { ReadingTabs, useFirstTab } from './ReadingTabs';
