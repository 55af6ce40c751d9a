/**
 * The one way to style. `css` makes generated classes (build them once, at module level);
 * `block` holds a sheet with fixed class names, in the document only while someone uses it.
 */
import { cache, css, cx, injectGlobal, keyframes } from '@emotion/css';
import { CacheProvider } from '@emotion/react';
import { type ReactNode, useInsertionEffect } from 'react';
import { compile, middleware, prefixer, serialize, stringify } from 'stylis';

export type { CSSObject } from '@emotion/react';
export { css, cx, injectGlobal, keyframes };

/** Around the page: component kits and `css` share one sheet, so our own classes win. */
export const StyleRoot = ({ children }: { children: ReactNode }) => (
  <CacheProvider value={cache}>{children}</CacheProvider>
);

const mounted = new Map<string, { users: number; element: HTMLStyleElement }>();

function mountSheet(id: string, text: () => string) {
  const element = document.createElement('style');
  element.dataset.block = id;
  element.textContent = serialize(compile(text()), middleware([prefixer, stringify])); // as `css` does
  document.head.append(element);
  const sheet = { users: 0, element };
  mounted.set(id, sheet);
  return sheet;
}

function useSheet(id: string, text: () => string) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a block's text is fixed; its id stands for it
  useInsertionEffect(() => {
    const sheet = mounted.get(id) ?? mountSheet(id, text);
    sheet.users += 1;
    return () => {
      sheet.users -= 1;
      if (sheet.users > 0) return;
      sheet.element.remove();
      mounted.delete(id);
    };
  }, [id]);
}

/** `text` gets the mark of the block's own elements: ".Toolbar${own}" is local, ".Toolbar img" reaches the whole page. */
export function block(name: string, text: (own: string) => string) {
  return {
    useGlobal: () => useSheet(name, () => text('')),
    /** Spread the answer on every element that the component itself creates. */
    useScoped() {
      useSheet(`${name}-own`, () => text(`[data-own~="${name}"]`));
      return { 'data-own': name };
    },
  };
}
