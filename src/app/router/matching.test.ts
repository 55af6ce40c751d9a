import { expect, test } from 'vitest';
import { compile, match, type Route } from './matching';

test.each([
  ['/sx/*', '/sx/home', {}],
  ['/sx/*', '/sx/journey/missions', null],
  ['/sx/**', '/sx/journey/missions', {}],
  ['/sx/**', '/sx', {}],
  ['/sx/**/*', '/sx/a/b/c', {}],
  ['/sx/**', '/sx//shop', {}],
  ['/sx/**', '/sxy', null],
  ['/sx/shop/:slotName', '/sx/shop/left%20hand', { slotName: 'left hand' }],
  ['/sx/shop/:slotName', '/sx/shop/100%', { slotName: '100%' }],
  ['/a.b', '/axb', null],
])('the pattern %s gives %s the parameters %j', (pattern, path, params) => {
  expect(compile(pattern)(path)).toEqual(params);
});

test('the first route that fits wins, its index route and children included', () => {
  const routes: Route[] = [
    { path: '/tx/*', name: 'one' },
    { path: '/tx', name: 'area', indexRoute: { name: 'index' }, childRoutes: [{ path: '**', name: 'rest' }] },
    { path: '/tx/a/b', name: 'too late' },
  ];
  const names = (pathname: string) =>
    match(routes, { pathname, search: '', query: {} })?.routes.map(({ name }) => name);
  expect(names('/tx/home')).toEqual(['one']);
  expect(names('/tx')).toEqual(['area', 'index']);
  expect(names('/tx/a/b')).toEqual(['area', 'rest']);
  expect(names('/sx')).toBeUndefined();
});
