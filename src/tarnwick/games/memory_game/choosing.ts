import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { handled, PIECE, setOpen } from '../common/pieces';
import { blare, createCards } from './board';

/** Turns the cards that the student chooses, and marks them when there are two. */
export const choosing = (context: Context) => {
  const { turn } = createCards(context);

  return defineSystem({
    id: 'mem_choosing',
    singleton: [
      { name: 'game', component: 'memGameState' },
      { name: 'questions', component: 'memQuestionData' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    entities: [{ name: 'cards', components: [...PIECE, 'memCard'] }],
    system({ game, questions, vocalSound, cards }) {
      if (game.state.choiceState !== 'enable') return;
      const onSide = (side: string) => cards.filter(({ memCard }) => memCard.state.side === side);
      for (const card of onSide('down')) setOpen([card], card.tween.isComplete()); // not while it grows
      const { tapped } = handled(onSide('down'));
      if (!tapped) return;
      const { state: chosen } = tapped.memCard;
      chosen.side = 'up';
      turn(tapped.id, true);
      if (chosen.clip) {
        vocalSound.clearPlaylist();
        vocalSound.add(chosen.clip);
        blare(context, tapped.id);
      }

      const [one, other] = onSide('up');
      if (!one || !other) return;
      setOpen(cards, false);
      game.state.choiceState = SLEEP;
      const isPair = one.memCard.state.word === other.memCard.state.word;
      if (isPair) questions.state.foundWord = chosen.word;
      game.setGlobalState(isPair ? 'correctAnswer' : 'wrongAnswer');
    },
  });
};
