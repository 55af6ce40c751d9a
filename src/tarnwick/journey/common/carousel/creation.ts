import { SLEEP } from '../../../common/orders';
import { createChild, createCoreFactory, createHitTest, createTween } from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createKeyChoice, createUIFactory, type IconRecord } from '../../../ui';
import { named } from '../scene';
import * as parts from './settings';

const SHADOW = { enabled: true, blur: 5, distance: 10, rotation: 45, shadowOnly: true };

/** Builds the strip, which the scene then fills, and the buttons that turn its pages. */
export const createBuilder = (settings: parts.CarouselSettings) => {
  const { prefix, strip, hotSpot, buttons, layOut, hasHomeButton } = settings;
  const shapes = parts.carouselShapes(prefix);

  return ({ engine }: Context) => {
    const factory = createCoreFactory({ engine });
    const ui = createUIFactory({ engine });
    const { addComponent, getComponent } = engine.entityApi;

    function createPageButton(
      id: string,
      name: 'PrevBtn' | 'NextBtn',
      icon: IconRecord,
      x: number,
      y: number,
    ) {
      const style = { icon, x, y, layer: buttons.layer, visible: false, invertedColours: true };
      ui.createFixedIconButton(id, { style }, shapes.NAV_BTN_DIMENSIONS);
      addComponent(id, named(prefix, name));

      const { svgKey } = shapes.NAV_BTN_DIMENSIONS.svgs.stroke;
      const shadow = factory.createSvg({ id: `${id}_shadow`, svgKey, tint: '#000000', layer: -10 });
      addComponent(shadow, [createChild(id), 'renderFilter']);
      getComponent(shadow, 'renderFilter').updateDropShadow(SHADOW);
    }

    function createHomeButton({ virtualWidth, virtualHeight }: Components['camera']['state']) {
      const { HOME_BTN_DIMENSIONS, HOME_ICON } = shapes;
      const x = (virtualWidth - HOME_BTN_DIMENSIONS.width) / 2;
      const places = { homeX: x, onStageY: virtualHeight - 90, offStageY: virtualHeight + 100 };
      const look = { icon: HOME_ICON, iconY: 25, invertedColours: true, layer: buttons.layer };
      const style = { ...look, x, y: places.offStageY };
      ui.createFixedIconButton(parts.HOME_BTN, { style }, HOME_BTN_DIMENSIONS);
      addComponent(parts.HOME_BTN, [
        { type: 'jmsHomeBtn', params: places },
        createKeyChoice('Home', { isRound: true, isAside: true }),
      ]);
    }

    return defineSystem({
      id: `${prefix}_nav_container_creation`,
      entities: [],
      singleton: [
        { name: 'game', component: named(prefix, 'GameState') },
        { name: 'nav', component: named(prefix, 'NavData') },
        { name: 'camera', component: 'camera' },
      ],
      system({ game, nav, camera }) {
        if (game.state.navContainerState !== 'init') return;
        game.state.navContainerState = SLEEP;
        const { virtualWidth } = camera.state;
        Object.assign(nav.state, layOut(virtualWidth));

        factory.createContainer({
          id: parts.NAV_CONTAINER,
          x: strip.restX,
          y: camera.translateY(strip.y),
          layer: strip.layer,
        });
        addComponent(parts.NAV_CONTAINER, [named(prefix, 'NavContainer'), createTween()]);

        const area = { width: virtualWidth, height: hotSpot.height, ignoreDepth: true };
        factory.createContainer({
          id: parts.NAV_BTN_HOT_SPOT,
          y: camera.translateY(hotSpot.y),
          layer: strip.layer,
        });
        addComponent(parts.NAV_BTN_HOT_SPOT, [
          named(prefix, 'NavBtnHotSpot'),
          createHitTest({ type: TYPE_RECT, ...area }),
        ]);

        const margin = parts.NAV_BTN_X_BUFFER_FROM_EDGE_OF_SCREEN;
        const right = virtualWidth - (shapes.NAV_BTN_DIMENSIONS.width + margin);
        const y = camera.translateY(buttons.y);
        createPageButton(parts.PREV_BTN, 'PrevBtn', shapes.PREV_ICON, margin, y);
        createPageButton(parts.NEXT_BTN, 'NextBtn', shapes.NEXT_ICON, right, y);
        if (hasHomeButton) createHomeButton(camera.state);
      },
    });
  };
};
