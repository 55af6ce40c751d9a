import { VAVERIZA_HOLE } from '../../characters/vaveriza';
import { createPartsOf, ROUND_ITS_PLACE } from '../../common/parts';
import { createTextEstimator } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { questionsOf } from '../common/activity';
import { createSlidingScenery } from '../common/scenery';
import { FIND_ICON, GARDENS, POSTER_PANELS, POSTER_POST, SFX_SWOOSH } from './assets';

/** In the 1024 by 768 layout. */
const GARDEN_X = -128;
const WIDTH = 1280;
const HOLE = { texture: VAVERIZA_HOLE, x: 650, y: 550, scale: 0.75, layer: 5 };
const POSTER = { x: 75, y: 335, layer: 5 };

/** On the poster: a header with a magnifying glass, and the word below it. */
const PANEL = { width: 368, height: 113 };
const EDGE = 8; // of the line round them
const ICON = { x: 145, y: 15 };
const POSTS = [50, 275].map((x) => ({ x, y: PANEL.height + 75 }));
const WIDEST_WORD = 318; // as on a card
const STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#3C3E3F',
  ...ROUND_ITS_PLACE,
  trim: false,
} as const;

function createPoster(context: Context, camera: Components['camera']) {
  const questions = questionsOf(context.engine, 'snap');
  const place = { x: camera.translateX(POSTER.x), y: camera.translateY(POSTER.y), layer: POSTER.layer };
  const poster = createCoreFactory(context).createContainer(place);
  const { sprite, text } = createPartsOf(context, poster);
  for (const [index, post] of POSTS.entries())
    sprite(`post${index}`, { texture: POSTER_POST, layer: 1, ...post });
  sprite('panels', { texture: POSTER_PANELS, x: -EDGE, y: -EDGE, layer: 2 });
  sprite('icon', { texture: FIND_ICON, layer: 3, ...ICON });

  const word = questions.getCurrentWordStr();
  const style = { ...STYLE, fontSize: questions.getFontSize() };
  const { width } = createTextEstimator(context).estimateInitialDimensions(word, style, 1, camera);
  style.fontSize *= Math.min(1, WIDEST_WORD / width);
  text('text', { text: word, style, x: PANEL.width / 2, y: 1.5 * PANEL.height, layer: 4 });
  return poster;
}

/** Every question shows another garden, with a poster of the word to look for. */
export const background = createSlidingScenery('snap', {
  build(context, { number, camera, add, draw }) {
    const texture = GARDENS[(number + GARDENS.length - 1) % GARDENS.length] ?? '';
    draw({ texture, x: GARDEN_X }, WIDTH);
    if (number === 0) return;
    draw(HOLE, WIDTH);
    add(createPoster(context, camera), WIDTH);
  },
  seconds: 0.5,
  sound: SFX_SWOOSH,
  next: 'enterVaverizas',
});
