import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createAvatar } from '../avatar';
import { createCharacterFactory, createLoiter } from '../common';

const AVATAR_ID = 'avcAvatar';
/** Low enough for the highest hat, and for a leap of joy in it. */
const PLACE = { x: 264, y: 648, scale: 0.55 };

export const driver = ({ engine }: Context) =>
  defineSystem({
    id: 'avc_driver',
    entities: [],
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    state: { initialised: false },
    system({ loader, dispatch, state }) {
      if (state.initialised || !loader.state.needsToLaunchView) return;
      createCharacterFactory({ engine }).createCharacter({ id: AVATAR_ID, ...PLACE });
      engine.entityApi.addComponent(AVATAR_ID, [createAvatar(), createLoiter()]);
      dispatch.avatarContainerReady();
      state.initialised = true;
    },
  });
