import { DEFAULT_HEIGHT } from '../core/camera/cameraDefaults';

/** Pixels of the stage in a metre of the physics world. */
export const BOX_2D_TO_PX = 200;

/** From stage units with y downward to metres with y upward. */
export const toMetres = (x: number, y: number) => ({
  x: x / BOX_2D_TO_PX,
  y: (DEFAULT_HEIGHT - y) / BOX_2D_TO_PX,
});
export const toPixels = ({ x, y }: { x: number; y: number }) => ({
  x: x * BOX_2D_TO_PX,
  y: DEFAULT_HEIGHT - y * BOX_2D_TO_PX,
});
