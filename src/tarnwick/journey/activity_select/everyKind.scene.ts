import { key, type Moments, press, wait } from '../../testing/scene';
import { everyKind, sceneProps } from './fixtures';

/** The picture of every kind, under a title that is far too long, in a mission without a chest. */
export const props = sceneProps({
  mission: {
    title: 'The grand tour of sh, ch, th and ph, of silent letters, and of everything else that whispers',
    chest: 'BLANK',
  },
  activities: everyKind,
  referrer: 'pageRefresh',
});

const pages = (count: number) => [
  wait(1),
  ...Array(count)
    .fill([key('ArrowRight'), wait(1)])
    .flat(),
];

export const moments: Moments = {
  'a long title': pages(0),
  'second page': pages(1),
  'third page': pages(2),
  'fourth page': pages(3),
  'last page': pages(5),
  'the title moves on': [wait(1), press(640, 40), wait(3)],
  'the end of the title': [wait(1), press(640, 40), wait(6)],
};
