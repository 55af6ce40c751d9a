import {
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
} from '../core/componentFactories';
import { TYPE_RECT } from '../core/components/hitTestTypes';
import type { Context } from '../core/context';
import type { ComponentRequest } from '../core/declare';
import { BACK_BTN_CONTAINER } from './uiConstants';

type BackBtnRequest = { id: string; components?: readonly ComponentRequest[]; layer?: number };

/** The tab "Back" in the stage's top left corner. It has no tag: read the `click` of its id. */
export const createUIBackBtnFactory = ({ engine }: Pick<Context, 'engine'>) => ({
  createUIBackBtn({ id, components = [], layer }: BackBtnRequest) {
    const { width, height } = BACK_BTN_CONTAINER;
    createCoreFactory({ engine }).createContainer({ id, layer });
    engine.entityApi.addComponent(id, [
      ...components,
      'uiBackBtn',
      createClick(),
      createHitTest({ type: TYPE_RECT, width, height }),
      createCustomCursor('pointer'),
    ]);
  },
});
