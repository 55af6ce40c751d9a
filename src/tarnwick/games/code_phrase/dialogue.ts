import { playOneOf } from '../../common/effects';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { type Act, atFirstAct, inTurn } from '../common/inTurn';
import { EFFECTS_VOLUME, STEREO, sound, soundsOf } from './assets';
import { TRUST } from './rules';

/** Only what is said has it: the others wait for its end. */
const LINE = 'dialogueTag';

/** What a guard says at the end, by its trust. */
const MOODS = [
  soundsOf('dialogueLose'),
  soundsOf('dialogueAlert'),
  soundsOf('dialogueSuspicion'),
  soundsOf('dialogueTrust'),
  soundsOf('dialogueWin'),
];
const ANSWERS = {
  right: { chime: 'sfxCorrect1', spy: soundsOf('sfxSpyCorrect'), guard: soundsOf('dialogueCorrect') },
  wrong: { chime: 'sfxWrong1', spy: soundsOf('sfxSpyWrong'), guard: soundsOf('dialogueWrong') },
} as const;
const SPY = { volume: 0.75, stereo: STEREO.spy };
/** Seconds. */
const DELAYS = { chime: 0.2, guard: 0.75, van: 0.5 };

/** Guard, spy and van talk one after the other; the next step waits for the end of a line. */
export const dialogue = () =>
  defineSystem({
    id: 'cp_dialogue',
    entities: [],
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    state: atFirstAct(),
    system({ game, soundEffect, state: progress }, dt) {
      const { state } = game;
      if (state.dialogueState === SLEEP) return;

      const isSaid = () => !soundEffect.hasSoundBitWithTag(LINE);
      const guard = (lines: readonly string[], delay = 0) =>
        playOneOf(soundEffect, lines, { tag: LINE, stereo: STEREO.guard, delay });
      const answerTo = ({ chime, ...lines }: (typeof ANSWERS)['right' | 'wrong']): Act[] => [
        () => {
          soundEffect.add({ assetKey: sound(chime), volume: EFFECTS_VOLUME, delay: DELAYS.chime });
          playOneOf(soundEffect, lines.spy, SPY);
          guard(lines.guard, DELAYS.guard);
        },
        isSaid,
        () => guard(MOODS[state.trust] ?? []),
        isSaid,
      ];
      const acts: Record<typeof state.dialogueState, () => readonly Act[]> = {
        adversaryChallenge: () => [
          () => guard(soundsOf('dialogueChallenge')),
          isSaid,
          () => game.setGlobalState('phrasePrefix'),
        ],
        phrasePrefix: () => [
          () => {
            playOneOf(soundEffect, soundsOf('sfxBroadCast'), { volume: EFFECTS_VOLUME, stereo: STEREO.van });
            playOneOf(soundEffect, soundsOf('dialogueVan'), { tag: LINE, delay: DELAYS.van });
          },
          isSaid,
          () => game.setGlobalState('hearPhrase'),
        ],
        showCorrectAnswerFeedback: () => answerTo(ANSWERS.right),
        showWrongAnswerFeedback: () => answerTo(ANSWERS.wrong),
        exit: () => [
          () => soundEffect.deleteAllSoundsWithTag(LINE), // whoever still talks is cut short
        ],
        showLastScreen: () => [
          () => {
            const isCaught = state.trust === TRUST.caught;
            const sting = sound(isCaught ? 'sfxLoseGameSting' : 'sfxWinGameSting');
            soundEffect.add({ assetKey: sting, volume: EFFECTS_VOLUME });
          },
        ],
      };
      if (state.dialogueState === 'exit') Object.assign(progress, atFirstAct());
      if (inTurn(progress, dt, acts[state.dialogueState]())) state.dialogueState = SLEEP;
    },
  });
