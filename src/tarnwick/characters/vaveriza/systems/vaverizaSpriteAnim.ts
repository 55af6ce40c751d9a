import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { logWarning } from '../../../core/logger';
import { entityQueries } from '../../../ui';
import * as poses from '../../common/characterPoses';
import { VAVERIZA_CARD } from '../assets';
import { MOVE_SPEED, MOVES, type Move, SNIFF_SPEED } from '../frames';

type Part = EntityView<'vaverizaPart' | 'child' | 'animation'>;

const MOVE_OF_POSE: Partial<Record<string, Move>> = {
  [poses.ENTER]: 'enter',
  [poses.WON_POINT]: 'correct',
  [poses.LOST_POINT]: 'wrong',
  [poses.LOITER]: 'loiter',
  [poses.EXIT]: 'exit',
};
/** These are heard, not seen. */
const WITHOUT_MOVE: readonly string[] = [poses.WON_GAME, poses.TIED_GAME, poses.LOST_GAME];

const CARD_AT_REST = VAVERIZA_CARD[1] ?? '';

/** Moves a Vaveriza when its pose changes and notes when the move is over. */
export const create = ({ engine }: Context) => {
  function start(move: Move, { state }: Components['vaveriza'], parts: readonly Part[]) {
    const speed = state[`${move}AnimSpeed`] ?? (move === 'loiter' ? SNIFF_SPEED : MOVE_SPEED);
    const [first, ...rest] = MOVES[move];
    for (const { animation } of parts) {
      animation.play({ ...first, speed });
      for (const next of rest) animation.addToQueue({ ...next, speed });
    }
    state[`${move}AnimStarted`] = true;
    state[`${move}AnimComplete`] = false;
  }

  return defineSystem({
    id: 'vaverizaSpriteAnim',
    entities: [
      { name: 'vaverizas', components: ['vaveriza', 'character'] },
      { name: 'parts', components: ['vaverizaPart', 'child', 'animation'] },
      { name: 'sniffers', components: ['vaverizaFace', 'vaverizaPart', 'child', 'animation'] },
      { name: 'antlers', components: ['vaverizaAntlers', 'vaverizaPart', 'child', 'animation'] },
      { name: 'cards', components: ['vaverizaCard', 'child', 'texture'] },
    ],
    system({ vaverizas, parts, sniffers, antlers, cards, isPaused }) {
      if (isPaused) return;
      for (const { id, vaveriza, character } of vaverizas) {
        const own = entityQueries.getAllChildEntitiesForParent(id, parts);
        const hasFinished = own.every(({ animation }) => animation.state.finished);
        const { pose, updated } = character.state;
        const move = MOVE_OF_POSE[pose];

        if (pose === poses.DELETE) engine.entityApi.destroy(id);
        else if (!updated) {
          if (!move || !hasFinished) continue;
          vaveriza.state[`${move}AnimComplete`] = true;
          if (move === 'wrong') character.playExit();
          if (move === 'exit') character.state.pose = poses.DELETE;
        } else if (move) {
          const moving = move === 'loiter' ? [...sniffers, ...antlers] : parts;
          start(move, vaveriza, entityQueries.getAllChildEntitiesForParent(id, moving));
        } else if (pose === poses.IDLE) {
          if (!hasFinished) for (const { animation } of own) animation.pause();
          for (const { texture } of entityQueries.getAllChildEntitiesForParent(id, cards))
            texture.updateTexture(CARD_AT_REST);
        } else if (!WITHOUT_MOVE.includes(pose)) logWarning('Character pose not implemented:', pose);
      }
    },
  });
};
