import {
  isMoveOver,
  letSniff,
  placeVaveriza,
  startMove,
  wordOf,
  writeOnCard,
} from '../../characters/vaveriza';
import { WRONG_01 } from '../../common/commonGameAssets';
import { createClick, createCustomCursor, createHitTest } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { createKeyChoice } from '../../ui';
import { SLEEP } from '../common/activity';
import { type Act, atFirstAct, inTurn } from '../common/inTurn';

/** In the 1024 by 768 layout. */
const PLACE = { x: 575, y: 240, scale: 0.75, layer: 6 };
const TOUCHABLE = { width: 400, height: 375 };
const WRONG_ANSWER_CARD_COLOUR = '#FC7575';

/** Seconds. */
const SNIFFS = { minDelay: 1.5, maxDelay: 5 };
const EMERGE_DELAY = 0.1;
const REPLACEMENT_WORD_DELAY = 0.75;
const RED_CARD_DURATION = 2;

/** Where each of its scenes leads. */
const NEXT = {
  enter: 'waitForUserAnswer',
  replace: 'enterVaverizas',
  cheer: 'incrementQuestionIndex',
  beSad: 'incrementQuestionIndex',
} as const;

/** One at a time comes up with a card; a right one cheers, a wrong one is sorry. */
export const vaveriza = (context: Context) => {
  const { entityApi } = context.engine;

  function create(camera: Components['camera'], questions: Components['snapQuestionData']) {
    const word = questions.generateWordForVaveriza();
    const [x, y] = [camera.translateX(PLACE.x), camera.translateY(PLACE.y)];
    const id = placeVaveriza(context, { ...PLACE, x, y }, SNIFFS);
    entityApi.addComponent(id, [
      'snapVaveriza',
      createClick(),
      createHitTest({ type: TYPE_RECT, ...TOUCHABLE }),
      createCustomCursor(HAND_CURSOR),
      createKeyChoice(word),
    ]);
    entityApi.getComponent(id, 'hitTest').state.enabled = false; // until it is up
    writeOnCard(context, id, { text: word, fontSize: questions.getFontSize() / PLACE.scale });
  }

  return defineSystem({
    id: 'snap_vaveriza',
    singleton: [
      { name: 'game', component: 'snapGameState' },
      { name: 'questions', component: 'snapQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'vaverizas', components: ['snapVaveriza', 'vaveriza', 'character', 'loiter'] },
      { name: 'cards', components: ['vaverizaCard', 'tint'] },
    ],
    state: atFirstAct(),
    system({ game, questions, camera, soundEffect, vaverizas, cards, state: progress }, dt) {
      const order = game.state.characterState;
      if (order === SLEEP) return;
      const wait = (duration: number) => (seconds: number) => seconds >= duration;
      const wipeCard = () => {
        for (const { id } of vaverizas) entityApi.destroy(wordOf(id));
      };
      const leave = [() => startMove(vaverizas, 'exit', EMERGE_DELAY), () => vaverizas.length === 0];
      const acts: Record<typeof order, readonly Act[]> = {
        enter: [
          () => create(camera, questions),
          () => startMove(vaverizas, 'enter', EMERGE_DELAY),
          () => isMoveOver(vaverizas, 'enter'),
          () => letSniff(vaverizas),
        ],
        replace: [...leave, wait(REPLACEMENT_WORD_DELAY)],
        cheer: [
          () => {
            startMove(vaverizas, 'correct');
            wipeCard();
          },
          () => isMoveOver(vaverizas, 'correct'),
          ...leave,
        ],
        beSad: [
          () => {
            for (const { tint } of cards) tint.setTint(WRONG_ANSWER_CARD_COLOUR);
            for (const { loiter } of vaverizas) loiter.disable();
            soundEffect.add({ assetKey: WRONG_01, volume: 0.5 });
          },
          wait(RED_CARD_DURATION),
          () => {
            startMove(vaverizas, 'wrong');
            wipeCard();
          },
          () => vaverizas.length === 0, // it ducks by itself
        ],
      };
      if (!inTurn(progress, dt, acts[order])) return;
      game.state.characterState = SLEEP;
      game.setGlobalState(NEXT[order]);
    },
  });
};
