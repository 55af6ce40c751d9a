import { createPartsOf } from '../../common/parts';
import {
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createTween,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { createKeyChoice, entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { picture } from './assets';
import { LAYERS } from './layers';
import { writeLetters } from './letters';
import { TOP_CART } from './platform';
import { SIGN_NAME } from './texts';

const X = 425;
const HIDDEN_Y = -200;
const SHOWN_Y = 0;
const SCALE = 0.9;
const SIZE = 171;
const LETTERS = { x: 95, y: 75, layer: 2 };
/** While the sound is heard. */
const SWOLLEN = 1.15;

/** Seconds. */
const DELAY = 1;
const SLIDE = 0.4;

const FACES = {
  asks: picture('soundHolderDefault.png'),
  isGlad: picture('soundHolderCorrect.png'),
  isSad: picture('soundHolderWrong.png'),
};
type Sign = EntityView<'stSign'>;
const faceOf = (sign: string) => `${sign}_face`;
const lettersOf = (sign: string) => `${sign}_letters`;

export function showFace({ engine }: Context, signs: readonly Sign[], face: keyof typeof FACES) {
  for (const { id } of signs) engine.entityApi.getComponent(faceOf(id), 'texture').updateTexture(FACES[face]);
}

/** Orders with which the sound itself is heard. */
const SOUNDINGS: readonly string[] = ['hearPhoneme', 'hearCorrectFeedback'];

/**
 * The sign with the sound's letters comes down, asks the question and says the sound, also when it is tapped. It stands
 * right before the vocals: so it sees every order that they get.
 */
export const sign = (context: Context) => {
  const { entityApi } = context.engine;

  function createSign(letters: string, { translateX, translateY }: Components['camera']) {
    const place = { x: translateX(X), y: translateY(HIDDEN_Y) };
    const id = createCoreFactory(context).createContainer({ ...place, scale: SCALE, layer: LAYERS.sign });
    entityApi.addComponent(id, [
      'stSign',
      createTween(),
      createClick(),
      createHitTest({ type: TYPE_RECT, width: SIZE, height: SIZE }),
      createCustomCursor(HAND_CURSOR),
      createKeyChoice(SIGN_NAME),
    ]);
    createPartsOf(context, id).sprite('face', { texture: FACES.asks });
    writeLetters(context, id, letters, LETTERS);
    slide(id, translateY(SHOWN_Y), DELAY);
  }
  function slide(id: string, y: number, delay = 0) {
    const target = entityApi.getComponent(id, 'position');
    entityApi.getComponent(id, 'tween').add({ target, duration: SLIDE, values: { y }, props: { delay } });
  }

  return defineSystem({
    id: 'st_sign',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'questions', component: 'stQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'signs', components: ['stSign', 'tween', 'click', 'hitTest'] },
      { name: 'platform', components: [...TOP_CART] },
    ],
    state: { opening: atFirstAct(), isSounding: false },
    system({ game: { state }, questions, camera, signs, platform, state: memory }, dt) {
      const step = state.signState;
      if (step === 'exit') {
        for (const { id, hitTest } of signs) {
          hitTest.state.enabled = false;
          slide(id, camera.translateY(HIDDEN_Y));
          entityApi.removeComponent(id, 'stSign');
          entityApi.addComponent(id, 'killOnTweenComplete');
        }
        state.signState = SLEEP;
      } else if (step === 'setupNextQuestion') {
        createSign(questions.getCurrentPhoneme().name, camera);
        memory.opening = atFirstAct();
        state.signState = 'openQuestion';
      }

      const isAsked = signs.some(entityQueries.wasClicked) && state.feedbackState === SLEEP;
      if (isAsked) {
        state.vocalState = 'hearPhoneme';
        state.promptState = 'startPromptTimer';
      }
      if (step === 'openQuestion') {
        // Whoever knows what to do need not hear the rest.
        const isBusy =
          isAsked ||
          platform.some((cart) => entityQueries.isDragging(cart) || entityQueries.wasClicked(cart));
        const isOver =
          isBusy ||
          inTurn(memory.opening, dt, [
            () => entityQueries.areAllTweensComplete(signs),
            () => {
              state.vocalState = 'hearQuestion';
            },
            () => state.vocalState === 'playlistComplete',
            () => {
              state.vocalState = 'hearPhoneme';
            },
          ]);
        if (isOver) state.signState = SLEEP;
      }

      if (SOUNDINGS.includes(state.vocalState)) memory.isSounding = true;
      else if (state.vocalState !== 'waitForPlaylistComplete') memory.isSounding = false;
      for (const { id } of signs)
        entityApi.getComponent(lettersOf(id), 'scale').setScale(memory.isSounding ? SWOLLEN : 1);
    },
  });
};
