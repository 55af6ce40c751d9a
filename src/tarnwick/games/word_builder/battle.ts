import { playOneOf } from '../../common/effects';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { type Act, atFirstAct, inTurn } from '../common/inTurn';
import { LETTER } from '../common/letter_slots';
import { clips } from './assets';
import { castOf, TRACKS } from './cast';
import { endEffects } from './effects';
import { showFeedback } from './feedback';
import { BLOW_TRACKS, shipAfter } from './ships';
import { areShotsOver, endShots, fireShots } from './shots';
import { VOLUME } from './sounds';

/** Seconds from the first shot until the penguins come back into view; whatever takes longer is waited for. */
const IMPACT = 6.5;
/** A ship that was left alone by the last shot goes under, or out of the near view. */
const SHIP_GOES = 3.2;

const { deck, crew, cannons } = TRACKS.penguins;

/** All that happens round a word, each act when the moves of the one before it have ended. */
export const battle = (context: Context) => {
  const { sea, penguins, foam } = castOf(context);

  function react(share: number) {
    if (penguins.isPlaying(crew, 'feedback')) return;
    const result = share === 0 ? 'missed' : share === 1 ? 'sunk' : 'crippled';
    penguins.play(crew, `pegs_feedback_${result}`);
    penguins.thenLoop(crew, `pegs_feedback_${result}_loop`);
  }
  /** Without the penguins there is a near view of the crocodiles' ship. */
  function showPenguins(isShown: boolean) {
    penguins.show(isShown);
    foam.show(isShown);
    for (const each of [sea, penguins]) each.play(deck, 'switch_to_main_deck');
  }
  function clearSea() {
    sea.play(TRACKS.sea.place, 'ship_off_screen');
    for (const track of BLOW_TRACKS) sea.play(track, 'ship_damage_reset');
    penguins.loop(cannons, 'cannon_idle');
  }

  return defineSystem({
    id: 'wb_battle',
    singleton: [
      { name: 'game', component: 'wbGameState' },
      { name: 'questions', component: 'wbQuestionData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'letters', components: LETTER }],
    state: { ...atFirstAct(), scene: SLEEP as string, impactSeconds: 0 },
    system({ game, questions, soundEffect, letters, state: memory }, dt) {
      const { state } = game;
      if (state.battleState === SLEEP) return;
      const share = questions.getShareOfRightLetters();

      function standReady() {
        penguins.loop(crew, 'pegs_idle');
        game.setGlobalState('targetSpotted');
      }

      const scenes: Record<Exclude<typeof state.battleState, 'sleep'>, readonly Act[]> = {
        showIntroSequence: [
          () => {
            for (const each of [sea, penguins, foam]) each.play(deck, 'intro_sequence');
          },
          () => penguins.isStill(deck),
          () => game.setGlobalState('startActivity'),
        ],
        skipIntroSequence: [
          () => {
            for (const each of [sea, penguins, foam]) each.skip(deck);
          },
        ],
        setupNextTarget: [
          () => {
            sea.dress(shipAfter(state.ship).skin);
            sea.play(TRACKS.sea.place, 'ship_entry');
            sea.loop(TRACKS.sea.ship, 'ship_idle_far');
            if (!state.isSkipping) penguins.play(crew, 'pegs_spot_target');
          },
          () => state.isSkipping || penguins.isStill(crew),
          standReady,
        ],
        skipTargetSpotted: [standReady],
        fire: [
          () => penguins.play(crew, 'pegs_fire'),
          () => penguins.isStill(crew),
          () => {
            penguins.thenLoop(crew, 'pegs_fire_loop');
            penguins.loop(cannons, 'cannon_idle');
            for (const each of [sea, penguins]) each.play(deck, 'pan_to_cannon_deck');
          },
          () => penguins.isStill(deck),
          () => {
            penguins.play(cannons, 'cannon_fire');
            state.letterState = 'closeUp';
          },
          () => penguins.isStill(cannons),
          () => {
            playOneOf(soundEffect, clips('sfxWhistle'), { volume: VOLUME });
            showPenguins(false);
            sea.play(TRACKS.sea.place, 'ship_close_up');
            sea.loop(TRACKS.sea.ship, 'ship_idle_near');
            fireShots(context, shipAfter(state.ship), share);
            showFeedback(context, questions, letters);
            memory.impactSeconds = 0;
          },
          () => areShotsOver(context),
          () => {
            endShots(context);
            sea.play(TRACKS.sea.ship, share === 1 ? 'ship_sink' : 'ship_exit');
          },
          (seconds) => seconds >= SHIP_GOES && memory.impactSeconds >= IMPACT,
          () => {
            showPenguins(true);
            sea.play(TRACKS.sea.place, 'ship_distant');
            react(share);
          },
          () => sea.isStill(TRACKS.sea.ship),
          clearSea,
          () => game.setGlobalState('showResult'),
        ],
        skipFiring: [
          () => {
            endShots(context);
            endEffects(context);
            showPenguins(true);
            showFeedback(context, questions, letters);
            state.letterState = 'closeUp';
            react(share);
            clearSea();
            game.setGlobalState('showResult');
          },
        ],
      };
      if (memory.scene !== state.battleState)
        Object.assign(memory, { ...atFirstAct(), scene: state.battleState });
      memory.impactSeconds += dt;
      if (!inTurn(memory, dt, scenes[state.battleState])) return;
      state.battleState = SLEEP;
      memory.scene = SLEEP;
    },
  });
};
