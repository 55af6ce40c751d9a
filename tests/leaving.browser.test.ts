import { expect, test, vi } from 'vitest';
import { activityProps } from '../src/tarnwick/games/common/activity/fixtures';
import flashCard from '../src/tarnwick/games/flash_card';
import { playFlashCard } from '../src/tarnwick/games/flash_card/fixtures';
import { countResources, startView } from '../src/tarnwick/testing';

const props = activityProps({ words: ['ship', 'chat'] });

async function leaveAtOnce() {
  const view = startView(flashCard, { props });
  view.draw(); // the renderer has only begun to start
  view.leave();
}
async function leaveInTheBackground() {
  const view = startView(flashCard, { props });
  view.run(0.1);
  await view.picture(); // while files arrive
  view.hide();
  view.leave();
}
async function leaveWhilePlaying() {
  const game = await playFlashCard(props);
  game.skipIntro();
  await game.picture();
  game.leave();
}
/** Playing takes the longest, so most visits end before it. */
const fiveVisits = [leaveAtOnce, leaveWhilePlaying, leaveInTheBackground, leaveAtOnce, leaveInTheBackground];

test('a game that is opened and left fifty times leaves nothing behind', async () => {
  const resources = countResources();
  for (const visit of fiveVisits) await visit();
  await new Promise((resolve) => setTimeout(resolve, 500)); // what was left while loading arrives
  const afterFirst = resources.count();
  for (let i = 1; i < 10; i++) for (const visit of fiveVisits) await visit();
  await vi.waitFor(() => expect(resources.count()).toEqual(afterFirst), 10_000);
  expect(afterFirst).toMatchObject({ canvases: 0, gpuContexts: 0, sounds: 0 });
  resources.giveBack();
});
