import type { Extra } from '../app/extra';
import type { Route } from '../app/router';
import { StudentApp } from './StudentApp';

/** Every address of the student's area. */
export function routes({ injectAsyncReducer }: Pick<Extra, 'injectAsyncReducer'>): Route[] {
  /** The avatar shop's own part of the store loads with the shop. */
  async function getShop() {
    injectAsyncReducer('shop', (await import('./shop/shopReducer')).default);
    return StudentApp;
  }
  return [
    { path: '/sx/shop', onEnter: (_next, replace) => replace('/sx/shop/head') },
    { path: '/sx/shop/:slotName', getComponent: getShop },
    { path: '/sx/journey/shop/:slotName', getComponent: getShop },
    { path: '/sx', component: StudentApp },
    { path: '/sx/*', component: StudentApp },
    { path: '/sx/**/*', component: StudentApp },
  ];
}
