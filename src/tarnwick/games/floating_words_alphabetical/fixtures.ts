import type { ViewEntry } from '../../core/context';
import type { ActivityProps } from '../../student/activityProps';
import type { TestOptions } from '../../testing';
import { activityProps, launchActivity } from '../common/activity/fixtures';
import { wordChoicesOf } from '../common/word_choice/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import alphabeticalOrder from './index';

export const propsFor = (words: readonly string[], more: Partial<ActivityProps> = {}) =>
  activityProps({ words, extras: REQUIRED_EXTRAS, ...more });

/** With penguins in place of the crocodiles. */
export const withPenguins: ViewEntry<ActivityProps> = (launch) =>
  alphabeticalOrder({ ...launch, view: 'fwaPenguin' });

export async function playAlphabeticalOrder(
  props: ActivityProps,
  options: Partial<TestOptions<ActivityProps>> = {},
) {
  const play = await launchActivity(alphabeticalOrder, 'fwa', { soundSeconds: 0.5, ...options, props });
  return { ...play, ...wordChoicesOf(play) };
}
