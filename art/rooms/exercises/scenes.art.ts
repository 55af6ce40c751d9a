import { at } from '../../drawing/paint';
import type { Art, Asset } from '../../making/asset';
import { image } from '../../making/image';
import { STORIES, type StoryName, story } from '../word_in_sentence/stories';

/** The part of a story's page that begins with its reader and runs on in empty hills. */
const LEFT = 808;
const TOP = 30;

const scene = (name: StoryName) => image(1300, 400, () => at(-LEFT, -TOP, story(name)), { density: 2 });

/** What lies behind the questions: every question has a place of its own. */
export default Object.fromEntries(
  (Object.keys(STORIES) as StoryName[]).map((name) => [name, scene(name)]),
) as Record<StoryName, Asset> satisfies Art;
