import { createMomentum } from '../../common/effects';
import { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { type FontSizeRules, fontSizeFor } from '../common/fontSize';
import { makePiece } from '../common/pieces';
import { wordStyle } from '../common/word_choice';
import { TEAMS } from './assets';
import { CHARACTER, ROOM } from './flight';

const BOTTOM_LAYER = 100;
const LAYERS_EACH = 10;

/** Its parts, by name. */
export const BODY = 'backing';
export const WORD = 'text';
/** On the parachute. */
const LABEL = { y: 27, width: CHARACTER.width, height: 36 };

const FONT_SIZES: FontSizeRules = [
  [4, 30],
  [8, 25],
  [12, 20],
  [14, 19.5],
  [16, 19],
  [18, 17],
  [19, 14],
  [22, 13.5],
  [25, 13],
  [27, 12.5],
  [30, 12],
];
/** A list with a word that no parachute can carry fails at its launch. */
export const characterFontSize = (words: readonly { name: string }[]) =>
  fontSizeFor(
    words.map(({ name }) => name.trim()),
    FONT_SIZES,
  );

/** Everybody with a word of the board jumps; the first in the alphabet hangs before all others. */
export const characters = (context: Context) => {
  const { entityApi } = context.engine;

  function create(
    word: string,
    number: number,
    idle: readonly string[],
    at: Point & { layer: number },
    fontSize: number,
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
    parts.text(WORD, { text: word, style: wordStyle({ ...LABEL, fontSize }), y: LABEL.y, layer: 2 });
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
      const fontSize = characterFontSize(questions.state.data.map(({ wordObj }) => wordObj));
      const { jumpers } = TEAMS[questions.state.team];
      const words = questions.getWordsForThisBoard().slice(questions.getWordIndex());
      const places: Point[] = [];
      for (const [index, { name }] of words.entries()) {
        const place = ROOM.apartFrom(places, camera.state);
        const layer = BOTTOM_LAYER + (words.length - 1 - index) * LAYERS_EACH;
        const { idle } = jumpers[memory.jumped % jumpers.length] ?? jumpers[0];
        create(name.trim(), memory.jumped, idle, { ...place, layer }, fontSize);
        places.push(place);
        memory.jumped += 1;
      }
    },
  });
};
