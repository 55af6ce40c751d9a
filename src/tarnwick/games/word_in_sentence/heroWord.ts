import { VAVERIZA_CARD_WITH_HANDS, VAVERIZA_CARD_WITHOUT_HANDS } from '../../characters/vaveriza';
import { cubicEasing } from '../../common/easing';
import { clamp, lerp, normalise } from '../../common/mathHelpers';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { touch } from '../../common/pointHelpers';
import { createTextEstimator } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { makePiece, PIECE } from '../common/pieces';
import { SFX_TINK } from './assets';
import { SENTENCE_FONT_SIZE } from './sentence';
import { stretch } from './vaveriza';

const CARD = 'heroWord';
const FACE = `${CARD}_card`;
const TEXT = `${CARD}_text`;
const LAYER = 10;
const TEXT_LAYER = 50; // over the sentence
const SIZE = { width: 495, height: 175 };
const MARGIN = 24;
const STYLE = { fontFamily: SCHOOL_FONT_AR, fontSize: 100, textColour: '#333333', trim: false };

/** In the 1024 by 768 layout. */
const HOME = { x: 266, y: 364 };
/** On its way down the card fades, and its word becomes as small as the sentence. */
const FADE = { from: 464, to: 510 };
const SHRINK = { from: HOME.y, to: 650 };

const ARM_LENGTH = 100; // the Vaveriza lets go then
const PULSE = { duration: 0.5, ease: cubicEasing.easeOut };
const PULSE_SCALE = 1.25;

/** What the host hears of a card that was dropped elsewhere. */
const MISSED = 'MissedDropTarget';

const passed = (y: number, { from, to }: typeof FADE) => clamp(normalise(y, from, to), 0, 1);
type Card = EntityView<(typeof PIECE)[number] | 'ssHeroWord'>;

/** The card that the Vaveriza holds: it speaks when it is tapped, and belongs in the sentence. */
export const heroWord = (context: Context) => {
  const { entityApi } = context.engine;

  /** Long words are written smaller. */
  function show(word: string, camera: Components['camera']) {
    const { createContainer } = createCoreFactory(context);
    createContainer({ id: CARD, x: camera.translateX(HOME.x), y: camera.translateY(HOME.y), layer: LAYER });
    makePiece(context, CARD, { name: word, needsPlace: true, ...SIZE });
    const full = createTextEstimator(context).estimateInitialDimensions(word, STYLE, 1, camera);
    const fit = Math.min(1, (SIZE.width - 2 * MARGIN) / full.width);
    const [fontSize, width, height] = [STYLE.fontSize * fit, full.width * fit, full.height * fit];
    entityApi.addComponent(CARD, { type: 'ssHeroWord', params: { fontSize, width, height } });
    const parts = createPartsOf(context, CARD);
    parts.sprite('card', { texture: VAVERIZA_CARD_WITH_HANDS, layer: 0 });
    parts.text('text', {
      text: word,
      style: { ...STYLE, fontSize },
      x: (SIZE.width - width) / 2,
      y: (SIZE.height - height) / 2,
      layer: TEXT_LAYER,
    });
    entityApi.addComponent(TEXT, createTween());
  }

  function pulse() {
    if (entityApi.getComponent(TEXT, 'tween').state.tweening) return;
    const size = entityApi.getComponent(CARD, 'ssHeroWord').state;
    createMotions(context).pulse(TEXT, size, PULSE_SCALE, PULSE);
  }

  const setFace = (texture: string, alpha: number) => {
    entityApi.getComponent(FACE, 'texture').updateTexture(texture);
    entityApi.getComponent(FACE, 'alpha').state.alpha = alpha;
  };
  function resize({ scale, hitTest }: Card, to: number) {
    scale.setScale(to);
    hitTest.setType({ type: TYPE_RECT, width: SIZE.width * to, height: SIZE.height * to });
  }
  /** How far it is from the paws, as a share of what they can reach. */
  function reach({ piece, position }: Card) {
    const [x, y] = [position.state.x - piece.state.homeX, position.state.y - piece.state.homeY];
    return Math.min(1, Math.hypot(x, y) / ARM_LENGTH);
  }
  function carry(card: Card, height: number) {
    const { letGo, fontSize } = card.ssHeroWord.state;
    setFace(letGo ? VAVERIZA_CARD_WITHOUT_HANDS : VAVERIZA_CARD_WITH_HANDS, 1 - passed(height, FADE));
    resize(card, lerp(passed(height, SHRINK), 1, SENTENCE_FONT_SIZE / fontSize));
  }
  function giveBack(card: Card) {
    card.position.move({ x: card.piece.state.homeX, y: card.piece.state.homeY });
    resize(card, 1);
    setFace(VAVERIZA_CARD_WITH_HANDS, 1);
  }

  return defineSystem({
    id: 'ss_hero_word',
    singleton: [
      { name: 'game', component: 'ssGameState' },
      { name: 'questions', component: 'ssQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'cards', components: [...PIECE, 'ssHeroWord'] },
      { name: 'places', components: ['ssDestWord', 'hitTest'] },
      { name: 'vaverizas', components: ['vaveriza', 'character', 'loiter'] },
    ],
    state: { isCarried: false },
    system({
      game,
      questions,
      camera,
      soundEffect,
      hotStreakCounter,
      cards,
      places,
      vaverizas,
      state: memory,
    }) {
      const { state } = game;
      const word = questions.getCurrentWordStr();

      function pull(card: Card) {
        state.promptState = 'stopPromptTimer';
        const { state: hold } = card.ssHeroWord;
        if (!hold.letGo) {
          const share = reach(card);
          stretch(vaverizas, share, !memory.isCarried);
          hold.letGo = share === 1;
        }
        memory.isCarried = true;
        carry(card, card.position.state.y - camera.translateY(0));
      }
      function drop(card: Card) {
        memory.isCarried = false;
        card.ssHeroWord.state.letGo = false;
        const isThere =
          !card.piece.state.wasPutBack &&
          places.some(({ hitTest }) => touch(hitTest.state, card.hitTest.state));
        if (isThere) {
          entityApi.destroy(card.id);
          soundEffect.add({ assetKey: SFX_TINK });
          hotStreakCounter.soundFirst();
          questions.setCurrentEnteredAnswer(word);
          state.userInputState = SLEEP;
          return game.setGlobalState('correctAnswer');
        }
        giveBack(card);
        stretch(vaverizas, 0, false);
        if (card.piece.state.wasPutBack) {
          state.promptState = 'startPromptTimer';
          return;
        }
        questions.setCurrentEnteredAnswer(MISSED);
        questions.addWrongAnswer(MISSED);
        game.setGlobalState('wrongAnswer');
      }

      if (state.heroWordState === 'show') {
        show(word, camera);
        state.heroWordState = SLEEP;
      }
      for (const card of cards) {
        if (card.click.state.clicked && state.vocalState === SLEEP) {
          state.vocalState = 'hearWord';
          state.promptState = 'startPromptTimer';
        }
        if (card.drag.state.dragging) pull(card);
        else if (card.drag.state.released) drop(card);
      }
      if (state.vocalState === 'hearWord' && entityApi.hasEntity(CARD)) pulse();
    },
  });
};
