import { createAvatar } from '../../../characters/avatar';
import { createCharacterFactory, createLoiter } from '../../../characters/common';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../../../core/helpers/randomUtils';
import { SLEEP } from '../../common';
import { EXTRA_AVATAR_LAYER, EXTRA_AVATAR_POSITIONS } from '../constants';

const PACE = [0.82, 1.18] as const;

/** Places as many friends as the drawn arrangement has room for. */
export const backgroundAvatar = ({ engine }: Context) =>
  defineSystem({
    id: 'jms_background_avatar',
    entities: [{ name: 'figures', components: ['avatar', 'spine'] }],
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'data', component: 'jmsData' },
    ],
    system({ game, camera, data, figures }) {
      // Each has a pace of its own: a crowd that breathes and blinks as one looks like clockwork.
      for (const { spine } of figures)
        if (spine.state.timeScale === 1) spine.setTimeScale(randomDecimalNumber(...PACE));

      if (game.state.backgroundAvatarState !== 'init') return;
      game.state.backgroundAvatarState = SLEEP;
      // Ids come from the page: one that is taken, by the same friend or by anything else, stands there already.
      const ids = [...new Set(data.getExtraUsers().map(({ userID }) => userID))];
      const friends = ids.filter((id) => !engine.hasEntity(id));
      chooseRandomElement(EXTRA_AVATAR_POSITIONS).forEach(({ x, y, scale }, slot) => {
        const id = friends[slot];
        if (id === undefined) return;
        createCharacterFactory({ engine }).createCharacter({
          id,
          x: camera.translateX(x),
          y: camera.translateY(y),
          scale,
          layer: EXTRA_AVATAR_LAYER,
        });
        engine.entityApi.addComponent(id, [createAvatar(id), createLoiter()]);
      });
    },
  });
