import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { named } from '../scene';
import { BREADCRUMB_X_BUFFER, type CarouselSettings, carouselShapes } from './settings';

const CURRENT_ALPHA = 1;
const OTHER_ALPHA = 0.2;

/** One dot a page, in a row about the middle; none for a single page. */
export const createBreadcrumbBuilder =
  ({ prefix, breadcrumbs }: CarouselSettings) =>
  ({ engine }: Context) => {
    const { width, svgs } = carouselShapes(prefix).BREADCRUMB_BTN_DIMENSIONS;
    const step = width + BREADCRUMB_X_BUFFER;

    return defineSystem({
      id: `${prefix}_breadcrumb_creation`,
      singleton: [
        { name: 'nav', component: named(prefix, 'NavData') },
        { name: 'camera', component: 'camera' },
      ],
      entities: [{ name: 'dots', components: [named(prefix, 'Breadcrumb')] }],
      system({ nav, camera, dots }) {
        const { numBreadcrumbs, numBreadcrumbsUpdated } = nav.state;
        if (!numBreadcrumbsUpdated) return;
        nav.state.numBreadcrumbsUpdated = false;
        engine.entityApi.destroyAllEntitiesInList(dots);
        if (numBreadcrumbs < 2) return;
        const rowWidth = numBreadcrumbs * step - BREADCRUMB_X_BUFFER;
        for (let index = 0; index < numBreadcrumbs; index++) {
          const dot = createCoreFactory({ engine }).createSvg({
            svgKey: svgs.backing.svgKey,
            x: (camera.state.virtualWidth - rowWidth) / 2 + index * step,
            y: camera.translateY(breadcrumbs.y),
            layer: breadcrumbs.layer,
          });
          engine.entityApi.addComponent(dot, { type: named(prefix, 'Breadcrumb'), init: index });
        }
      },
    });
  };

export const createBreadcrumbUpdater =
  ({ prefix }: CarouselSettings) =>
  () =>
    defineSystem({
      id: `${prefix}_breadcrumb_updater`,
      singleton: [{ name: 'nav', component: named(prefix, 'NavData') }],
      entities: [{ name: 'dots', components: [named(prefix, 'Breadcrumb'), 'alpha'] }],
      system({ nav, dots }) {
        const current = nav.getCurrentBreadcrumbIndex();
        for (const dot of dots) {
          const { index } = dot[named(prefix, 'Breadcrumb')].state;
          dot.alpha.state.alpha = index === current ? CURRENT_ALPHA : OTHER_ALPHA;
        }
      },
    });
