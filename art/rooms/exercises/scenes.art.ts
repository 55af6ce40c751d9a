import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { STORIES, type StoryName, story } from '../word_in_sentence/stories';

/** Where a story's hills run on with nobody on them: a question's paper covers any part of them. */
const [LEFT, TOP, WIDTH, HEIGHT] = [1326, 70, 846, 320];
const FOOT = 370; // of all that stands, in the story's own picture

/** From where to where things reach: left edge, right edge, top. */
type Reach = readonly [left: number, right: number, top: number];
const cast: Record<StoryName, { home: Reach; hero: Reach }> = {
  castle: { home: [58, 340, 86], hero: [824, 1300, 90] },
  sea: { home: [44, 194, 102], hero: [904, 1270, 142] },
  forest: { home: [58, 272, 116], hero: [920, 1150, 142] },
  moon: { home: [64, 334, 134], hero: [788, 1080, 180] },
  desert: { home: [10, 350, 168], hero: [848, 1130, 106] },
  ice: { home: [54, 290, 198], hero: [876, 1130, 132] },
};
const scene = (name: StoryName) => image(WIDTH, HEIGHT, () => at(-LEFT, -TOP, story(name)), { density: 2 });
const cutOut = ([left, right, top]: Reach, draw: () => string) =>
  image(right - left, FOOT - top, () => at(-left, -top, draw()), { density: 2 });

/** What lies behind the questions: every question has a place of its own, and two who live there. */
const places = Object.entries(cast).flatMap(([key, { home, hero }]) => {
  const name = key as StoryName;
  return [
    [name, scene(name)],
    [`${name}Home`, cutOut(home, () => STORIES[name].home())],
    [`${name}Hero`, cutOut(hero, () => STORIES[name].hero())],
  ];
});
export default Object.fromEntries(places) satisfies Art;
