import type { monster_chef, word_monster } from '#art';
import { createPoseActor, characterPoses as poses } from '../../characters/common';
import { defineSystem } from '../../core/declare';
import { WORD_MONSTER } from '../../popups';
import { SLEEP } from '../common/activity';

const INTRO = 'intro';
/** How a word tastes. */
export const EAT_GREAT_WORD = 'eatGreatWord';
export const EAT_OK_WORD = 'eatOKWord';
export const EAT_BAD_WORD = 'eatBadWord';

/** A delivery that is skipped silences them, also those to come. */
export const WORD_MONSTER_SFX = 'wordMonsterSFX';

type Art = typeof monster_chef & { sounds: typeof word_monster.sounds };
type Sounds = NonNullable<Parameters<typeof createPoseActor<Art, 'wordMonster'>>[1]['sounds']>;

/** It gasps, beats on the table and eats. */
const eating = (more: Sounds[string]): Sounds[string] =>
  [
    { oneOf: ['gasp' as const], delay: 0.2, volume: 0.3 },
    { oneOf: ['tableHit' as const], delay: 0.9 },
    { oneOf: ['eat01', 'eat02Long', 'eat03Long', 'eat04'] as const, delay: 1.2 },
    ...more,
  ].map((heard) => ({ ...heard, tag: WORD_MONSTER_SFX }));

const FADE = 0.2; // seconds from one move into the next
const MOVES = ['idle2', 'idle3', 'eatWord1', 'eatWord2', 'eatWord3'] as const;

/** The Word Monster at its table. */
export const wordMonsterPackage = createPoseActor<Art, 'wordMonster'>('mcWordMonster', {
  skeleton: 'wordMonster',
  portrait: WORD_MONSTER,
  poses: {
    [poses.IDLE]: [{ anim: 'idle1', loop: true }],
    [INTRO]: [{ anim: ['idle2', 'idle3'] }],
    [EAT_BAD_WORD]: [{ anim: 'eatWord1' }],
    [EAT_OK_WORD]: [{ anim: 'eatWord2' }],
    [EAT_GREAT_WORD]: [{ anim: 'eatWord3' }],
  },
  fades: MOVES.flatMap((move) => [['idle1', move, FADE] as const, [move, 'idle1', FADE] as const]),
  sounds: {
    [EAT_BAD_WORD]: eating([
      { oneOf: ['bellyGurgle'], delay: 2.2 },
      { oneOf: ['tableHit'], delay: 3.3, volume: 0.6 },
      { oneOf: ['whimper'], delay: 3.8 },
    ]),
    [EAT_OK_WORD]: eating([
      { oneOf: ['thud01'], delay: 3.2, volume: 0.2 },
      { oneOf: ['thud01'], delay: 3.4, volume: 0.2 },
      { oneOf: ['thud06'], delay: 4.2, volume: 0.6 },
      { oneOf: ['correct06', 'correct07'], delay: 4.2 },
    ]),
    [EAT_GREAT_WORD]: eating([
      { oneOf: ['foodComaSigh'], delay: 2.8, volume: 0.1 },
      { oneOf: ['correct09', 'correct10'], delay: 3.4 },
    ]),
  },
});

/** Before the first word it shows itself, once. */
export const wordMonsterIntro = () =>
  defineSystem({
    id: 'mc_word_monster_intro',
    singleton: [{ name: 'game', component: 'mcGameState' }],
    entities: [{ name: 'monsters', components: ['mcWordMonster', 'character', 'spine'] }],
    system({ game, monsters }) {
      const { state } = game;
      const act = (pose: string) => {
        for (const { character } of monsters) character.setPendingPose(pose);
      };
      switch (state.wordMonsterIntroState) {
        case 'showWordMonsterIntro':
          act(INTRO);
          state.backgroundSoundEffectsState = 'startWordMonsterIntroSounds';
          state.wordMonsterIntroState = 'waitForWordMonsterIntroComplete';
          break;
        case 'waitForWordMonsterIntroComplete':
          if (!monsters.every(({ spine }) => spine.haveAllSpineBitsInTrackFinished())) break;
          act(poses.IDLE);
          state.wordMonsterIntroState = SLEEP;
          game.setGlobalState('startActivity');
          break;
        case 'skipWordMonsterIntro':
          act(poses.IDLE);
          state.wordMonsterIntroState = SLEEP;
      }
    },
  });
