import { block } from './style';

/**
 * The host page turns a planet until something covers the window, and soon tells what to do about a long wait. What
 * covers the window takes it away with `useGlobal`, so that the next wait begins anew.
 */
export const withoutSiteSpinner = block('withoutSiteSpinner', () => '#SiteSpinner { display: none; }');
