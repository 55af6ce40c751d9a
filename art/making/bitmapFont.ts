import { Resvg } from '@resvg/resvg-js';
import { plainFont } from '../drawing/fontFiles';
import { encode, type Pixels } from '../drawing/raster';
import type { Asset } from './asset';
import { boundsOf, pack, paste } from './pack';

type Options = {
  /** The font package's file, without ending: "fredoka/files/fredoka-latin-600". */
  from: string;
  family: string;
  weight: number;
  size: number;
  characters: string;
  /** Heights above and below the foot of the letters, as shares of the size. */
  ascent: number;
  descent: number;
};

/** White letters on one image, with the text list that bitmap-text renderers read. */
export const bitmapFont = (options: Options): Asset => ({
  group: 'bitmapFonts',
  recipe: () => JSON.stringify(options),
  make: async (key, save) => {
    const { size, characters, ascent, descent } = options;
    const write = writer(options);
    const pair = write('HH').advance;
    const letters = [...characters].map((letter) => {
      const { pixels } = write(letter);
      const part = boundsOf(pixels);
      // the width that a letter takes up is what it adds between two others
      return { letter, pixels, part, ...part, advance: write(`H${letter}H`).advance - pair };
    });
    const { placed, width, height } = pack(letters.map(({ part, ...rest }) => ({ ...rest, part })));
    const page: Pixels = { width, height, data: new Uint8Array(width * height * 4) };
    const lines = placed.map(({ letter, pixels, part, advance, x, y }) => {
      if (part.width) paste(page, pixels, part, x, y);
      return [
        `char id=${letter.codePointAt(0)} x=${x} y=${y} width=${part.width} height=${part.height}`,
        `xoffset=${part.x - size} yoffset=${part.y} xadvance=${Math.round(advance)} page=0 chnl=15`,
      ].join(' ');
    });
    save(`${key}.webp`, await encode(page, { lossless: true }));
    const lineHeight = Math.round((ascent + descent) * size);
    const head = [
      `info face="${key}" size=${size} bold=1 italic=0 charset="" unicode=1 stretchH=100 smooth=1 aa=1 padding=0,0,0,0 spacing=2,2`,
      `common lineHeight=${lineHeight} base=${Math.round(ascent * size)} scaleW=${width} scaleH=${height} pages=1 packed=0`,
      `page id=0 file="${key}.webp"`,
      `chars count=${lines.length}`,
    ];
    return save(`${key}.fnt`, `${[...head, ...lines].join('\n')}\n`);
  },
});

/** Writes a text with room for one size on its left, the top of the line at the top. */
function writer({ from, family, weight, size, ascent, descent }: Options) {
  const font = { fontFiles: [plainFont(from)], loadSystemFonts: false };
  return (text: string) => {
    const letters = text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
    const svg = new Resvg(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${size * (2 + text.length)}" height="${Math.ceil(
        size * (ascent + descent),
      )}"><text xml:space="preserve" x="${size}" y="${ascent * size}" font-family="${family}" font-weight="${weight}" font-size="${size}" fill="#fff">${letters}</text></svg>`,
      { font },
    );
    const box = svg.innerBBox();
    const { width, height, pixels } = svg.render();
    return { pixels: { width, height, data: pixels }, advance: box ? box.x + box.width - size : 0 };
  };
}
