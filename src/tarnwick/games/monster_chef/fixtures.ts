import type { ActivityProps, WordRecord } from '../../student/activityProps';
import { activityProps, launchActivity } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import monsterChef from './index';

const phonemes = (names: string) =>
  names
    .split(' ')
    .filter(Boolean)
    .map((name) => ({ name, audio: { source: `/sounds/${name}.mp3` } }));

/** A word with its sounds, and others to mislead. */
export const kitchenWord = (name: string, sounds: string, others = ''): WordRecord => ({
  id: `id-${name}`,
  name,
  audio: { source: `/words/${name}.mp3` },
  phonemes: phonemes(sounds),
  distractorPhonemes: phonemes(others),
});

export const kitchenProps = ({ words, ...more }: Partial<ActivityProps> & { words: readonly WordRecord[] }) =>
  activityProps({ words, extras: REQUIRED_EXTRAS, ...more });

type Stage = Pick<Awaited<ReturnType<typeof launchActivity<'mc'>>>, 'engine' | 'component' | 'drag'>;

export const canWith = ({ engine, component }: Omit<Stage, 'drag'>, phoneme: string) => {
  const cans = engine.getIDsOfFilteredEntities('mcLetterCan');
  const can = cans.find((id) => component(id, 'mcLetterCan').state.phoneme === phoneme);
  if (!can) throw new Error(`There is no can with "${phoneme}"`);
  return can;
};
export const putOnStove = (view: Stage, phoneme: string) =>
  view.drag(canWith(view, phoneme), { x: 640, y: 200 });

export async function playKitchen(props: ActivityProps, options: { width?: number } = {}) {
  const play = await launchActivity(monsterChef, 'mc', { soundSeconds: 0.5, ...options, props });
  const isOpen = () =>
    play.engine
      .getIDsOfFilteredEntities('mcLetterCan')
      .some((id) => play.component(id, 'hitTest').state.enabled);
  const waitToCook = () => play.waitUntil(isOpen);
  return {
    ...play,
    isOpen,
    waitToCook,
    /** Past the opening picture, to the first word. */
    skipOpening() {
      play.tap('skipBtn');
      waitToCook();
    },
    cook(phoneme: string) {
      waitToCook();
      putOnStove(play, phoneme);
    },
  };
}
