import type { sentence_jumble } from '#art';
import type { AnimationOf, SkinOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';

type Skeletons = (typeof sentence_jumble)['skeletons'];
export type MoleMove = AnimationOf<Skeletons['mole']>;

/** On the stage at 1024 by 768, at the edge of the upper box, which hides what is below it. */
const EDGE_Y = 131;
const MOLES: readonly { x: number; scale: number; fur: SkinOf<Skeletons['mole']> }[] = [
  { x: 346, scale: 0.85, fur: 'violet' },
  { x: 490, scale: 1, fur: 'rose' },
  { x: 630, scale: 0.8, fur: 'slate' },
];
const HEAD_LAYER = 90;
const HANDS_LAYER = 110;
const FADE = 0.15; // seconds
const GO_ROUND: readonly MoleMove[] = ['idle', 'listen'];
const FIDGETS: readonly MoleMove[] = ['follow', 'right', 'wrong', 'whole'];

export function createMoles(context: Context, { translateX, translateY }: Components['camera']) {
  const { entityApi } = context.engine;
  const { createSpineAnim } = createCoreFactory(context);
  for (const { x, scale, fur } of MOLES) {
    const place = { x: translateX(x), y: translateY(EDGE_Y), scale, visible: false };
    const head = createSpineAnim({ assetKey: 'mole', layer: HEAD_LAYER, ...place });
    entityApi.getComponent(head, 'spine').setSkin(fur);
    const hands = createSpineAnim({ assetKey: 'moleHands', layer: HANDS_LAYER, ...place });
    for (const id of [head, hands]) {
      entityApi.addComponent(id, 'sjMole');
      const spine = entityApi.getComponent(id, 'spine');
      for (const from of GO_ROUND)
        for (const to of [...GO_ROUND, ...FIDGETS]) {
          spine.setMix({ fromName: from, toName: to, duration: FADE });
          spine.setMix({ fromName: to, toName: from, duration: FADE });
        }
    }
  }
}

/** Tree moles peep over the edge of the upper box: they listen, follow the words and feel with the student. */
export const moles = () =>
  defineSystem({
    id: 'sj_moles',
    singleton: [{ name: 'game', component: 'sjGameState' }],
    entities: [
      { name: 'all', components: ['sjMole', 'spine', 'position', 'visible'] },
      { name: 'words', components: ['sjWord', 'travel', 'position'] },
      { name: 'boxes', components: ['sjTextBox', 'tween'] },
    ],
    state: { isWordUnderway: false },
    system({ game, all, words, boxes, state: memory }) {
      const { state } = game;
      const order = state.moleState;
      if (order === 'come' && !entityQueries.areAllTweensComplete(boxes)) return; // there is no edge yet
      state.moleState = SLEEP;

      const wasUnderway = memory.isWordUnderway;
      memory.isWordUnderway = words.some(({ travel }) => travel.state.stage === 'underway');
      const landed = words.find(
        ({ travel, sjWord }) => travel.state.stage === 'arrived' && sjWord.state.mark !== 'none',
      );
      const isListening = state.vocalState === 'waitForPlaylistComplete';
      const nearest = Math.min(
        ...all.map(({ position }) => Math.abs(position.state.x - (landed?.position.state.x ?? 0))),
      );

      function moveFor(x: number, last: MoleMove): MoleMove | undefined {
        if (order !== SLEEP) return order;
        if (landed?.sjWord.state.mark === 'wrong') return 'wrong';
        if (landed) return Math.abs(x - landed.position.state.x) === nearest ? 'right' : undefined;
        if (memory.isWordUnderway && !wasUnderway) return 'follow';
        if (GO_ROUND.includes(last) && isListening !== (last === 'listen'))
          return isListening ? 'listen' : 'idle';
        return undefined;
      }
      for (const { sjMole, spine, position, visible } of all) {
        // Only the box hides what is below its edge.
        if (sjMole.state.move === 'leave' && spine.haveAllSpineBitsInTrackFinished())
          visible.state.visible = false;
        const move = moveFor(position.state.x, sjMole.state.move);
        if (!move || (sjMole.state.move === 'leave' && move !== 'come')) continue;
        visible.state.visible = true;
        spine.setAnimation({ anim: move, loop: GO_ROUND.includes(move) });
        if (!GO_ROUND.includes(move) && move !== 'leave')
          spine.addAnimation({ anim: 'idle' satisfies MoleMove, loop: true });
        sjMole.state.move = move === 'leave' || move === 'listen' ? move : 'idle';
      }
    },
  });
