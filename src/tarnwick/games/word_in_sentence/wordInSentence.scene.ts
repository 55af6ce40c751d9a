import { type Moments, press, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({
  words: [
    word('story', 'The dragon reads a story to the queen.'),
    word('whale', 'A friendly whale sang to the ship.'),
    word('house', 'The fox has found the house in the wood.'),
    word('moon', 'We flew to the moon and back.'),
    word('incomprehensible', 'Its letter was incomprehensible.'),
    word("didn't", `"I didn't do it," said the bear, and it went on to wait for a fish that might bite.`),
  ],
  seed: 7,
});

const CARD = 'heroWord';
const place = (view: Parameters<Step>[0]) => view.engine.getIDsOfFilteredEntities('ssDestWord')[0] ?? '';
const carry =
  (to: Parameters<Parameters<Step>[0]['moveTo']>[0]): Step =>
  (view) => {
    view.press(CARD);
    view.moveTo(to);
    view.run(0.1);
  };
const drop: Step = (view) => view.drag(CARD, place(view));

const look = [wait(0.5), pressOn('popupSkipBtn'), wait(4)];
const answered = [...look, drop, wait(0.1)];
const next = [...answered, wait(4), press(640, 500), wait(0.55)];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  look,
  'a pulled card': [...look, carry({ x: 700, y: 500 })],
  'a card on its way': [...look, carry({ x: 700, y: 590 })],
  'over its place': [...look, (view) => carry(place(view))(view)],
  answered,
  'read aloud': [...answered, wait(4)],
  'the page turns': next,
  'the next page': [...next, wait(4)],
};
