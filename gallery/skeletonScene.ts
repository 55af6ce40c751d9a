import { Bounds } from 'pixi.js';
import * as art from '#art';
import { artOf, type RoomArt } from '../src/tarnwick/core/assets/art';
import { WHITE_PIXEL } from '../src/tarnwick/core/assets/coreAssets';
import { createCoreFactory } from '../src/tarnwick/core/componentFactories';
import { Puppet, readSkeleton, type SkeletonData, type SkeletonFile } from '../src/tarnwick/core/skeleton';
import type { SceneModule } from '../src/tarnwick/testing/scene';

const CELL = { width: 250, height: 270 };
const LABEL = 30;
const MARGIN = 12;
const LOOKS = 12; // at an animation, to find the room that it needs

type Cell = { key: string; animation: string };

async function findCells(room: RoomArt) {
  const cells: Cell[] = [];
  for (const [key, { json }] of Object.entries(room.skeletons)) {
    const file: SkeletonFile = await (await fetch(json)).json();
    for (const animation of Object.keys(file.animations ?? {})) cells.push({ key, animation });
  }
  return cells;
}

export const countSkeletonCells = async (room: RoomArt) => (await findCells(room)).length;
export const skeletonStageHeight = (cells: number, width: number) =>
  Math.ceil(cells / Math.floor(width / CELL.width)) * CELL.height;

const unheard = { start() {}, complete() {}, event() {} };

function boxOf(skeleton: SkeletonData, animation: string) {
  const puppet = new Puppet(skeleton, unheard);
  puppet.setAnimation(0, animation, true);
  const box = new Bounds();
  for (let look = 0; look < LOOKS; look++) {
    puppet.advance((skeleton.animations[animation]?.duration ?? 0) / LOOKS);
    box.addBounds(puppet.getLocalBounds());
  }
  puppet.destroy();
  return box;
}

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
      build({ engine }) {
        const { createSprite, createSpineAnim, createText } = createCoreFactory({ engine });
        const { spine, atlas } = engine.getSingleton('assets').state;
        createSprite({ texture: WHITE_PIXEL, scaleX: width, scaleY: 10_000, tint: '#bfe8ea', layer: 0 });
        cells.forEach(({ key, animation }, i) => {
          const { text, pages } = atlas[key] ?? { text: '', pages: {} };
          const box = boxOf(readSkeleton(spine[key] as SkeletonFile, text, pages), animation);
          const [wide, high] = [CELL.width - 2 * MARGIN, CELL.height - LABEL - 2 * MARGIN];
          const scale = Math.min(1, wide / box.width, high / box.height);
          const left = (i % columns) * CELL.width;
          const top = Math.floor(i / columns) * CELL.height;
          const id = createSpineAnim({
            assetKey: key,
            x: left + CELL.width / 2 - (box.x + box.width / 2) * scale,
            y: top + CELL.height - LABEL - MARGIN - box.maxY * scale,
            scale,
            layer: 1,
          });
          engine.entityApi.getComponent(id, 'spine').setAnimation({ anim: animation, loop: true });
          createText({
            text: `${key}: ${animation}`,
            x: left + MARGIN,
            y: top + CELL.height - LABEL,
            style: { fontSize: 15, fontWeight: '400', textColour: '#062c45' },
            layer: 2,
          });
        });
      },
    },
  };
}
