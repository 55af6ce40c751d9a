import { createInlineSVGsForObj } from '../../../ui';
import { createBreadcrumbBuilder, createBreadcrumbUpdater } from './breadcrumbs';
import { createBuilder } from './creation';
import { type CarouselSettings, carouselShapes } from './settings';
import { createTurner } from './turning';

export { type Breadcrumb, carouselComponents } from './components';
export { type Pages, pageHelpers, pageState, setPageBounds } from './pages';
export { type CarouselSettings, HOME_BTN, NAV_CONTAINER, NEXT_BTN, PREV_BTN } from './settings';

/**
 * A strip of cards that turns page by page. The scene registers `carouselComponents` and a singleton `jmsNavData` ("jms"
 * stands for its prefix). It places the four systems in its run order, sets `navContainerState` to "init" once, and to
 * "checkForDrag" while pages may be turned.
 */
export const createCarousel = (settings: CarouselSettings) => ({
  creation: createBuilder(settings),
  turning: createTurner(settings),
  breadcrumbCreation: createBreadcrumbBuilder(settings),
  breadcrumbUpdater: createBreadcrumbUpdater(settings),
  assets: Object.values(carouselShapes(settings.prefix)).flatMap(createInlineSVGsForObj),
});
