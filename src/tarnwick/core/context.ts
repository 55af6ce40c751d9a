import type { Container } from 'pixi.js';
import type { Engine } from './registry';

/** What every `create` and `register` of a view is given. */
export type Context = { engine: Engine; tarnwick: Tarnwick };

/** The callbacks that a page gives to the view it hosts, by name. */
// biome-ignore lint/suspicious/noExplicitAny: each callback has a payload of its own
export type HostCallbacks = Record<string, (payload?: any) => void>;

/** How a page starts a view. */
export type LaunchRecord<Props = unknown> = {
  name: string;
  width: number | string;
  height: number | string;
  props: Props;
  dispatch: HostCallbacks;
  /** Which of its looks a view takes on, where it has several. */
  view?: string;
};

export type ViewHandle<Props = unknown> = { render(props: Props): void; cleanup(): void };
export type ViewEntry<Props = unknown> = (launch: LaunchRecord<Props>) => ViewHandle<Props>;

/** The canvas set-up of one view. */
export type Tarnwick = {
  init(launch: Pick<LaunchRecord, 'name' | 'width' | 'height'>): void;
  isWebGLSupported(): boolean;
  /** Fits the canvas again, after the page has changed its container. */
  recalculateActualDimensions(): void;
  meta: TarnwickMeta;
};

export type TarnwickMeta = {
  /** Says whether it drew: the renderer needs some frames to start. */
  render(stage: Container): boolean;
  destroy(): void;
  name: string;
  containerDiv: HTMLElement | null;
  canvasDiv: HTMLCanvasElement | null;
  htmlDiv: HTMLElement | null;
  /** The canvas stands in the middle of a container that may be wider. */
  deltaWidthBetweenContainerDivAndCanvasDiv: number;
  /** The stage in layout units. */
  virtualWidth: number;
  virtualHeight: number;
  /** The canvas in page pixels. */
  actualWidth: number;
  actualHeight: number;
  isTablet: boolean;
  isAndroid: boolean;
  isIOS: boolean;
  isLowResolutionPhone: boolean;
  /** Set at every resize; the camera clears it when it has applied the new size. */
  resizeHappened: boolean;
};
