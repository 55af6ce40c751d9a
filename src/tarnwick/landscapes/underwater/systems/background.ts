import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { BG } from '../assets';

const BG_ID = 'UnderwaterBackground';
const BG_LAYER = 1;

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'underwater_background',
    entities: [],
    singleton: [{ name: 'loader', component: 'loader' }],
    system({ loader }) {
      if (loader.state.needsToLaunchView)
        createCoreFactory({ engine }).createSprite({ id: BG_ID, texture: BG, layer: BG_LAYER });
    },
  });
