import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { typedAnswerTags as tags } from '../common/typed_answer';
import { playFlashCard } from './fixtures';

let play: Awaited<ReturnType<typeof playFlashCard>>;
afterEach(() => play?.leave());

const words = ['one', 'two', 'three', 'four', 'five'];
const asked = () =>
  play.host.payloadsOf('onQuestionStarted').map((each) => (each as { question: number }).question);

async function markFirst() {
  play = await playFlashCard(activityProps({ words }));
  play.skipIntro();
  play.waitToWrite();
  play.run(0.5);
  play.type('x');
  play.run(0.1);
  play.key('Enter');
  play.run(1);
}

test.each([0, 1, 2, 3, 4, 6])(
  'the pointer presses Continue twice, with %i frames between',
  async (frames) => {
    await markFirst();
    const spot = play.engine.getIDsOfFilteredEntities('uiComponent').length && tags.continueBtn;
    play.tap(spot as string);
    play.run(frames / 60);
    play.tap(spot as string);
    play.run(4);
    expect(asked()).toEqual([1, 2]);
  },
);

test.each([0, 1, 2, 3, 4, 6])('Enter on Continue twice, with %i frames between', async (frames) => {
  await markFirst();
  play.key('Enter');
  play.run(frames / 60);
  play.key('Enter');
  play.run(4);
  expect(asked()).toEqual([1, 2]);
});

test.each([0, 1, 2, 3, 4, 6])(
  'the unseen button of the keyboard twice, with %i frames between',
  async (frames) => {
    await markFirst();
    const button = document.querySelector<HTMLElement>('[aria-label="Continue"]');
    button?.click();
    play.run(1 / 60);
    play.run(frames / 60);
    document.querySelector<HTMLElement>('[aria-label="Continue"]')?.click();
    play.run(4);
    expect(asked()).toEqual([1, 2]);
  },
);
