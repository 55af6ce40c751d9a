import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { whackProps } from './fixtures';

export const options = { soundSeconds: 1 };
export const props = whackProps(
  { sound: 'sh', wrong: ['ch', 's', 'h'], mirrored: 'sh' },
  { sound: 'igh', wrong: ['ng', 'ee', 'a_e'], mirrored: 'igh' },
  { sound: 'b', wrong: ['d', 'p'], mirrored: 'b' },
);

const cardsOf = (view: Parameters<Step>[0], isRight: boolean) =>
  view.engine
    .getIDsOfFilteredEntities('wamVaveriza')
    .filter((id) => view.component(id, 'hitTest').state.enabled)
    .filter((id) => view.component(id, 'wamVaveriza').state.isCorrect === isRight);
/** Whacks right cards, or wrong ones, as soon as they come up. */
const whack =
  (isRight: boolean, times = 1): Step =>
  (view) => {
    const isOver = () => view.singleton('wamQuestionData').isOutOfLives();
    for (let left = times; left > 0 && !isOver(); ) {
      view.run(0.1);
      const [card] = cardsOf(view, isRight);
      if (!card) continue;
      view.tap(card);
      left -= 1;
    }
  };

const howToPlay = [wait(3.2)];
const answer = [...howToPlay, pressOn('popupSkipBtn'), wait(0.8)];
const level = [...answer, wait(5.5)];
const rightCard = [...level, whack(true), wait(0.15)];
const gameOver = [...level, whack(false, 3)];
const allDone = [...level, whack(true, 9), wait(5.8)];

export const moments: Moments = {
  opening: [wait(0.2)],
  'the clearing comes': [wait(1.6)],
  'how to play': howToPlay,
  'the sound': answer,
  cards: [...level, wait(6.5)],
  'a right card': rightCard,
  'a wrong card': [...level, whack(false), wait(0.1)],
  'level done': [...level, whack(true, 3), wait(0.5)],
  'the last heart': gameOver,
  'game over': [...gameOver, wait(3.6)],
  'game complete': [...allDone, wait(4)],
};
