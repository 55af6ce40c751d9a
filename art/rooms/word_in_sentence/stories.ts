// The pages of a pop-up book: every question opens another story.
import { fade, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { cut, FOLD, hills, LEFT, RIGHT, type Story } from './paper';
import { castleStory } from './stories/castle';
import { desertStory } from './stories/desert';
import { forestStory } from './stories/forest';
import { iceStory } from './stories/ice';
import { moonStory } from './stories/moon';
import { seaStory } from './stories/sea';

/** In the order of the questions. */
export const STORIES = {
  castle: castleStory,
  sea: seaStory,
  forest: forestStory,
  moon: moonStory,
  desert: desertStory,
  ice: iceStory,
};
export type StoryName = keyof typeof STORIES;

/** The edge of the page with the cover behind it: half of it left, half of it right. */
const pageEdge = () =>
  [LEFT - 10, RIGHT - 14]
    .map((x) => fill(box(x, 0, 24, 768), '#FFFDF4') + fill(box(x + 10, 0, 4, 768), '#D8CFB8'))
    .join('');

/** Hills and page of a story, from the sky's lower half down. */
export const story = (name: StoryName) => scene(STORIES[name]);

/** Nobody has painted it yet: keeps how light a colour is, and leaves it to the game to tint. */
const unpainted = (colour: string) => {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
  return mix('#B6B6C0', C.white, ((0.3 * r + 0.59 * g + 0.11 * b) / 255) ** 1.2);
};

/** The first story before it begins: all white card. */
export const blankPage = () => {
  const rows = castleStory.rows.map(([, ...shape], i): Story['rows'][number] => [
    i ? '#F4F4F4' : '#E4E4E4',
    ...shape,
  ]);
  return scene({ ...castleStory, page: C.white, rows }).replace(/#[0-9a-f]{6}/gi, unpainted);
};

function scene({ page, rows, behind, before }: Story) {
  const ground = fade(mix(page, C.dusk, 0.1), page, FOLD, FOLD + 120);
  return [
    behind?.() ?? '',
    rows.map(([colour, ...shape]) => cut(hills(...shape), colour)).join(''),
    ground.def + fill(`M${LEFT - 10} ${FOLD}H${RIGHT + 10}V768H${LEFT - 10}Z`, ground.url),
    before(),
    fill(`M${LEFT} 757H${RIGHT}V768H${LEFT}Z`, '#FFFDF4') +
      stroke(`M${LEFT} 761H${RIGHT}M${LEFT} 765H${RIGHT}`, '#D8CFB8', 1.5),
    pageEdge(),
  ].join('');
}
