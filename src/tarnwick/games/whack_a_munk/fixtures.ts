import { activityProps, type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import whackAMunk from './index';

type Level = { sound: string; wrong?: readonly string[]; mirrored?: string };

const levelOf = ({ sound, wrong = ['ch', 'th'], mirrored }: Level) => ({
  name: sound,
  audio: { source: `/sounds/${sound}.mp3` },
  phonemes: [
    { name: sound, isCorrect: true, isFlipped: false },
    ...wrong.map((name) => ({ name, isCorrect: false, isFlipped: false })),
    ...(mirrored ? [{ name: mirrored, isCorrect: false, isFlipped: true }] : []),
  ],
});
export const whackProps = (...levels: readonly Level[]) =>
  activityProps({
    extras: REQUIRED_EXTRAS,
    wordGameContent: { words: [], questions: levels.map(levelOf) },
    questionIndex: 2, // the game begins anew all the same
    numCorrect: 2,
  });

export async function playWhackAMunk(options: LaunchOptions) {
  const play = await launchActivity(whackAMunk, 'wam', { soundSeconds: 0.3, ...options });
  const vaverizas = () =>
    play.engine.getIDsOfFilteredEntities('wamVaveriza').map((id) => ({
      id,
      ...play.component(id, 'wamVaveriza').state,
      isOpen: play.component(id, 'hitTest').state.enabled,
    }));
  const open = (isRight: boolean) => vaverizas().find((each) => each.isOpen && each.isCorrect === isRight);
  const isPlaying = () => play.game.state.spawnState === 'spawnVaverizas';
  return {
    ...play,
    vaverizas,
    waitForLevel: () => play.waitUntil(isPlaying),
    waitForCard: (isRight: boolean) => play.waitUntil(() => open(isRight) !== undefined),
    /** Waits for a right card, or a wrong one, and whacks it. */
    whack(isRight: boolean) {
      play.waitUntil(() => open(isRight) !== undefined);
      play.tap(open(isRight)?.id ?? '');
    },
  };
}
