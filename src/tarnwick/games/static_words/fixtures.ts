import type { ActivityProps } from '../../student/activityProps';
import type { TestOptions } from '../../testing';
import { launchActivity } from '../common/activity/fixtures';
import { wordChoicesOf } from '../common/word_choice/fixtures';
import staticWords from './index';

export async function playStaticWords(
  props: ActivityProps,
  options: Partial<TestOptions<ActivityProps>> = {},
) {
  const play = await launchActivity(staticWords, 'sw', { soundSeconds: 0.5, ...options, props });
  return { ...play, ...wordChoicesOf(play) };
}
