import { Texture } from 'pixi.js';
import type { SkeletonFile } from './file';
import { Puppet } from './puppet';
import { readSkeleton } from './skeletonData';

/** An arm that points right, with a hand at its end, 100 pixels from the shoulder. */
export const armFile: SkeletonFile = {
  bones: [
    { name: 'root' },
    { name: 'arm', parent: 'root', x: 0, y: 50 },
    { name: 'hand', parent: 'arm', x: 100 },
  ],
  slots: [
    { name: 'sleeve', bone: 'arm', attachment: 'red' },
    { name: 'palm', bone: 'hand', attachment: 'lime' },
  ],
  skins: [
    {
      name: 'default',
      attachments: {
        sleeve: { red: { x: 50, width: 100, height: 20 } },
        palm: { lime: { width: 20, height: 20 }, blue: { width: 20, height: 20 } },
      },
    },
    { name: 'gloved', attachments: { palm: { lime: { path: 'blue', width: 20, height: 20 } } } },
  ],
  events: { clap: { int: 7 } },
  animations: {
    raise: {
      bones: { arm: { rotate: [{ value: 0 }, { time: 1, value: 90 }] } },
      events: [
        { time: 0, name: 'clap', int: 1 },
        { time: 1, name: 'clap', string: 'loud' },
      ],
    },
    wave: {
      bones: {
        hand: {
          translate: [
            { y: 0, curve: 'stepped' },
            { time: 0.5, y: 20 },
          ],
        },
      },
    },
    rest: {},
  },
};

const ATLAS = `page.png
  size: 40, 20
  filter: Linear, Linear
red
  bounds: 0, 0, 10, 10
lime
  bounds: 10, 0, 10, 10
blue
  bounds: 20, 0, 10, 10
  offsets: 5, 0, 20, 10
`;

function drawPage() {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: 40, height: 20 });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  for (const [index, colour] of ['red', 'lime', 'blue'].entries()) {
    context.fillStyle = colour;
    context.fillRect(index * 10, 0, 10, 10);
  }
  return Texture.from(canvas);
}

export const armAtlas = () => ({ text: ATLAS, pages: { 'page.png': drawPage() } });

export function createArm(changes: Partial<SkeletonFile> = {}) {
  const news: string[] = [];
  const { text, pages } = armAtlas();
  const puppet = new Puppet(readSkeleton({ ...armFile, ...changes }, text, pages), {
    start: (track, name) => news.push(`${track} ${name} starts`),
    complete: (track, name) => news.push(`${track} ${name} ends`),
    event: ({ name, intValue, stringValue }) => news.push(`${name} ${intValue}${stringValue}`),
  });
  return {
    puppet,
    /** What it told since the last time. */
    news: () => news.splice(0),
    /** Where the middle of a slot's picture is, in stage directions. */
    placeOf(slot: number) {
      const { x, y, width, height } = puppet.getChildAt(slot).getBounds();
      return [x + width / 2, y + height / 2].map(Math.round);
    },
  };
}
