import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { hangingCloud, LEFT, RIGHT, tornHole } from './paper';
import { blankPage, STORIES, type StoryName, story } from './stories';

const TOP = 80; // where hills and page begin on the stage

/** One for each story, numbered in their order from 1. */
const forEachStory = <Made>(make: (name: StoryName, number: number) => readonly [string, Made]) =>
  Object.fromEntries((Object.keys(STORIES) as StoryName[]).map((name, i) => make(name, i + 1)));

/** The cloud itself begins 230 below the upper edge, so that its thread is long enough for the lowest one. */
const cloud = (width: number, height: number, size: number) =>
  picture(width, 230 + height, () => hangingCloud(size), [-width / 2, -230 - 90 * size]);

export default {
  scenery: sheet(
    {
      'cloud1.png': cloud(224, 132, 1),
      'cloud2.png': cloud(144, 88, 0.62),
      ...forEachStory((name, number) => [
        `tornHole${number}.png`,
        picture(346, 100, () => tornHole(STORIES[name].page)),
      ]),
    },
    { density: 1.5 },
  ),
  blank: sheet(
    { 'whiteHills50.png': picture(1119, 344, () => at(-LEFT / 2, -TOP / 2, blankPage(), 0.5)) },
    { density: 2.5 }, // it is shown at twice its size
  ),
  // a sheet each: together they would be too big for some devices
  ...forEachStory((name, number) => [
    `story${number}`,
    sheet(
      { [`story${number}.png`]: picture(RIGHT - LEFT, 688, () => story(name), [LEFT, TOP]) },
      { density: 1.25 },
    ),
  ]),
} satisfies Art;
