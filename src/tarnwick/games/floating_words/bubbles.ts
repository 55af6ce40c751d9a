import { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomNumber } from '../../core/helpers/randomUtils';
import type { TextStyle } from '../../core/render/textStyle';
import { SLEEP } from '../common/activity';
import { makePiece } from '../common/pieces';
import { stageOf } from '../common/stageRoom';
import { createWordStyles } from '../common/word_choice';
import { BUBBLES } from './assets';
import { justOutside, ROOM, TOUCHABLE } from './drift';

const MOST_BUBBLES = 10;
const FILM_SIZE = { width: 203, height: 132 };
/** Above the passenger's cap. */
const WORDS = { width: FILM_SIZE.width, height: 104, widest: 160, largest: 54 };

/** Its parts, by name. */
export const FILM = 'backing';
export const WORD = 'text';

/** Each bubble has layers of its own, or words would shine through other bubbles. The one asked for lies above all. */
const LAYER = 200;
const ASKED_LAYER = 220;
const LAYERS_EACH = 2;

export const passengerOf = ({ state }: Components['fwBubble']) =>
  BUBBLES[state.number % BUBBLES.length] ?? BUBBLES[0];

/** Deals the next words of the list out to bubbles, and keeps the one asked for in sight. */
export const bubbles = (context: Context) => {
  const { entityApi } = context.engine;

  function create(word: string, number: number, place: Point, style: Partial<TextStyle>) {
    const id = createCoreFactory(context).createContainer({ id: `bubble_${number}`, ...place, layer: LAYER });
    makePiece(context, id, { name: word, ...TOUCHABLE, canBeDragged: false });
    entityApi.getComponent(id, 'hitTest').state.enabled = false; // until a word has been asked for
    entityApi.addComponent(id, [
      { type: 'wordChoice', params: { word } },
      { type: 'fwBubble', params: { number } },
      createMovement({}),
    ]);

    const parts = createPartsOf(context, id);
    const at = { x: (TOUCHABLE.width - FILM_SIZE.width) / 2, y: (TOUCHABLE.height - FILM_SIZE.height) / 2 };
    const { idle } = passengerOf(entityApi.getComponent(id, 'fwBubble'));
    const film = entityApi.getComponent(parts.spriteAnim(FILM, { frames: idle, ...at }), 'animation');
    film.play();
    film.state.currentFrame = randomNumber(0, idle.length - 2); // or all passengers would row in step
    parts.text(WORD, { text: word, style, ...at, layer: 2 });
  }

  return defineSystem({
    id: 'fw_bubbles',
    singleton: [
      { name: 'game', component: 'fwGameState' },
      { name: 'questions', component: 'fwQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'bubbles', components: ['fwBubble', 'wordChoice', 'layer'] }],
    state: { bubbleCount: 0, styleOf: undefined as ReturnType<typeof createWordStyles> | undefined },
    system({ game, questions, camera, bubbles, state: memory }) {
      for (const [index, { wordChoice, layer }] of bubbles.entries()) {
        const isAsked = wordChoice.state.word === questions.getCurrentWordStr();
        layer.state.layer = (isAsked ? ASKED_LAYER : LAYER) + index * LAYERS_EACH;
      }
      const { bubbleState } = game.state;
      if (bubbleState === SLEEP) return;
      game.state.bubbleState = SLEEP;
      const words = questions.state.data.map(({ wordObj }) => wordObj.name.trim());
      memory.styleOf ??= createWordStyles(context, words, WORDS, camera);
      const stage = stageOf(context, camera);
      const places: Point[] = [];
      for (let afloat = bubbles.length; afloat < Math.min(MOST_BUBBLES, words.length); afloat += 1) {
        const word = words[(questions.state.questionIndex + afloat) % words.length] ?? '';
        const isFirst = bubbleState === 'init';
        const place = isFirst ? ROOM.apartFrom(places, stage) : justOutside(stage);
        create(word, memory.bubbleCount, place, memory.styleOf(word));
        places.push(place);
        memory.bubbleCount += 1;
      }
    },
  });
};
