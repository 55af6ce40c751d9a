import { ALL_WORLDS_AR } from '../levels';
import type { Level } from '../pobs/pobTypes';
import { createDice, createPlay, type Play, playLikeAChild, playWell, type Shot } from './players';

const CHILDREN = 60;
const GOOD_PLAYERS = 8;
const TRIES_FOR_PROOF = 40; // more good players, where what falls is a matter of luck
const ONE_SHOT = 1000; // points, for each shot left: one more of them may cost one star, not two
const HAIR = 0.0005; // radians

/** By the names that players give them: "1-7" is the seventh level of the first world. */
export const levelsByName: ReadonlyMap<string, Level> = new Map(
  ALL_WORLDS_AR.flatMap((world, w) => world.map((level, l) => [`${w + 1}-${l + 1}`, level] as const)),
);

const scoreOf = ({ round }: Play) => round.data.state.currentScore;
const hasWon = ({ round }: Pick<Play, 'round'>) => round.outcome() === 'complete';
const toHundreds = (score: number) => Math.floor(score / 100) * 100;
const middle = (sorted: readonly number[]) => sorted[sorted.length >> 1] ?? 0;
const sorted = (plays: readonly Play[]) => plays.map(scoreOf).sort((a, b) => a - b);

/** Whether a play wins that is tried again, and also with every ball a hair higher or lower. */
const isRobust = (level: Level, shots: readonly Shot[]) =>
  [0, HAIR, -HAIR].every((more) =>
    hasWon(
      createPlay(
        level,
        shots.map(([aim, atStep]) => [aim + more, atStep] as const),
      ),
    ),
  );

function firstOf<Item, Found>(items: readonly Item[], find: (item: Item) => Found | undefined) {
  for (const item of items) {
    const found = find(item);
    if (found) return found;
  }
  return undefined;
}

export type Judgement = {
  /** The share of children who win at their first try, from 0 to 1. */
  childWins: number;
  goodWins: number;
  /** Scores that good players mostly reach, and children now and then. */
  twoStar: number;
  threeStar: number;
  /** A play that wins, for the test of the levels. */
  proof: readonly Shot[] | undefined;
};

export function judgeLevel(level: Level): Judgement {
  const dice = createDice(7);
  const children = Array.from({ length: CHILDREN }, () => playLikeAChild(level, dice));
  const good = Array.from({ length: GOOD_PLAYERS }, () => playWell(level, dice));
  const wins = children.filter(hasWon);
  const goodWins = good.filter(hasWon);
  const threeStar = toHundreds(middle(sorted(goodWins)));
  const usual = Math.min(middle(sorted(wins)), threeStar);
  const twoStar = Math.min(toHundreds((usual + threeStar) / 2), threeStar - ONE_SHOT);
  const plays = [...goodWins, ...wins].sort((a, b) => scoreOf(b) - scoreOf(a));
  const prove = ({ shots }: Play) => {
    const rounded = shots.map(([aim, at]) => [Number(aim.toFixed(3)), at] as const);
    return isRobust(level, rounded) ? rounded : undefined;
  };
  let proof = firstOf(plays, prove);
  for (let tries = 0; !proof && tries < TRIES_FOR_PROOF; tries += 1) proof = prove(playWell(level, dice));
  return {
    childWins: wins.length / CHILDREN,
    goodWins: goodWins.length / GOOD_PLAYERS,
    twoStar,
    threeStar,
    proof,
  };
}
