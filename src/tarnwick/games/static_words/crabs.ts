import { createEventWatcher } from '../../characters/common';
import { createPartsOf } from '../../common/parts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement, duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../../core/helpers/randomUtils';
import type { TextStyle } from '../../core/render/textStyle';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { makePiece } from '../common/pieces';
import { createWordStyles } from '../common/word_choice';
import { CRAB, CRAB_SOUNDS, type CrabMove, type CrabSkin, FIDGETS, SCUTTLE } from './assets';
import { fadeTracks, makeTracks } from './footprints';

type Place = { x: number; y: number; skin: CrabSkin };
/** Of the cards, in the 1024 by 768 layout. The first ones lie far apart: a few crabs have the beach to themselves. */
const PLACES: readonly Place[] = [
  { x: 756, y: 147, skin: 'rose' },
  { x: 259, y: 609, skin: 'amber' },
  { x: 117, y: 325, skin: 'rose' },
  { x: 709, y: 418, skin: 'rose' },
  { x: 392, y: 168, skin: 'amber' },
  { x: 413, y: 382, skin: 'amber' },
  { x: 75, y: 180, skin: 'coral' },
  { x: 495, y: 539, skin: 'coral' },
  { x: 117, y: 467, skin: 'coral' },
  { x: 627, y: 280, skin: 'coral' },
];
/** Eyes and hat look over the card, and can be touched, too. */
const EYES = 44;
const CARD = { width: 257, height: 56, widest: 170, largest: 46 }; // claws hold its ends
const TOUCHABLE = { width: 257, height: 114 + EYES };

/** Those in front lie above those behind them, and the one asked for above all. */
const LAYER = 200;
const ASKED_LAYER = 220;
const LAYERS_EACH = 2;

const RUN = { distance: 1280, seconds: 0.4 };
const BOREDOM = { min: 1, max: 5 }; // seconds
/** Of the skeleton: they play together. */
export const TRACKS = { walk: 0, rest: 1, fidget: 2, reaction: 3 };

/** Part of every sound of the crabs. */
const CRAB_SOUND_TAG = 'crabSoundTag';
const VOLUME = 0.5;

const untilBored = () => randomDecimalNumber(BOREDOM.min, BOREDOM.max);

const BODY = 'backing';
export const WORD = 'text';

/** The crabs call when their movement tells them to. */
export const calls = createEventWatcher(
  'sw_crab_sounds',
  'spine',
  Object.fromEntries(
    Object.entries(CRAB_SOUNDS).map(([event, assetKey]) => [
      event,
      ({ engine }: Context) =>
        engine.getSingleton('soundEffect').add({ assetKey, volume: VOLUME, tag: CRAB_SOUND_TAG }),
    ]),
  ),
);

const bodyOf = ({ engine }: Pick<Context, 'engine'>, crab: string) =>
  engine.entityApi.getComponent(`${crab}_${BODY}`, 'spine');

/** Moves a crab, beside what it does on other tracks. */
export const move = (
  context: Pick<Context, 'engine'>,
  crab: string,
  anim: CrabMove,
  trackIndex: number,
  loop = false,
) => bodyOf(context, crab).setAnimation({ anim, trackIndex, loop });

/** Brings a board of crabs in, lets them fidget, and sends them away when all their words have been found. */
export const crabs = (context: Context) => {
  const { entityApi } = context.engine;

  function create(word: string, { x, y, skin }: Place, style: Partial<TextStyle>) {
    const id = createCoreFactory(context).createContainer({ x, y: y - EYES, layer: LAYER });
    makePiece(context, id, { name: word, ...TOUCHABLE, canBeDragged: false });
    entityApi.addComponent(id, [
      { type: 'wordChoice', params: { word } },
      { type: 'swCrab', params: { untilFidget: untilBored() } },
    ]);
    const card = { x: 0, y: EYES };
    const parts = createPartsOf(context, id);
    parts.spine(BODY, { assetKey: CRAB, ...card });
    const text = parts.text(WORD, { text: word, style, ...card, layer: 2 });
    entityApi.addComponent(text, createTween());
    makeTracks(context, parts, card);
    const body = bodyOf(context, id);
    body.setSkin(skin);
    body.setTimeScale(randomDecimalNumber(0.9, 1.1)); // or all would tread in step
    move(context, id, 'walk', TRACKS.walk, true);
    move(context, id, 'idle_main', TRACKS.rest, true);
    return id;
  }
  function run(id: string) {
    const target = entityApi.getComponent(id, 'position');
    const values = { x: target.state.x + RUN.distance };
    entityApi.getComponent(id, 'tween').add({ target, duration: RUN.seconds, values });
  }

  return defineSystem({
    id: 'sw_crabs',
    singleton: [
      { name: 'game', component: 'swGameState' },
      { name: 'questions', component: 'swQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'crabs', components: ['swCrab', 'wordChoice', 'layer', 'tween'] }],
    system({ game, questions, camera, soundEffect, crabs }, dt) {
      for (const [index, { id, swCrab, wordChoice, layer }] of crabs.entries()) {
        const isAsked = wordChoice.state.word === questions.getCurrentWordStr();
        layer.state.layer = (isAsked ? ASKED_LAYER : LAYER) + index * LAYERS_EACH;
        swCrab.state.untilFidget -= dt;
        if (swCrab.state.untilFidget > 0) continue;
        swCrab.state.untilFidget = untilBored();
        move(context, id, chooseRandomElement(FIDGETS), TRACKS.fidget);
      }

      const { state } = game;
      if (state.crabState === 'setupNextBoard') {
        state.crabState = SLEEP;
        const words = questions.getWordsForThisBoard().map(({ name }) => name.trim());
        const places = duplicateThenRandomise(PLACES.slice(0, words.length));
        const styleOf = createWordStyles(context, words, CARD, camera);
        const board = places.map((place, index) => ({ ...place, word: words[index] ?? '' }));
        for (const { word, ...place } of board.sort((a, b) => a.y - b.y)) {
          const x = camera.translateX(place.x) - RUN.distance;
          run(create(word, { ...place, x, y: camera.translateY(place.y) }, styleOf(word)));
        }
        soundEffect.add({ assetKey: SCUTTLE, loopForever: true, volume: VOLUME, tag: CRAB_SOUND_TAG });
      } else if (state.crabState === 'cleanupBoardSection') {
        state.crabState = 'waitForBoardCleanupComplete';
        soundEffect.deleteAllSoundsWithTag(CRAB_SOUND_TAG);
        for (const { id } of crabs) {
          fadeTracks(context, id);
          run(id);
        }
      } else if (state.crabState === 'waitForBoardCleanupComplete') {
        if (!entityQueries.areAllTweensComplete(crabs)) return;
        state.crabState = SLEEP;
        entityApi.destroyAllEntitiesInList(crabs);
        game.setGlobalState('incrementBoardIndex');
      }
    },
  });
};
