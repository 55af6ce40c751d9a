import { sineEasing } from '../../../common/easing';
import { type CloudSettings, createClouds } from '../../../common/effects';
import { QUICKSAND_BOLD_AR } from '../../../core/assets/fonts';
import { createCoreFactory, createRotation, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createPartsOf, SLEEP } from '../../common';
import * as art from '../assets';
import {
  BG_LAYER,
  CLOUD_LAYER_BEHIND_CYLINDER,
  CLOUD_LAYER_IN_FRONT_OF_CYLINDER,
  CYLINDER_LAYER,
  MISSION_TITLE_LAYER,
  TITLE_GRADIENT_LAYER,
} from '../constants';
import { MISSION_TITLE, MISSION_TITLE_Y } from '../missionTitle';

const CYLINDER = 'cylinder';
const CYLINDER_PLACE = { x: 122, y: 398 };

const PLANET_SIZE = { width: 407, height: 434 };
const PLANET_ROTATIONAL_SPEED = 0.002; // radians for a sixtieth of a second
const GLOW = { brightest: 0.7, faintest: 0.2, seconds: 1.5 };

const MISSION_TITLE_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 30,
  textColour: '#FFFFFF',
  fontWeight: 'bold',
};

const CLOUDS: CloudSettings = {
  textures: [art.CLOUD],
  count: [2, 7],
  x: [-100, 1500],
  y: [400, 700],
  alpha: [0.6, 0.9],
  scale: [0.3, 1],
  speed: [0.5, 2],
  layers: [CLOUD_LAYER_BEHIND_CYLINDER, CLOUD_LAYER_IN_FRONT_OF_CYLINDER],
};

/** The elder's room, with the portal in its middle and the mission's title above. */
export const background = ({ engine }: Context) => {
  const factory = createCoreFactory({ engine });
  const { addComponent, getComponent } = engine.entityApi;

  /** The right half of the room is the left one in a mirror. */
  function createRoom({ translateX }: Components['camera']) {
    const half = { texture: art.BG_LEFT, layer: BG_LAYER };
    factory.createSprite({ ...half, id: 'bg_left', x: translateX(-128) });
    factory.createSprite({ ...half, id: 'bg_right', x: translateX(1152), scaleX: -1 });
  }

  function createPortal({ translateX, translateY }: Components['camera']) {
    const place = { x: translateX(CYLINDER_PLACE.x), y: translateY(CYLINDER_PLACE.y) };
    factory.createContainer({ id: CYLINDER, ...place, layer: CYLINDER_LAYER });
    const { sprite } = createPartsOf({ engine }, CYLINDER);
    sprite('backRing', { texture: art.BACK_RING, y: 1, layer: 1 });
    const planet = sprite('planet', { texture: art.PLANET, x: 200, y: -100, layer: 10 });
    sprite('front', { texture: art.CYLINDER_FRONT, y: 46, layer: 20 });
    sprite('frontRing', { texture: art.FRONT_RING, y: 50, layer: 30 });
    const glow = sprite('planetGlow', {
      texture: art.PLANET_GLOW,
      x: 130,
      y: -13,
      layer: 40,
      alpha: GLOW.brightest,
    });

    const { width, height } = PLANET_SIZE;
    const middle = { pivotX: width / 2, pivotY: height / 2 };
    addComponent(planet, createRotation({ speed: PLANET_ROTATIONAL_SPEED, ...middle }));
    addComponent(glow, createTween());
    getComponent(glow, 'tween').add({
      target: getComponent(glow, 'alpha'),
      duration: GLOW.seconds,
      values: { alpha: GLOW.faintest },
      props: { repeatCount: 0, reflect: true, ease: sineEasing.easeInOut },
    });
  }

  function createTitle(title: string, stageWidth: number) {
    factory.createText({
      id: MISSION_TITLE,
      text: title,
      style: MISSION_TITLE_STYLE,
      y: MISSION_TITLE_Y,
      layer: MISSION_TITLE_LAYER,
      visible: false,
    });
    addComponent(MISSION_TITLE, ['jasMissionTitle', createTween()]);
    factory.createSprite({
      id: `${MISSION_TITLE}_gradient`,
      texture: art.TITLE_GRADIENT,
      scaleX: stageWidth,
      layer: TITLE_GRADIENT_LAYER,
    });
  }

  return defineSystem({
    id: 'jas_background',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'data', component: 'jasData' },
    ],
    system({ game, camera, data }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      createRoom(camera);
      createPortal(camera);
      createTitle(data.state.mission.title, camera.state.virtualWidth);
      createClouds({ engine }, CLOUDS);
    },
  });
};
