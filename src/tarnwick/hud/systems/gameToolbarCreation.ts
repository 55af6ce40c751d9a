import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createUIFactory } from '../../ui';
import * as styles from '../gameToolbarStyles';

const HAMBURGER = { right: 100, top: 15 };

export const create = ({ engine, tarnwick }: Context) => {
  const ui = createUIFactory({ engine });

  /** The pause button stands at the right edge, the sound button beside it; both its states share one place. */
  function build({ state }: Components['gameToolbar'], stageWidth: number, isMuted: boolean) {
    const isPhone = tarnwick.meta.isLowResolutionPhone;
    const createButton = isPhone ? ui.createLowResPhoneToolbarButton : ui.createLargeToolbarButton;
    const [width, gap, margin] = isPhone
      ? [
          styles.LOW_RES_PHONE_BTN_WIDTH,
          styles.LOW_RES_PHONE_BTN_PADDING,
          styles.LOW_RES_PHONE_BTN_RIGHT_MARGIN,
        ]
      : [styles.BTN_WIDTH, styles.BTN_PADDING, styles.BTN_RIGHT_MARGIN];
    const nudge = state.needsToNudgeForHamburger ? HAMBURGER : { right: 0, top: 0 };

    const pause = isPhone ? styles.LOW_RES_PHONE_PAUSE_BTN_STYLE : styles.PAUSE_BTN_STYLE;
    const on = isPhone ? styles.LOW_RES_PHONE_SFX_ON_BTN_STYLE : styles.SFX_ON_BTN_STYLE;
    const off = isPhone ? styles.LOW_RES_PHONE_SFX_OFF_BTN_STYLE : styles.SFX_OFF_BTN_STYLE;
    const places = [
      [{ tag: styles.PAUSE_BTN, style: pause, visible: true }],
      [
        { tag: styles.SFX_ON_BTN, style: on, visible: !isMuted },
        { tag: styles.SFX_OFF_BTN, style: off, visible: isMuted },
      ],
    ].filter(([first]) => first && !state.btnsToNotCreate.includes(first.tag));

    places.forEach((buttons, index) => {
      const x = stageWidth - (index * gap + (index + 1) * width + margin + nudge.right);
      const y = state.top + nudge.top;
      const { layer, components } = state;
      for (const { tag, style, visible } of buttons)
        createButton(tag, { style: { ...style, x, y, layer, visible }, components });
    });
  }

  return defineSystem({
    id: 'game_toolbar_creation',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'toolbars', components: ['gameToolbar'] }],
    system({ toolbars, camera, soundEffect }) {
      for (const { gameToolbar } of toolbars) {
        if (gameToolbar.state.initialised) continue;
        gameToolbar.state.initialised = true;
        build(gameToolbar, camera.state.virtualWidth, soundEffect.state.areSoundEffectsMuted);
      }
    },
  });
};
