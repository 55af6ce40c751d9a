import { spelling_diagnostic, zozirezi } from '#art';
import { type AnimationOf, artOf, type TextureOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { isPictured, ZOZIREZI } from '../../popups';

export const REEF_ASSETS = artOf(spelling_diagnostic, zozirezi);

/** In the 1024 by 768 layout. */
const REEF = {
  texture: 'readingReef.png' satisfies TextureOf<typeof spelling_diagnostic>,
  x: -128,
  layer: 2, // over the open sea
};
const FRIEND = { id: 'friend', assetKey: 'zozirezi', x: 512, y: 604, scale: 0.35, layer: 20 } as const;

type Move = AnimationOf<(typeof zozirezi)['skeletons']['zozirezi']>;
const MOVES = {
  idle: ['Idle'],
  listens: ['Listen', 'ListenIdle'],
  writes: ['WriteIdle'],
} as const satisfies Record<string, readonly Move[]>;
const FADE_SECONDS = 0.4;

/** What the word asks of the child, a friend does too: she listens and writes. She never looks at the answer. */
export const reef = (context: Context) => {
  const { entityApi } = context.engine;

  function build(camera: Components['camera']) {
    const { createSprite, createSpineAnim } = createCoreFactory(context);
    createSprite({ ...REEF, x: camera.translateX(REEF.x) });
    createSpineAnim({ ...FRIEND, x: camera.translateX(FRIEND.x), y: camera.translateY(FRIEND.y) });
    const names = Object.values(MOVES).flat();
    const spine = entityApi.getComponent(FRIEND.id, 'spine');
    for (const fromName of names)
      for (const toName of names) spine.setMix({ fromName, toName, duration: FADE_SECONDS });
  }

  function act(doing: keyof typeof MOVES) {
    const spine = entityApi.getComponent(FRIEND.id, 'spine');
    const [first, ...rest] = MOVES[doing];
    spine.setAnimation({ anim: first, loop: rest.length === 0 });
    for (const anim of rest) spine.addAnimation({ anim, loop: true });
  }

  return defineSystem({
    id: 'sd_reef',
    entities: [{ name: 'popups', components: ['popup'] }],
    singleton: [
      { name: 'game', component: 'sdGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'loader', component: 'loader' },
    ],
    state: { doing: '' as '' | keyof typeof MOVES },
    system({ game, camera, loader, popups, state: friend }) {
      if (loader.state.needsToLaunchView) build(camera);
      else if (!context.engine.hasEntity(FRIEND.id)) return;
      entityApi.getComponent(FRIEND.id, 'visible').state.visible = !isPictured(popups, ZOZIREZI);
      const { vocalState, userInputState } = game.state;
      const isHeard = vocalState === 'waitForPlaylistComplete';
      const isAsked = userInputState === 'waitForCheckBtnClick';
      const doing = isHeard ? 'listens' : isAsked ? 'writes' : friend.doing || 'idle';
      if (doing === friend.doing) return;
      friend.doing = doing;
      act(doing);
    },
  });
};
