import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { playSnap } from './fixtures';

let play: Awaited<ReturnType<typeof playSnap>>;
afterEach(() => play?.leave());

const told = () =>
  play.host.calls
    .slice(2)
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);
const hasEnded = () => play.host.names().includes('onActivityReachedEnd');

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'a word matched, one missed and one let go (paused after every frame: $isPausedAlways)',
  async ({ isPausedAlways }) => {
    const words = ['snow', 'slow', 'glow', 'show'];
    play = await playSnap({ props: activityProps({ words, questionIndex: 1 }), isPausedAlways });
    play.waitForCard(true);
    const matched = play.word();
    play.take();
    play.run(5);
    play.waitForCard(false);
    const missed = play.shown();
    play.take();
    play.run(5);
    play.waitForCard(true); // and nobody takes it
    play.waitUntil(hasEnded);
    expect(told()).toEqual([
      ['onActivityStarted', undefined],
      ['onQuestionStarted', undefined],
      ['onQuestionPassed', matched],
      ['onQuestionStarted', undefined],
      ['onQuestionFailed', missed],
      ['onQuestionStarted', undefined],
      ['onQuestionFailed', 'Missed answer'],
      ['onActivityCompleted', undefined],
      ['onActivityReachedEnd', undefined],
    ]);
  },
  30_000,
);

test('a word that stands in the list twice is never shown as another word', async () => {
  play = await playSnap({ props: activityProps({ words: ['bee', 'ant', 'bee'] }) });
  for (let question = 1; question <= 3; question += 1) {
    play.waitForCard(true);
    play.enter(play.word());
    expect(play.host.payloadsOf('onQuestionPassed')).toHaveLength(question);
    play.run(3);
  }
  expect(play.host.names()).not.toContain('onQuestionFailed');
});

test.each(['mammoth mummy', 'Donaudampfschifffahrtsgesellschaft'])(
  'the poster and the card write "%s" alike, and within their edges',
  async (longest) => {
    play = await playSnap({ props: activityProps({ words: [longest, 'ant'] }) });
    play.waitForCard(play.word() === longest);
    play.run(0.1);
    const widths = play.engine
      .getIDsOfFilteredEntities('text')
      .filter((id) => play.component(id, 'text').state.text === longest)
      .map((id) => play.component(id, 'display').state.width);
    expect(widths.length).toBeGreaterThan(0);
    expect(Math.max(...widths)).toBeLessThan(335); // 318, and more where letters have whole pixels
  },
);
