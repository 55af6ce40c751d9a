import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { props as arcadeProps, buyPlay, openLevel, shootAt } from './fixtures';

export const props = { ...arcadeProps, cheatsEnabled: true }; // Space leads on to the next level

const play: Step = (view) => buyPlay(view);
const level = (world: number, num: number): Step[] => [
  wait(0.5),
  play,
  (view) => openLevel(view, world, num),
  wait(0.3),
];

const shoot =
  (x: number, y: number): Step =>
  (view) =>
    shootAt(view, { x, y });

const won = [wait(0.5), play, shoot(338, 470), wait(3), shoot(618, 400)];

export const moments: Moments = {
  'main menu': [wait(0.5)],
  instructions: [wait(0.5), pressOn('instructionsBtn'), wait(0.3)],
  'secret code': [wait(0.5), pressOn('secretCodesBtn'), wait(0.3)],
  'want to play?': [wait(0.5), pressOn('playGameBtn'), wait(0.5)],
  'first level': [wait(0.5), play, wait(0.5)],
  'first shot': [wait(0.5), play, shoot(338, 470), wait(0.1)],
  'first splash': [wait(0.5), play, shoot(338, 470), wait(0.7)],
  'level complete': [...won, wait(9)],
  'three stars': [...won, wait(5.1)],
  'level failed': [
    wait(0.5),
    play,
    ...Array(5)
      .fill([shoot(700, 600), wait(0.5)])
      .flat(),
    wait(14),
  ],
  paused: [wait(0.5), play, wait(0.5), pressOn('pauseBtn'), wait(0.5)],
  'world 1': level(1, 10),
  'world 2': level(2, 10),
  'world 3': level(3, 12),
};
