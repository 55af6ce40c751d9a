import { cubicEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { picture } from './assets';
import { INK } from './panelPictures';

/** One for each level of trust, from caught to let in. The first and the last are caps without a middle. */
const LIGHTS = [
  { x: 8, width: 0, colour: '#ff0000' },
  { x: 42, width: 230, colour: '#ff0000' },
  { x: 309.5, width: 230, colour: '#ffff00' },
  { x: 577, width: 230, colour: '#00ff00' },
  { x: 841, width: 0, colour: '#00ff00' },
];
const Y = 8;
const SCALE = 0.5;
const END_WIDTH = 13; // at this scale
const LAYERS = { backing: 15, light: 20 };

const FADE_SECONDS = 0.1;
const BLINK = { delay: 0.15, duration: 0.2, times: 4, ease: cubicEasing.easeIn };
const DIMMED = '#666666';

/** Each tube is a backing and its light, of two ends and a stretched middle. */
export function buildTrustLights({ engine }: Pick<Context, 'engine'>, panel: string) {
  const { sprite } = createPartsOf({ engine }, panel);
  for (const [trustLevel, { x, width, colour }] of LIGHTS.entries()) {
    const end = { backing: picture('ui_bar_backing_end.png'), light: picture('ui_bar_light_end.png') };
    const middle = {
      backing: picture('ui_bar_backing_middle.png'),
      light: picture('ui_bar_light_middle.png'),
    };
    const pieces = {
      left: { textures: end, x, scaleX: SCALE },
      middle: { textures: middle, x: x + END_WIDTH, scaleX: width },
      right: { textures: end, x: x + width + 2 * END_WIDTH, scaleX: -SCALE },
    };
    for (const [name, { textures, ...place }] of Object.entries(pieces)) {
      const shape = { ...place, y: Y, scaleY: SCALE };
      const id = `trust${trustLevel}_${name}`;
      sprite(`${id}_backing`, { ...shape, texture: textures.backing, tint: INK, layer: LAYERS.backing });
      const light = { texture: textures.light, tint: colour, layer: LAYERS.light, alpha: 0 };
      engine.entityApi.addComponent(sprite(id, { ...shape, ...light }), [
        { type: 'cpTrustMeterLight', params: { trustLevel } },
        createTween(),
      ]);
    }
  }
}

/** Lit up to the trust of the guard; the last of them blinks when it has changed. */
export const trustMeter = (context: Context) => {
  const motions = createMotions(context);
  return defineSystem({
    id: 'cp_trust_meter',
    singleton: [{ name: 'game', component: 'cpGameState' }],
    entities: [{ name: 'lights', components: ['cpTrustMeterLight', 'tween', 'alpha', 'tint'] }],
    system({ game: { state }, lights }) {
      if (state.trustMeterState === SLEEP) return;
      state.trustMeterState = SLEEP;
      for (const { id, cpTrustMeterLight, tween, alpha } of lights) {
        const { trustLevel } = cpTrustMeterLight.state;
        const values = { alpha: trustLevel <= state.trust ? 1 : 0 };
        tween.add({ target: alpha, duration: FADE_SECONDS, values, props: { ease: cubicEasing.easeIn } });
        if (trustLevel === state.trust) motions.flashTint(id, DIMMED, BLINK);
      }
    },
  });
};
