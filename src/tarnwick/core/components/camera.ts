import type { Container } from 'pixi.js';
import { DEFAULT_HEIGHT, DEFAULT_WIDTH, DEFAULT_X, DEFAULT_Y } from '../camera/cameraDefaults';
import { defineComponent, type Instance } from '../declare';

export type CameraRect = { width?: number; height?: number; x?: number; y?: number };
export type CameraPreset = '1024x768' | '1280x768';
type Rects = { actualRect?: CameraRect | undefined; virtualRect?: CameraRect | undefined };
type CameraState = typeof initialState;

const initialState = {
  visible: true,
  /** The canvas in page pixels. */
  actualWidth: 0,
  actualHeight: 0,
  actualX: 0,
  actualY: 0,
  /** The stage in layout units. */
  virtualWidth: 0,
  virtualHeight: 0,
  virtualX: 0,
  virtualY: 0,
  xScale: 1,
  yScale: 1,
  needsToUpdateStage: true,
  /** True for the rest of the frame in which the stage took a new scale or place. */
  stageHasBeenUpdated: false,
  /** The root of everything drawn; the camera system makes it in the first frame. */
  stage: null as Container | null,
};

const actualRect = { width: 1034, height: 620.4 };
const presets: Record<CameraPreset, Required<Rects>> = {
  '1024x768': { actualRect, virtualRect: { width: 1024, height: 768 } },
  '1280x768': { actualRect, virtualRect: { width: 1280, height: 768 } },
};

function refresh(state: CameraState) {
  state.xScale = state.actualWidth / state.virtualWidth;
  state.yScale = state.actualHeight / state.virtualHeight;
  state.needsToUpdateStage = true;
}

type Measure = 'actualWidth' | 'actualHeight' | 'virtualWidth' | 'virtualHeight' | 'virtualX' | 'virtualY';
const setterOf = (field: Measure) => (state: CameraState, value: number) => {
  state[field] = Number(value);
  refresh(state);
};

/** Sets the camera from two rectangles or from a preset that stands for both. */
export function update(
  state: CameraState,
  preset?: CameraPreset | null,
  actual?: CameraRect,
  virtual?: CameraRect,
) {
  if (preset && !presets[preset]) throw new Error(`Switch not found - camera preset: ${preset}`);
  const rects = preset ? presets[preset] : { actualRect: actual, virtualRect: virtual };
  state.actualWidth = Number(rects.actualRect?.width || DEFAULT_WIDTH);
  state.actualHeight = Number(rects.actualRect?.height || DEFAULT_HEIGHT);
  state.actualX = Number(rects.actualRect?.x || DEFAULT_X);
  state.actualY = Number(rects.actualRect?.y || DEFAULT_Y);
  state.virtualWidth = Number(rects.virtualRect?.width || DEFAULT_WIDTH);
  state.virtualHeight = Number(rects.virtualRect?.height || DEFAULT_HEIGHT);
  state.virtualX = Number(rects.virtualRect?.x || DEFAULT_X);
  state.virtualY = Number(rects.virtualRect?.y || DEFAULT_Y);
  refresh(state);
}

/** Singleton: lays the stage, which all layouts are written for, onto the canvas. */
const camera = defineComponent({
  type: 'camera',
  state: initialState,
  init(state, start: Rects & { preset?: CameraPreset | null | undefined }) {
    update(state, start.preset, start.actualRect, start.virtualRect);
  },
  helpers: {
    update: (state, rects: Rects) => update(state, null, rects.actualRect, rects.virtualRect),
    setVirtualWidth: setterOf('virtualWidth'),
    setVirtualHeight: setterOf('virtualHeight'),
    setActualWidth: setterOf('actualWidth'),
    setActualHeight: setterOf('actualHeight'),
    setVirtualX: setterOf('virtualX'),
    setVirtualY: setterOf('virtualY'),
    setVisible(state, visible: boolean) {
      state.visible = visible;
      state.needsToUpdateStage = true;
    },
    /** Centres layouts that are written for a stage of 1024 by 768. */
    translateX: (state, x: number) => x + (state.virtualWidth - DEFAULT_WIDTH) / 2,
    translateY: (state, y: number) => y + (state.virtualHeight - DEFAULT_HEIGHT) / 2,
  },
});
export default camera;

declare global {
  interface Components {
    camera: Instance<typeof camera>;
  }
}
