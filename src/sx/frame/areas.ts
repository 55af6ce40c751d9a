import type { MouseEvent } from 'react';
import { FeatureFlags } from '../../app/features';
import { missionsOf, useStudentExperience } from '../app/ExperienceContext';
import type { Page, Redirect } from '../app/page';

/** Where the student is, and which ways are open. */
export type Place = { redirect: Redirect; page: Page; isPageBlacklisted: (page: Page) => boolean };

/** A page with another frame draws the bar anew: who has just chosen in it by keyboard finds the focus where they left it. */
let hasChosen = false;
function keepFocus(current: HTMLButtonElement | null) {
  if (!current || !hasChosen) return;
  hasChosen = false;
  if (document.activeElement === document.body) current.focus({ preventScroll: true });
}

/** The areas by name. Each bar has its own order, words and pictures for them. */
export function useAreas({ redirect, page, isPageBlacklisted }: Place) {
  const hasFlag = FeatureFlags.use();
  const area = (to: Page, isShown = true) => ({
    isShown,
    isCurrent: page.name === to.name,
    isLocked: isPageBlacklisted(to),
    /** News that a badge tells. */
    count: 0,
    onClick(event: MouseEvent) {
      hasChosen = event.detail === 0; // a finger and a mouse count their clicks
      redirect(to);
    },
  });
  return {
    missions: {
      ...area(missionsOf(useStudentExperience())),
      isCurrent: page.name === 'JourneyMissions' || page.name === 'SecondaryMissions',
    },
    collections: area({ name: 'StudentCollections' }),
    wordTemple: area({ name: 'WordTemple' }, false),
    arcade: area({ name: 'Arcade' }, hasFlag('StudentHasArcade')),
    shop: area({ name: 'StudentShop', slotName: 'head' }),
    library: area({ name: 'StudentLibrary' }, hasFlag('StudentCanUseLibrary')),
  };
}

export type Areas = ReturnType<typeof useAreas>;
type Area = Areas[keyof Areas];

/** A bar's items in its order, without the areas that this student has not. */
export const toItems = <Look extends { area: keyof Areas; label: string }>(areas: Areas, looks: Look[]) =>
  looks.map((look) => ({ ...look, ...areas[look.area] })).filter(({ isShown }) => isShown);

/** What a reader aloud says of an item, and what keeps its focus. */
export const itemLabels = ({ label, isCurrent, isLocked }: Area & { label: string }) => ({
  'aria-label': isLocked ? `${label}, locked` : label,
  'aria-current': isCurrent ? ('page' as const) : undefined,
  ref: isCurrent ? keepFocus : undefined,
});
