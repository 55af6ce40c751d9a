import { Rectangle, Texture } from 'pixi.js';

/**
 * Cuts the pictures of a skeleton out of its pages. Pages and pictures begin with their name on a line of its own;
 * what belongs to them follows in lines with a colon, and only pages have a size.
 */
export function readAtlas(text: string, pages: Readonly<Record<string, Texture>>): Record<string, Texture> {
  const textures: Record<string, Texture> = {};
  let name = '';
  let page: Texture | undefined;
  let bounds: readonly number[] = [];

  const cut = (offsets?: readonly number[]) => {
    const [x = 0, y = 0, width = 0, height = 0] = bounds;
    const [left = 0, bottom = 0, fullWidth = width, fullHeight = height] = offsets ?? [];
    textures[name] = new Texture({
      ...(page && { source: page.source }),
      frame: new Rectangle(x, y, width, height),
      orig: new Rectangle(0, 0, fullWidth, fullHeight),
      trim: new Rectangle(left, fullHeight - bottom - height, width, height),
    });
  };

  for (const line of text.split('\n').map((each) => each.trim())) {
    const [key, value] = line.split(':');
    if (value === undefined) {
      name = line || name;
      continue;
    }
    const numbers = value.split(',').map(Number);
    if (key === 'size') {
      page = pages[name];
      if (!page) throw new Error(`The atlas needs the page '${name}'`);
    } else if (key === 'bounds') {
      bounds = numbers;
      cut();
    } else if (key === 'offsets') cut(numbers);
  }
  return textures;
}
