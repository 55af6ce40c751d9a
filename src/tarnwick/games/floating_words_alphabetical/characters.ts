import { createMomentum } from '../../common/effects';
import { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import type { TextStyle } from '../../core/render/textStyle';
import { SLEEP } from '../common/activity';
import { type FontSizeRules, fontSizeFor } from '../common/fontSize';
import { makePiece } from '../common/pieces';
import { stageOf } from '../common/stageRoom';
import { createWordStyles } from '../common/word_choice';
import { TEAMS } from './assets';
import { CHARACTER, ROOM } from './flight';

const BOTTOM_LAYER = 100;
const LAYERS_EACH = 10;

/** Its parts, by name. */
export const BODY = 'backing';
export const WORD = 'text';
/** On the parachute, between its covers. */
const LABEL = { y: 25, width: CHARACTER.width, height: 36, widest: 156 };

/** Words that would be too wide are written smaller. */
const FONT_SIZES: FontSizeRules = [[30, 46]];
/** A list with a word that no parachute can carry fails at its launch. */
export const largestSizeFor = (words: readonly string[]) => fontSizeFor(words, FONT_SIZES);

/** Everybody with a word of the board jumps; the first in the alphabet hangs before all others. */
export const characters = (context: Context) => {
  const { entityApi } = context.engine;

  function create(
    word: string,
    number: number,
    idle: readonly string[],
    at: Point & { layer: number },
    style: Partial<TextStyle>,
  ) {
    const id = createCoreFactory(context).createContainer({ id: `character_${number}`, ...at });
    makePiece(context, id, { name: word, ...CHARACTER });
    entityApi.addComponent(id, [
      { type: 'wordChoice', params: { word } },
      { type: 'fwaCharacter', params: { number } },
      createMovement({}),
      createMomentum(),
    ]);
    const parts = createPartsOf(context, id);
    entityApi.getComponent(parts.spriteAnim(BODY, { frames: idle }), 'animation').play();
    parts.text(WORD, { text: word, style, y: LABEL.y, layer: 2 });
  }

  return defineSystem({
    id: 'fwa_character_creation',
    entities: [],
    singleton: [
      { name: 'game', component: 'fwaGameState' },
      { name: 'questions', component: 'fwaQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    state: { jumped: 0 },
    system({ game, questions, camera, state: memory }) {
      if (game.state.characterState !== 'setupNextBoard') return;
      game.state.characterState = SLEEP;
      const { jumpers } = TEAMS[questions.state.team];
      const words = questions
        .getWordsForThisBoard()
        .slice(questions.getWordIndex())
        .map(({ name }) => name.trim());
      const styleOf = createWordStyles(context, words, { ...LABEL, largest: largestSizeFor(words) }, camera);
      const stage = stageOf(context, camera);
      const places: Point[] = [];
      for (const [index, word] of words.entries()) {
        const place = ROOM.apartFrom(places, stage);
        const layer = BOTTOM_LAYER + (words.length - 1 - index) * LAYERS_EACH;
        const { idle } = jumpers[memory.jumped % jumpers.length] ?? jumpers[0];
        create(word, memory.jumped, idle, { ...place, layer }, styleOf(word));
        places.push(place);
        memory.jumped += 1;
      }
    },
  });
};
