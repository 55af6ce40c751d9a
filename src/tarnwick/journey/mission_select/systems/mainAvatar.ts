import { createAvatar } from '../../../characters/avatar';
import { createCharacterFactory, createLoiter } from '../../../characters/common';
import { createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { SLEEP } from '../../common';
import { MISSION } from '../cards/cardShapes';
import * as place from '../constants';

const MAIN_AVATAR = 'mainAvatar';

/** The student, between the first and the second open card, who stays while the missions move past. */
export const mainAvatar = ({ engine }: Context) =>
  defineSystem({
    id: 'jms_main_avatar',
    entities: [],
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'nav', component: 'jmsNavData' },
      { name: 'data', component: 'jmsData' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, nav, data, camera }) {
      if (game.state.mainAvatarState !== 'init') return;
      game.state.mainAvatarState = SLEEP;
      const { xPosOfFirst, widthPerGap } = nav.state;
      const [x, y] = data.hasDiag()
        ? [camera.translateX(place.MAIN_AVATAR_X_WHEN_HAS_DIAG), place.MAIN_AVATAR_Y_WHEN_HAS_DIAG]
        : [xPosOfFirst + MISSION.width + widthPerGap / 2, place.MAIN_AVATAR_Y_WHEN_NO_DIAG];
      createCharacterFactory({ engine }).createCharacter({
        id: MAIN_AVATAR,
        x,
        y: camera.translateY(y),
        scale: place.MAIN_AVATAR_SCALE,
        layer: place.MAIN_AVATAR_LAYER,
      });
      engine.entityApi.addComponent(MAIN_AVATAR, [
        createAvatar(),
        createLoiter(),
        'jmsMainAvatar',
        createTween(),
      ]);
    },
  });
