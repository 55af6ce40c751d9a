import type { ActivityProps } from '../../student/activityProps';
import type { TestOptions } from '../../testing';
import { launchActivity } from '../common/activity/fixtures';
import { wordChoicesOf } from '../common/word_choice/fixtures';
import floatingWords from './index';

export async function playFloatingWords(
  props: ActivityProps,
  options: Partial<TestOptions<ActivityProps>> = {},
) {
  const play = await launchActivity(floatingWords, 'fw', { soundSeconds: 0.5, ...options, props });
  return { ...play, ...wordChoicesOf(play) };
}
