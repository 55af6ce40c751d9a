import { backEasing, bounceEasing, expoEasing } from '../../../common/easing';
import { burst, endTrail, PUFFS, playOneOf, startTrail } from '../../../common/effects';
import type { Point } from '../../../common/pointHelpers';
import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { PIECE } from '../pieces';

const SWOLLEN = 1.2;
const ABOVE = 50; // layers: over neighbours that lie on layers of their own

export const TRAVELLER = [...PIECE, 'travel'] as const;
export type Traveller = EntityView<(typeof TRAVELLER)[number]>;

type Sounds = { oneOf: readonly string[]; volume: number };
type Look = {
  /** Behind and before the pieces at rest. */
  puffLayer: number;
  trailLayer: number;
  sounds: Record<'pop' | 'whoosh' | 'clunk', Sounds>;
  /** Of growing, and of shrinking back; of the way between. */
  seconds: { grow: number; move: number };
};

const sizeOf = ({ hitTest: { state } }: Pick<Traveller, 'hitTest'>) => ({
  width: state.rectWidth,
  height: state.rectHeight,
});

/** Where the corner lies of what has grown about its middle. */
function cornerOfSwollen(piece: Traveller, { x, y }: Point) {
  const { width, height } = sizeOf(piece);
  return { x: x - ((SWOLLEN - 1) * width) / 2, y: y - ((SWOLLEN - 1) * height) / 2 };
}

/**
 * Pieces that fly with dust and sparkles: they grow as they leave their place and shrink as they lie down. The game
 * calls `lift` when a drag begins and `send` when it knows where a piece has to go. Its system list has `land`, before
 * whatever answers to a piece that has arrived.
 */
export function createTravel({ puffLayer, trailLayer, sounds, seconds: { grow, move } }: Look) {
  const play = ({ engine }: Context, { oneOf, volume }: Sounds, delay = 0) =>
    playOneOf(engine.getSingleton('soundEffect'), oneOf, { volume, delay });
  const puff = (context: Context, piece: Traveller) =>
    burst(context, { ...piece.position.state, ...sizeOf(piece), layer: puffLayer, kinds: [PUFFS] });

  function takeOff(context: Context, piece: Traveller) {
    for (const kind of ['position', 'scale'] as const) piece.tween.clearAllForComp(kind);
    piece.layer.state.layer = piece.piece.state.homeLayer + ABOVE;
    play(context, sounds.pop);
    puff(context, piece);
    startTrail(context, piece.id, { ...sizeOf(piece), layer: trailLayer });
  }
  function growBy({ tween, scale }: Traveller, ease: typeof expoEasing.easeOut) {
    tween.add({ target: scale, duration: grow, values: { x: SWOLLEN, y: SWOLLEN }, props: { ease } });
  }

  return {
    lift(context: Context, piece: Traveller) {
      takeOff(context, piece);
      growBy(piece, expoEasing.easeOut);
      piece.travel.state.stage = 'inHand';
    },

    /** From where it lies, or out of the hand. */
    send(context: Context, piece: Traveller, to: Point) {
      const { position, scale, tween, travel } = piece;
      const isInHand = travel.state.stage === 'inHand';
      const delay = isInHand ? 0 : grow;
      const soft = { ease: bounceEasing.easeOut };
      tween.clearAllForComp('scale');
      if (!isInHand) {
        takeOff(context, piece);
        growBy(piece, soft.ease);
        const values = cornerOfSwollen(piece, position.state);
        tween.add({ target: position, duration: grow, values, props: soft });
      }
      const way = { delay, ease: expoEasing.easeInOut };
      tween.add({ target: position, duration: move, values: cornerOfSwollen(piece, to), props: way });
      const late = { ...soft, delay: delay + move };
      tween.add({ target: scale, duration: grow, values: { x: 1, y: 1 }, props: late });
      tween.add({ target: position, duration: grow, values: { x: to.x, y: to.y }, props: late });
      play(context, sounds.whoosh, delay);
      travel.state.stage = 'underway';
    },

    /** Home, without growing. */
    sendBack(context: Context, piece: Traveller) {
      const { homeX, homeY } = piece.piece.state;
      takeOff(context, piece);
      play(context, sounds.whoosh);
      const props = { ease: backEasing.easeIn };
      piece.tween.add({
        target: piece.position,
        duration: move,
        values: { x: homeX, y: homeY },
        props,
      });
      piece.travel.state.stage = 'underway';
    },

    land: (context: Context) =>
      defineSystem({
        id: 'travel_landing',
        entities: [{ name: 'pieces', components: [...TRAVELLER] }],
        system({ pieces }) {
          for (const piece of pieces) {
            const { travel, tween, layer } = piece;
            if (travel.state.stage === 'arrived') travel.state.stage = 'atRest';
            if (travel.state.stage !== 'underway' || tween.hasTweenForComp('position')) continue;
            travel.state.stage = 'arrived';
            layer.state.layer = piece.piece.state.homeLayer;
            endTrail(context, piece.id);
            puff(context, piece);
            play(context, sounds.clunk);
          }
        },
      }),
  };
}
