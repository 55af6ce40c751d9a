import { drag, type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({
  words: ['sledge', 'bear', 'parka', 'mitten', 'frost', 'whale', 'husky', 'glacier', "don't"],
  extras: REQUIRED_EXTRAS,
  seed: 7,
});

/** Taps the card that comes next, or the last of all. */
const sort =
  (isRight: boolean): Step =>
  ({ engine, tap }) => {
    const cards = engine
      .getIDsOfFilteredEntities('wsCard')
      .map((id) => ({ id, ...engine.entityApi.getComponent(id, 'wsCard').state }))
      .filter(({ slot }) => slot < 0)
      .sort((a, b) => (a.word.toLowerCase() < b.word.toLowerCase() ? -1 : 1));
    tap(cards.at(isRight ? 0 : -1)?.id ?? '');
  };
const board = [wait(0.5), pressOn('popupSkipBtn'), wait(3)];
const three = [...board, ...[1, 2, 3].flatMap(() => [sort(true), wait(0.9)])];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  'cards fall in': board.slice(0, 2),
  board,
  'three in order': three,
  'a right one flies': [...three, sort(true)],
  'a wrong one': [...three, sort(false)],
  'two wrong ones': [...three, sort(false), wait(3), sort(false), wait(1.5)],
  'in the hand': [
    ...board,
    (view) => {
      view.press(view.engine.getIDsOfFilteredEntities('wsCard')[2] ?? '');
      for (const x of [420, 500, 560, 600]) view.moveTo({ x, y: 350 });
    },
    wait(0.3),
  ],
  'let go at the left': [...board, drag([380, 305], [450, 500])],
  'the board is full': [...board, ...props.wordGameContent.words.flatMap(() => [sort(true), wait(0.9)])],
  'nobody plays': [...board, wait(46)],
};
