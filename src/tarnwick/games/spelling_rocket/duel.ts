import { createAvatar } from '../../characters/avatar';
import { createAlly, createCharacterFactory, createEnemy, createLoiter } from '../../characters/common';
import { createCameraShake } from '../../common/effects';
import type { Context } from '../../core/context';
import { type ComponentRequest, defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { outcomeOf } from './rules';

const LAYER = 20;
/** In the 1024 by 768 layout. On a tablet they step aside: there the answer is written between them, not below. */
const AVATAR = { id: 'avatar', x: 250, xOnTablet: 140, y: 325, scale: 0.25 };
const ROCKET = { id: 'enemy', x: 800, xOnTablet: 900, y: 370, scale: 0.4 };

/** Seconds until the other side feels it. */
const VICTIM_REACTION_DELAY = 1;
const LOSER_REACTION_DELAY = 1;

type Character = Components['character'];

function strike(winner: Character, victim: Character) {
  winner.playWonPoint();
  victim.playLostPoint(VICTIM_REACTION_DELAY);
}
function defeat(winner: Character, loser: Character) {
  winner.playWonGame();
  loser.playLostGame(LOSER_REACTION_DELAY);
}

/** The student on the left, Rocket on the right: each answer is a point for one of them, and the score ends it. */
export const duel = ({ engine, tarnwick }: Context) => {
  function enter(
    camera: Components['camera'],
    { id, scale, x, xOnTablet, y }: typeof AVATAR,
    components: ComponentRequest[],
  ) {
    const place = { x: camera.translateX(tarnwick.meta.isTablet ? xOnTablet : x), y: camera.translateY(y) };
    createCharacterFactory({ engine }).createCharacter({ id, scale, ...place, layer: LAYER });
    engine.entityApi.addComponent(id, [...components, createCameraShake()]);
  }

  return defineSystem({
    id: 'stw_character',
    singleton: [
      { name: 'game', component: 'stwGameState' },
      { name: 'questions', component: 'stwQuestionData' },
      { name: 'student', component: 'studentData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'allies', components: ['character', 'ally'] },
      { name: 'enemies', components: ['character', 'enemy'] },
    ],
    system({ game, questions, student, camera, allies, enemies }) {
      const step = game.state.characterState;
      game.state.characterState = SLEEP;
      if (step === 'init') {
        enter(camera, AVATAR, [createAvatar(), createAlly(), createLoiter()]);
        enter(camera, ROCKET, ['rocket', createEnemy()]);
      }
      const [avatar, rocket] = [allies[0]?.character, enemies[0]?.character];
      if (step === SLEEP || !avatar || !rocket) return;
      if (step === 'correctAnswer') strike(avatar, rocket);
      else if (step === 'wrongAnswer') strike(rocket, avatar);
      else if (step === 'activityComplete') {
        const outcome = outcomeOf(questions.state, student.state);
        if (outcome === 'won') defeat(avatar, rocket);
        else if (outcome === 'lost') defeat(rocket, avatar);
        else for (const each of [avatar, rocket]) each.playTiedGame();
      } else for (const each of [avatar, rocket]) each.playIdle();
    },
  });
};
