import { playOneOf } from '../../common/effects';
import { createPartsOf } from '../../common/parts';
import { createCoreFactory, createHitTest, createTween } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createGamesFactory } from '../../hud';
import { SLEEP } from '../common/activity';
import { BACKGROUND, BOXES, POPS, RULED_LINE } from './assets';
import { BOX, fontSizeFor, homesFor, measureWords, ruledLines, slipFor } from './layout';
import { createMoles } from './moles';
import { createScribe } from './scribe';
import { createEmptySlip, createWord } from './words';

const WIDTH = 1280; // of the picture, in the middle of the stage
const BOX_LAYERS = { upper: 100, lower: 112 }; // the posts of the board stand behind the pad
/** Their pictures go beyond them: beams, posts and rings. */
const PICTURE = { x: -28, y: -14 };
const PARTS = { backing: 1, lines: 2, stroke: 3 }; // layers
const BOX_IDS = { upper: 'uiSourceTextBoxID', lower: 'uiDestTextBoxID' };
/** On the stage at 1024 by 768. */
const SPEAKER = { x: 8, y: 32 };

/** Seconds. */
const BOXES_COME = 1;
const ENTER = { stagger: 0.025, sound: 0.1 };

/** The place where sentences are built: words lie in the upper box, in any order and among others. */
export const board = (context: Context) => {
  const { entityApi } = context.engine;
  const { createSprite, createContainer } = createCoreFactory(context);

  function build(camera: Components['camera']) {
    const { translateX, translateY } = camera;
    const { virtualWidth, virtualHeight } = camera.state;
    createSprite({ texture: BACKGROUND, x: (virtualWidth - WIDTH) / 2, layer: 0 });
    for (const name of ['upper', 'lower'] as const) {
      const { backing, stroke } = BOXES[name];
      const place = { x: translateX(BOX[name].x), y: translateY(BOX[name].y) };
      const id = createContainer({ id: BOX_IDS[name], ...place, alpha: 0, layer: BOX_LAYERS[name] });
      const parts = createPartsOf(context, id);
      parts.sprite('backing', { texture: backing, ...PICTURE, layer: PARTS.backing });
      parts.sprite('stroke', { texture: stroke, ...PICTURE, layer: PARTS.stroke });
      entityApi.addComponent(id, ['sjTextBox', createTween()]);
      if (name === 'upper') continue;
      const size = { width: BOX.lower.width, height: virtualHeight - place.y };
      entityApi.addComponent(id, ['sjDropZone', createHitTest({ type: TYPE_RECT, ...size })]);
    }
    createMoles(context, camera);
    createScribe(context);
    const speaker = { x: translateX(SPEAKER.x), y: translateY(SPEAKER.y) };
    createGamesFactory(context).createSpeakerBtn({ isEnabled: false, ...speaker });
  }

  /** As far apart as the words are high. */
  function rule(fontSize: number) {
    const { x, width, heights } = ruledLines(fontSize);
    const { sprite } = createPartsOf(context, BOX_IDS.lower);
    for (const [index, y] of heights.entries()) {
      const id = sprite(`line${index}`, {
        texture: RULED_LINE,
        x,
        y,
        scaleX: width / 8,
        scaleY: 1,
        layer: PARTS.lines,
      });
      entityApi.addComponent(id, 'sjRuledLine');
    }
  }

  return defineSystem({
    id: 'sj_create_board',
    singleton: [
      { name: 'game', component: 'sjGameState' },
      { name: 'questions', component: 'sjQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'boxes', components: ['sjTextBox', 'tween', 'alpha'] },
      { name: 'lines', components: ['sjRuledLine'] },
    ],
    system({ game, questions, camera, soundEffect, boxes, lines }) {
      const { state } = game;
      if (state.backgroundState === 'init') {
        state.backgroundState = SLEEP;
        build(camera);
      }
      if (state.boardState !== 'setupNextQuestion') return;
      state.boardState = SLEEP;
      state.moleState = 'come';
      for (const { tween, alpha } of boxes)
        tween.add({ target: alpha, duration: BOXES_COME, values: { alpha: 1 } });

      const { bank, pieces } = questions.getSentence();
      const widths = measureWords(
        context,
        bank.map(({ clean }) => clean),
        camera,
      );
      const full = measureWords(
        context,
        pieces.map((piece) => piece.full),
        camera,
      );
      const fontSize = fontSizeFor(widths, full);
      Object.assign(questions.state, { fontSize, widths: full });
      entityApi.destroyAllEntitiesInList(lines);
      rule(fontSize);
      const homes = homesFor(widths, fontSize);
      bank.forEach(({ clean }, index) => {
        const { x = 0, y = 0 } = homes[index] ?? {};
        const home = { x: camera.translateX(x), y: camera.translateY(y) };
        const delay = ENTER.stagger * index;
        const size = slipFor(widths[index] ?? 0, fontSize);
        createEmptySlip(context, { ...size, home, delay });
        createWord(context, { clean, fontSize, ...size, home, delay });
        playOneOf(soundEffect, POPS.oneOf, { volume: POPS.volume, delay: delay + ENTER.sound });
      });
    },
  });
};
