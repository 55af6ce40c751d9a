import { fitStyle } from '../../common/textEstimator';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory, createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { HEADING as HEADING_LABEL, SUB_HEADING as SUB_HEADING_LABEL } from '../components';
import { LAND_SIZE, TOP_RING_SIZE } from '../preloaderArt';
import {
  PRELOADER_BOTTOM_RING,
  PRELOADER_LAND,
  PRELOADER_PLANET_LOADING,
  PRELOADER_TOP_RING_BLUE,
  PRELOADER_TOP_RING_GREEN,
} from '../preloaderAssets';
import * as layout from '../preloaderLayout';

/** Builds the loading screen as soon as its art is there. */
export const create = ({ engine }: Context) => {
  const { createSprite, createSvg, createHTMLText } = createCoreFactory({ engine });
  const add = engine.entityApi.addComponent;

  function build(camera: Components['camera'], loader: Components['loader']) {
    const { state, translateX, translateY } = camera;
    const at = ({ x, y }: { x: number; y: number }) => ({ x: translateX(x), y: translateY(y) });
    const label = { layer: layout.TEXT_LAYER, tint: layout.TEXT_COLOUR };
    const maxWidth = state.virtualWidth;

    const background = createSprite({
      id: layout.BG,
      texture: WHITE_PIXEL,
      layer: layout.BG_LAYER,
      scaleX: state.virtualWidth,
      scaleY: state.virtualHeight,
      tint: layout.BG_COLOUR,
    });
    add(background, 'preloadBackground');

    const land = createSvg({
      svgKey: PRELOADER_LAND,
      x: (state.virtualWidth - LAND_SIZE.width) / 2,
      y: state.virtualHeight - LAND_SIZE.height,
      layer: layout.LAND_LAYER,
      alpha: 0,
    });
    add(land, ['preloadBackground', createTween()]);
    engine.entityApi.getComponent(land, 'tween').add({
      target: engine.entityApi.getComponent(land, 'alpha'),
      duration: layout.FADE_DURATION,
      values: { alpha: 1 },
    });

    // A list's own name may be as long as a sentence: on a second line it would lie across the message.
    const widest = maxWidth - 2 * layout.LABEL_MARGIN;
    const title = loader.state.heading;
    const heading = createHTMLText({
      ...label,
      id: layout.HEADING,
      y: layout.LABEL_HEADING_Y,
      text: title,
      style: { ...fitStyle({ engine }, title, layout.LABEL_HEADING_STYLE, widest, camera), maxWidth },
    });
    add(heading, { type: 'preloadLabel', params: { type: HEADING_LABEL } });

    const message = loader.state.loadingMsgsAr?.shift();
    if (message) {
      const subHeading = createHTMLText({
        ...label,
        id: layout.SUB_HEADING,
        y: layout.LABEL_SUB_HEADING_Y,
        text: message,
        style: { ...layout.LABEL_SUB_HEADING_STYLE, maxWidth },
      });
      add(subHeading, { type: 'preloadLabel', params: { type: SUB_HEADING_LABEL } });
    }

    const bottomRing = createSvg({
      id: layout.BOTTOM_RING,
      svgKey: PRELOADER_BOTTOM_RING,
      ...at(layout.BOTTOM_RING_PLACE),
      layer: layout.BOTTOM_RING_LAYER,
      tint: layout.BOTTOM_RING_LOADING_COLOUR,
    });
    add(bottomRing, 'preloadBottomRing');

    const addTopRing = (id: string, svgKey: string, rotation: number, speed: number) => {
      const ring = createSvg({ id, svgKey, ...at(layout.TOP_RING_PLACE), layer: layout.TOP_RING_LAYER });
      const pivot = TOP_RING_SIZE / 2;
      add(ring, [
        'preloadTopRing',
        createTween(),
        createRotation({ rotation, speed, pivotX: pivot, pivotY: pivot }),
      ]);
    };
    addTopRing(layout.BLUE_RING, PRELOADER_TOP_RING_BLUE, 2, 0.05);
    addTopRing(layout.GREEN_RING, PRELOADER_TOP_RING_GREEN, 0, 0.04);

    const { width, height } = layout.PLANET_SIZE;
    const planet = createSprite({
      id: layout.PLANET,
      texture: PRELOADER_PLANET_LOADING,
      ...at(layout.PLANET_PLACE),
      layer: layout.PLANET_LAYER,
    });
    add(planet, [
      'preloadPlanet',
      createTween(),
      createRotation({ speed: 0.01, pivotX: width / 2, pivotY: height / 2 }),
    ]);
  }

  return defineSystem({
    id: 'preloader_creation',
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'camera', component: 'camera' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [],
    system({ loader, camera, dispatch }) {
      const { requiresPreloader, preloaderAssetsLoaded, preloaderCreated } = loader.state;
      if (!requiresPreloader || !preloaderAssetsLoaded || preloaderCreated) return;
      build(camera, loader);
      loader.state.preloaderCreated = true;
      dispatch.preloaderReady({ backgroundColour: layout.BG_COLOUR });
    },
  });
};
