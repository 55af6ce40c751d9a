import { decode } from './escaping';

/** How an argument that is no plain text stands in an address. One that is missing is read as `undefined`. */
type Wording = { write: (value: never) => string; read: (text?: string) => unknown };

/**
 * An area's pages and their addresses, both ways. In a path ":id" is an argument and ":id?" one that may be missing at
 * the end. The first path that fits is taken, so fixed words stand before arguments.
 */
export function addressTable<Page extends { name: string }>(
  paths: { [Name in Page['name']]: string },
  wordings: Record<string, Wording> = {},
) {
  const table = Object.entries<string>(paths).map(([name, path]) => ({
    name,
    parts: path
      .split('/')
      .filter(Boolean)
      .map((text) => {
        const [, key, isOptional] = text.match(/^:(\w+)(\?)?/) ?? [];
        return { text, key, isOptional: Boolean(isOptional) };
      }),
  }));

  const write = (key: string, value: unknown) =>
    encodeURIComponent(wordings[key]?.write(value as never) ?? String(value));

  function read(parts: (typeof table)[number]['parts'], segments: string[]) {
    if (segments.length > parts.length) return undefined;
    const values: Record<string, unknown> = {};
    for (const [index, { text, key, isOptional }] of parts.entries()) {
      const segment = segments[index];
      if (segment === undefined && !isOptional) return undefined;
      if (!key) {
        if (segment !== text) return undefined;
        continue;
      }
      const plain = segment === undefined ? undefined : decode(segment);
      const value = wordings[key] ? wordings[key].read(plain) : plain;
      if (value !== undefined) values[key] = value;
    }
    return values;
  }

  return {
    /** Up to the first argument that is missing: nothing can stand behind a gap. */
    toSegments(page: Page): string[] {
      const values = page as Record<string, unknown>;
      const segments: string[] = [];
      for (const { text, key } of table.find(({ name }) => name === page.name)?.parts ?? []) {
        if (key && values[key] === undefined) break;
        segments.push(key ? write(key, values[key]) : text);
      }
      return segments;
    },
    toPage(segments: string[]): Page | undefined {
      for (const { name, parts } of table) {
        const values = read(parts, segments);
        if (values) return { name, ...values } as unknown as Page;
      }
      return undefined;
    },
  };
}
