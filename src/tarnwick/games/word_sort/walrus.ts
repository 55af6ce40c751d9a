import type { word_sort } from '#art';
import type { AnimationOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { WALRUS } from './assets';

type Move = AnimationOf<(typeof word_sort)['skeletons']['walrus']>;
const FIDGETS: readonly Move[] = ['Watch', 'Correct', 'Wrong', 'DozeOff', 'WakeUp'];

/** On the stage at 1024 by 768, between the columns. */
const PLACE = { x: 512, y: 730, scale: 0.64, layer: 26 };
const WIDEST_CARDS = 350; // there is no room for it between wider ones
const FADE = 0.15; // seconds
const GOES_TO_SLEEP_AFTER = 45; // seconds without a card on its way

export function createWalrus(context: Context, { translateX, translateY }: Components['camera']) {
  const place = { ...PLACE, x: translateX(PLACE.x), y: translateY(PLACE.y) };
  const id = createCoreFactory(context).createSpineAnim({ assetKey: WALRUS, ...place });
  context.engine.entityApi.addComponent(id, 'wsWalrus');
  const spine = context.engine.entityApi.getComponent(id, 'spine');
  for (const move of FIDGETS) {
    spine.setMix({ fromName: 'Idle', toName: move, duration: FADE });
    spine.setMix({ fromName: move, toName: 'Idle', duration: FADE });
  }
  spine.setAnimation({ anim: 'Idle' satisfies Move, loop: true });
}

/** The walrus of the cave watches the cards, is glad or sorry with the student, and dozes off when nobody plays. */
export const walrus = () =>
  defineSystem({
    id: 'ws_walrus',
    entities: [
      { name: 'walruses', components: ['wsWalrus', 'spine', 'visible'] },
      { name: 'cards', components: ['wsCard', 'travel', 'hitTest'] },
    ],
    state: { isCardUnderway: false },
    system({ walruses, cards, state: memory }, dt) {
      const wasUnderway = memory.isCardUnderway;
      memory.isCardUnderway = cards.some(({ travel }) => travel.state.stage === 'underway');
      const hasArrived = (...marks: string[]) =>
        cards.some(
          ({ travel, wsCard }) => travel.state.stage === 'arrived' && marks.includes(wsCard.state.mark),
        );
      const move: Move | undefined = hasArrived('right', 'shown')
        ? 'Correct'
        : hasArrived('wrong')
          ? 'Wrong'
          : memory.isCardUnderway && !wasUnderway
            ? 'Watch'
            : undefined;

      for (const { wsWalrus, spine, visible } of walruses) {
        visible.state.visible = cards.every(({ hitTest }) => hitTest.state.rectWidth <= WIDEST_CARDS);
        const wasAsleep = wsWalrus.state.idleSeconds >= GOES_TO_SLEEP_AFTER;
        wsWalrus.state.idleSeconds = move ? 0 : wsWalrus.state.idleSeconds + dt;
        if (move) {
          const moves: Move[] = wasAsleep ? ['WakeUp', move] : [move];
          moves.forEach((anim, index) => {
            if (index === 0) spine.setAnimation({ anim });
            else spine.addAnimation({ anim });
          });
          spine.addAnimation({ anim: 'Idle' satisfies Move, loop: true });
        } else if (!wasAsleep && wsWalrus.state.idleSeconds >= GOES_TO_SLEEP_AFTER) {
          spine.setAnimation({ anim: 'DozeOff' satisfies Move });
          spine.addAnimation({ anim: 'Dozing' satisfies Move, loop: true });
        }
      }
    },
  });
