import { createPartsOf } from '../../../common/parts';
import type { Point } from '../../../common/pointHelpers';
import { createCoreFactory, createRotation, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { gameOf, type Prefix, questionsOf, SLEEP } from '../activity';
import { makePiece } from '../pieces';
import { closeUp, fallAway, setDown } from './builtWord';
import { letterStateOf } from './components';
import { laySlots, mixLetters } from './rules';
import { LETTER, type LetterTable, pictureOf, slotOf, textOf } from './table';

const LOWEST = 600; // a letter that is dragged stays above the buttons

/** Lays out the letters of a word and a slot for each, closes them up into what was spelt, and clears them away. */
export const createLetters = (prefix: Prefix, table: LetterTable) => (context: Context) => {
  const { entityApi } = context.engine;
  const { size, style, layer, row } = table;

  function createLetter(letter: string, home: number, place: Point) {
    const id = createCoreFactory(context).createContainer({ id: `letter_${home}`, ...place, layer });
    makePiece(context, id, { name: letter, ...size, y: { min: 0, max: LOWEST } });
    entityApi.addComponent(id, { type: 'slotLetter', params: { letter, home } });
    const part = createPartsOf(context, id);
    part.sprite('picture', { texture: table.picture, layer: 0 });
    const box = { alignH: 'center', alignV: 'center', maxWidth: size.width, maxHeight: size.height } as const;
    part.text('text', { text: letter, style: { ...style, ...box }, layer: 1 });
    entityApi.getComponent(textOf(id), 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
    const middle = { pivotX: size.width / 2, pivotY: size.height / 2 };
    entityApi.addComponent(textOf(id), createRotation(middle));
    for (const each of [textOf(id), pictureOf(id)]) entityApi.addComponent(each, createTween());
  }

  function createSlot({ x, y }: Point, slot: number, scale: number) {
    const { picture, offset, layer } = table.slot;
    const place = { x: x + offset.x * scale, y: y + offset.y * scale };
    const id = createCoreFactory(context).createSprite({
      id: slotOf(slot),
      texture: picture,
      ...place,
      scale,
      layer,
    });
    entityApi.addComponent(id, ['letterSlot', createTween()]);
  }

  return defineSystem({
    id: `${prefix}_letters`,
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'dictionaryData', component: 'dictionaryData' },
      { name: 'places', component: 'letterPlaces' },
    ],
    entities: [
      { name: 'letters', components: LETTER },
      { name: 'slots', components: ['letterSlot'] },
      { name: 'rightWord', components: ['rightWordLetter'] },
    ],
    system({ camera, dictionaryData, places, letters, slots, rightWord }) {
      const state = letterStateOf(gameOf(context.engine, prefix));
      const step = state.letterState;
      state.letterState = SLEEP;
      if (step === 'setupNextQuestion') {
        const word = questionsOf(context.engine, prefix).getCurrentWordStr();
        const read = table.read ?? ((order: readonly string[]) => order.join(''));
        const order = mixLetters(word, read, dictionaryData.state.bannedWords);
        const homes = table.homes(order.length, context);
        const laid = laySlots(order.length, camera.state.virtualWidth, row);
        Object.assign(places.state, { homes, slots: laid.slots, slotScale: laid.scale });
        order.forEach((letter, home) => {
          createLetter(letter, home, homes[home] as Point);
        });
        laid.slots.forEach((place, slot) => {
          createSlot(place, slot, laid.scale);
        });
      } else if (step === 'closeUp') {
        for (const letter of letters) setDown(context, letter, table.slot.layer);
        for (const id of context.engine.getIDsOfFilteredEntities('letterSlot')) fallAway(context, id);
        closeUp(context, letters, table);
      } else if (step === 'exit')
        for (const gone of [letters, slots, rightWord]) entityApi.destroyAllEntitiesInList(gone);
    },
  });
};
