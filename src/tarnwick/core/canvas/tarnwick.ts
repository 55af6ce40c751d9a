import { detectDevice } from '../../../device';
import type { LaunchRecord, Tarnwick, TarnwickMeta } from '../context';
import { logInfo } from '../logger';
import { type StageRenderer, startRenderer } from './renderer';
import { chooseStageSize, fitStage } from './stageSize';
import { isWebGLSupported } from './webGL';

const RESIZE_PAUSE = 200; // milliseconds: a burst of resizes counts once
const FULL_HD_PIXELS = 1920 * 1080;

function readDevice() {
  const { isTablet, isAndroid, isIOS, isPhone, mobileSystem } = detectDevice(navigator.userAgent);
  if (mobileSystem && !isTablet) throw new Error(`Unexpected Tablet OS: ${mobileSystem}`);
  const pixels = screen.width * screen.height; // of the page: a finger is no smaller on a sharper screen
  return { isTablet, isAndroid, isIOS, isLowResolutionPhone: isPhone && pixels < FULL_HD_PIXELS };
}

/** The canvas set-up of one view: finds the page's elements, fits the stage into them and draws it. */
export function create(): Tarnwick {
  let renderer: StageRenderer | null = null;
  let resizeTimer: ReturnType<typeof setTimeout> | undefined;

  const meta: TarnwickMeta = {
    render: (stage) => renderer?.render(stage) ?? false,
    destroy() {
      window.removeEventListener('resize', onWindowResize);
      clearTimeout(resizeTimer);
      renderer?.destroy();
      renderer = null;
    },
    name: '',
    containerDiv: null,
    canvasDiv: null,
    htmlDiv: null,
    deltaWidthBetweenContainerDivAndCanvasDiv: 0,
    virtualWidth: 0,
    virtualHeight: 0,
    actualWidth: 0,
    actualHeight: 0,
    isTablet: false,
    isAndroid: false,
    isIOS: false,
    isLowResolutionPhone: false,
    resizeHappened: true,
  };

  function recalculateActualDimensions() {
    const container = {
      width: meta.containerDiv?.offsetWidth ?? 0,
      height: meta.containerDiv?.offsetHeight ?? 0,
    };
    const { width, height } = fitStage(container, { width: meta.virtualWidth, height: meta.virtualHeight });
    meta.actualWidth = width;
    meta.actualHeight = height;
    meta.deltaWidthBetweenContainerDivAndCanvasDiv = container.width - width;
    meta.resizeHappened = true;
    renderer?.resize(width, height);
  }

  function onWindowResize() {
    clearTimeout(resizeTimer);
    resizeTimer = setTimeout(recalculateActualDimensions, RESIZE_PAUSE);
  }

  function findElements(name: string) {
    const find = (kind: string) => {
      const id = `${name}-tarnwick-${kind}`;
      const element = document.getElementById(id);
      if (!element) throw new Error(`${kind}Div ('${id}') does not exist.`);
      return element;
    };
    meta.name = name;
    meta.containerDiv = find('container');
    meta.canvasDiv = find('canvas') as HTMLCanvasElement;
    meta.htmlDiv = find('html');
    return meta.canvasDiv;
  }

  return {
    meta,
    isWebGLSupported,
    recalculateActualDimensions,
    init(launch: Pick<LaunchRecord, 'name' | 'width' | 'height'>) {
      logInfo('Tarnwick starts', launch);
      Object.assign(meta, readDevice());
      const stage = chooseStageSize(launch, meta);
      meta.virtualWidth = stage.width;
      meta.virtualHeight = stage.height;
      const canvas = findElements(launch.name);
      recalculateActualDimensions();
      renderer = startRenderer(canvas, meta.actualWidth, meta.actualHeight);
      window.addEventListener('resize', onWindowResize);
    },
  };
}
