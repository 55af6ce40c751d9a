import * as art from '#art';
import { type RoomArt, WHITE_PIXEL } from '../src/tarnwick/core/assets';
import { artOf } from '../src/tarnwick/core/assets/art';
import { createCoreFactory } from '../src/tarnwick/core/componentFactories';
import type { SceneModule } from '../src/tarnwick/testing/scene';

type SkeletonFile = {
  skeleton?: { x?: number; y?: number; width?: number; height?: number };
  animations?: object;
};
type Cell = { key: string; animation: string; scale: number; file: SkeletonFile };

const CELL = { width: 250, height: 270, label: 30 };
const MARGIN = 30;

/** Each skeleton of a room with each of its animations. */
async function findCells(room: RoomArt) {
  const cells: Cell[] = [];
  for (const [key, { json }] of Object.entries(room.skeletons)) {
    const file: SkeletonFile = await (await fetch(json)).json();
    const { width = 1, height = 1 } = file.skeleton ?? {};
    const scale = Math.min(1, (CELL.width - MARGIN) / width, (CELL.height - CELL.label - MARGIN) / height);
    for (const animation of Object.keys(file.animations ?? {})) cells.push({ key, animation, scale, file });
  }
  return cells;
}

export const countSkeletonCells = async (room: RoomArt) => (await findCells(room)).length;
export const skeletonStageHeight = (cells: number, width: number) =>
  Math.ceil(cells / Math.floor(width / CELL.width)) * CELL.height;

/** All animations of a room's skeletons at once, over and over. */
export async function skeletonScene(name: string, width: number): Promise<SceneModule> {
  const room = (art as Record<string, RoomArt>)[name];
  if (!room) throw new Error(`There is no room ${name}`);
  const cells = await findCells(room);
  const columns = Math.floor(width / CELL.width);
  return {
    moments: { all: [] },
    widget: {
      assets: artOf({ ...room, sheets: {}, images: {}, sounds: {}, bitmapFonts: {} }),
      build(context) {
        const { createSprite, createSpineAnim, createText } = createCoreFactory(context);
        createSprite({ texture: WHITE_PIXEL, scaleX: width, scaleY: 10_000, tint: '#bfe8ea', layer: 0 });
        cells.forEach(({ key, animation, scale, file }, i) => {
          const left = (i % columns) * CELL.width;
          const top = Math.floor(i / columns) * CELL.height;
          const { x = 0, y = 0, width: wide = 0 } = file.skeleton ?? {};
          const id = createSpineAnim({
            assetKey: key,
            x: left + CELL.width / 2 - (x + wide / 2) * scale,
            y: top + CELL.height - CELL.label - MARGIN / 2 + y * scale,
            scale,
            layer: 1,
          });
          context.engine.entityApi.getComponent(id, 'spine').setAnimation({ anim: animation, loop: true });
          createText({
            text: `${key}: ${animation}`,
            x: left + 8,
            y: top + CELL.height - CELL.label,
            style: { fontSize: 15, fontWeight: '400', textColour: '#062c45' },
            layer: 2,
          });
        });
      },
    },
  };
}
