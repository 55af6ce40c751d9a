import { backEasing } from '../../common/easing';
import { createPartsOf } from '../../common/parts';
import { fitStyle } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomise } from '../../core/helpers/arrayUtils';
import { entityQueries } from '../../ui';
import { SLEEP, type StepOf } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { makePiece } from '../common/pieces';
import { CARD } from './assets';

/** On the stage at 1024 by 768: two beside each other, in two rows. */
const PLACES = [
  { x: 210, y: 515 },
  { x: 535, y: 515 },
  { x: 210, y: 630 },
  { x: 535, y: 630 },
];
const LAYER = 25;
const SIZE = { width: 300, height: 105 };

export const TEXT_COLOUR = '#3C3E3F';
const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  fontSize: 60,
  textColour: TEXT_COLOUR,
  alignH: 'center',
  alignV: 'center',
  maxWidth: 286,
  trim: false,
} as const;
const WORD = { x: 5, y: -5 };
const WIDEST_WORD = 230; // longer words are written smaller: the right one swells

const SLIDE = { way: 1000, duration: 0.4, stagger: 0.025 }; // seconds

export const wordOn = (card: string) => `${card}_word`;

/** The words to choose from slide in, and out again when the question is over. */
export const cards = (context: Context) => {
  const { entityApi } = context.engine;

  function create(words: readonly string[], camera: Components['camera']) {
    words.forEach((word, index) => {
      const place = PLACES[index] ?? { x: 0, y: 0 };
      const [x, y] = [camera.translateX(place.x), camera.translateY(place.y)];
      const id = createCoreFactory(context).createSprite({ texture: CARD, x, y, layer: LAYER });
      makePiece(context, id, { name: word, ...SIZE });
      entityApi.addComponent(id, { type: 'fwmSmallCard', params: { word } });
      const style = fitStyle(context, word, WORD_STYLE, WIDEST_WORD, camera);
      const text = createPartsOf(context, id).text('word', { text: word, style, ...WORD, layer: 1 });
      entityApi.addComponent(text, createTween());
      entityApi.getComponent(id, 'position').state.x += SLIDE.way;
      entityApi.getComponent(id, 'hitTest').state.enabled = false; // until all have come
    });
  }

  return defineSystem({
    id: 'fwm_small_card',
    singleton: [
      { name: 'game', component: 'fwmGameState' },
      { name: 'questions', component: 'fwmQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'all', components: ['fwmSmallCard', 'position', 'tween'] }],
    state: atFirstAct(),
    system({ game, questions, camera, all, state: progress }, dt) {
      const { state } = game;
      function slide(ease: typeof backEasing.easeIn) {
        all.forEach(({ tween, position }, index) => {
          const values = { x: position.state.x - SLIDE.way };
          const props = { delay: (index + 1) * SLIDE.stagger, ease };
          tween.add({ target: position, duration: SLIDE.duration, values, props });
        });
      }
      const haveArrived = () => entityQueries.areAllTweensComplete(all);
      const leave = (step: StepOf<'fwm'>) => {
        state.smallCardState = SLEEP;
        game.setGlobalState(step);
      };

      if (state.smallCardState === 'create') {
        const words = randomise([...questions.getCurrentAltWords(), questions.getCurrentWordStr()]);
        const isOver = inTurn(progress, dt, [
          () => create(words, camera),
          () => slide(backEasing.easeOut),
          haveArrived,
        ]);
        if (isOver) leave('dragSmallWords');
      } else if (state.smallCardState === 'exit') {
        if (!inTurn(progress, dt, [() => slide(backEasing.easeIn), haveArrived])) return;
        entityApi.destroyAllEntitiesInList(all);
        leave('exit');
      }
    },
  });
};
