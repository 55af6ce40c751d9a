import { createPartsOf } from '../../common/parts';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';

/** Seconds. */
const HALF_A_TURN = 0.08;
const AT_ONCE = 0.001;

const BACK = 'back';
const FRONT = 'front';

type Faces = {
  width: number;
  height: number;
  back: string;
  front: string;
  /** The way in which a turning card gets narrow and wide again. */
  along: 'x' | 'y';
  sound: string;
};

/** Cards with two sides, by the ids of their entities. */
export function createTurningCards({ engine }: Pick<Context, 'engine'>, faces: Faces) {
  const { getComponent, addComponent } = engine.entityApi;
  const { along } = faces;
  const middle = (along === 'x' ? faces.width : faces.height) / 2;

  /** Towards the middle line, or out from it. */
  function squeeze(side: string, size: 0 | 1, delay: number) {
    const tween = getComponent(side, 'tween');
    const [scale, position] = [getComponent(side, 'scale'), getComponent(side, 'position')];
    const time = { duration: HALF_A_TURN, props: { delay } };
    tween.add({ target: scale, values: { [along]: size }, ...time });
    tween.add({ target: position, values: { [along]: (1 - size) * middle }, ...time });
    const target = getComponent(side, 'alpha');
    tween.add({ target, values: { alpha: size }, duration: AT_ONCE, props: { delay: HALF_A_TURN } });
  }

  return {
    /** Gives a card its sides. It lies face down; what is on its front goes with the part that this answers. */
    dress(card: string) {
      const parts = createPartsOf({ engine }, card);
      const front = parts.sprite(FRONT, { texture: faces.front, alpha: 0 });
      for (const side of [parts.sprite(BACK, { texture: faces.back }), front])
        addComponent(side, createTween());
      return front;
    },

    backOf: (card: string) => `${card}_${BACK}`,

    turn(card: string, isFaceUp: boolean) {
      const [hidden, shown] = isFaceUp ? [BACK, FRONT] : [FRONT, BACK];
      const [going, coming] = [`${card}_${hidden}`, `${card}_${shown}`];
      for (const side of [going, coming]) getComponent(side, 'tween').clearAll();
      getComponent(coming, 'scale').state[along] = 0;
      getComponent(coming, 'position').state[along] = middle;
      getComponent(coming, 'alpha').state.alpha = 0;
      squeeze(going, 0, 0);
      squeeze(coming, 1, HALF_A_TURN);
      engine.getSingleton('soundEffect').add({ assetKey: faces.sound });
    },
  };
}
