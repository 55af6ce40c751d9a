import { startView } from '../../testing';
import type { ActivityProps } from '../common/activityProps';
import vaverizaChoice from './index';

/** Plays the real game by frame time, from the press of its play button. */
export async function playVaverizaChoice(props: ActivityProps) {
  const view = startView(vaverizaChoice, { props, soundSeconds: 0.5 });
  await view.launch();
  const game = view.singleton('smcGameState');
  const questions = view.singleton('smcQuestionData');
  const { engine } = view;

  const play = {
    ...view,
    word: () => questions.getCurrentWordStr(),
    /** Words on the cards that can be clicked. */
    cards: () =>
      engine
        .getIDsOfFilteredEntities('smcVaveriza')
        .map((id) => ({ id, ...engine.entityApi.getComponent(id, 'smcVaveriza').state }))
        .filter(({ enabled }) => enabled),
    waitToChoose() {
      for (let tenths = 0; play.cards().length === 0; tenths += 1) {
        if (tenths > 200) throw new Error(`No Vaveriza ever waited: ${JSON.stringify(game.state)}`);
        view.run(0.1);
      }
    },
    /** Clicks the right card or a wrong one. */
    choose(isRight: boolean) {
      play.waitToChoose();
      const card = play.cards().find(({ word }) => (word === play.word()) === isRight);
      if (!card) throw new Error('There is no such card');
      const { x, y } = engine.entityApi.getComponent(card.id, 'position').state;
      view.tap({ x: x + 130, y: y + 120 });
      return card.word;
    },
  };
  return play;
}
