import type { ReactNode } from 'react';

type Action = () => void;

/** What every bar is told: which areas to show, which one is open, which are locked, and what a click does. */
export type NavBarProps = {
  collectionNotificationCount: number;
  highlightMissions: boolean;
  onClickMissions: Action;
  highlightCollections: boolean;
  lockCollections: boolean;
  onClickCollections: Action;
  showWordTemple: boolean;
  onClickWordTemple: Action;
  highlightArcade: boolean;
  showArcade: boolean;
  lockArcade: boolean;
  onClickArcade: Action;
  lockShop: boolean;
  onClickShop: Action;
  highlightLibrary: boolean;
  showLibraryLink: boolean;
  lockLibrary: boolean;
  onClickLibrary: Action;
  menu: ReactNode;
};

type Area = {
  isShown: boolean;
  isCurrent: boolean;
  isLocked: boolean;
  count: number;
  onClick: Action;
};
const area = (onClick: Action, rest: Partial<Area> = {}): Area => ({
  isShown: true,
  isCurrent: false,
  isLocked: false,
  count: 0,
  onClick,
  ...rest,
});

/** The areas by name. Each bar has its own order, words and pictures for them. */
const toAreas = (props: NavBarProps) => ({
  missions: area(props.onClickMissions, { isCurrent: props.highlightMissions }),
  collections: area(props.onClickCollections, {
    isCurrent: props.highlightCollections,
    isLocked: props.lockCollections,
    count: props.collectionNotificationCount,
  }),
  wordTemple: area(props.onClickWordTemple, { isShown: props.showWordTemple }),
  arcade: area(props.onClickArcade, {
    isShown: props.showArcade,
    isCurrent: props.highlightArcade,
    isLocked: props.lockArcade,
  }),
  shop: area(props.onClickShop, { isLocked: props.lockShop }),
  library: area(props.onClickLibrary, {
    isShown: props.showLibraryLink,
    isCurrent: props.highlightLibrary,
    isLocked: props.lockLibrary,
  }),
});
type AreaName = keyof ReturnType<typeof toAreas>;

/** A bar's items in its order, without the areas that this student has not. */
export function toItems<Look extends { area: AreaName; label: string }>(props: NavBarProps, looks: Look[]) {
  const areas = toAreas(props);
  return looks.map((look) => ({ ...look, ...areas[look.area] })).filter(({ isShown }) => isShown);
}

/** What a reader aloud says of an item. */
export const itemLabels = ({ label, isCurrent, isLocked }: Area & { label: string }) => ({
  'aria-label': isLocked ? `${label}, locked` : label,
  'aria-current': isCurrent ? ('page' as const) : undefined,
});
