import type { ReactNode } from 'react';
import type { Page, PageOf, Redirect } from '../app/page';

/** The texts of an address's query, by name. */
export type RouteState = Record<string, string>;
export type Navigation = {
  redirect: Redirect;
  redirectWithState: (page: Page, state: RouteState, how?: 'push' | 'replace') => void;
  goBack: () => void;
  state: RouteState;
  isPageBlacklisted: (page: Page) => boolean;
  onToggleLocked: () => void;
};
/** Shows one page: it gets the page's own arguments and every way to move on. */
export type Host<Name extends Page['name']> = (props: PageOf<Name> & Navigation) => ReactNode;

/** A whole number of an address; the least one when somebody typed something else. */
export const toWhole = (text = '', least: number) =>
  /^\d{1,9}$/.test(text) ? Math.max(least, Number(text)) : least;
