import type { Reducer } from 'redux';
import type { Extra } from '../app/extra';
import type { Route } from '../app/router';
import { createStudentPageRouter, type StudentFrame } from './StudentApp';

/** The avatar shop's own part of the store loads with the shop. */
const shopReducer = import.meta.glob<{ default: Reducer }>('/src/sx/shop/shopReducer.ts');

type Areas = { loadStudentFrame(): Promise<{ default: StudentFrame }> };

export function routes(
  { injectAsyncReducer }: Pick<Extra, 'injectAsyncReducer'>,
  { loadStudentFrame }: Areas,
): Route[] {
  const StudentPageRouter = createStudentPageRouter(loadStudentFrame);
  async function getShop() {
    for (const load of Object.values(shopReducer)) injectAsyncReducer('shop', (await load()).default);
    return StudentPageRouter;
  }
  return [
    { path: '/sx/shop', onEnter: (_next, replace) => replace('/sx/shop/head') },
    { path: '/sx/shop/:slotName', getComponent: getShop },
    { path: '/sx/journey/shop/:slotName', getComponent: getShop },
    { path: '/sx', component: StudentPageRouter },
    { path: '/sx/*', component: StudentPageRouter },
    { path: '/sx/**/*', component: StudentPageRouter },
  ];
}
