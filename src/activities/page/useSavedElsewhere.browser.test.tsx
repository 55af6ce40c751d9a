import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { Saving } from '../common';
import { type OpenAttempt, useSavedElsewhere } from './useSavedElsewhere';

type Props = { attempt: OpenAttempt; askAgain: () => void; tell: (saving: Saving, visit: number) => void };
function Exercise({ attempt, askAgain, tell }: Props) {
  const { saving, visit } = useSavedElsewhere(attempt, askAgain);
  tell(saving, visit.number);
  return visit.isWaiting ? 'waits' : 'open';
}

/** An exercise that was opened with one answer, "A", and has saved two more. */
function openExercise() {
  Object.defineProperty(document, 'hidden', { configurable: true, value: false }); // whatever lies above this window
  onTestFinished(() => void Reflect.deleteProperty(document, 'hidden'));
  const askAgain = vi.fn();
  const tell = vi.fn<Props['tell']>();
  const box = document.createElement('div');
  const root = createRoot(box);
  onTestFinished(() => root.unmount());
  function answer(attempt: OpenAttempt) {
    // Each drawing begins with the effects of the one before.
    for (let round = 0; round < 4; round += 1)
      flushSync(() => root.render(<Exercise {...{ attempt, askAgain, tell }} />));
  }
  answer({ id: 1, state: 'A' });
  const saving = tell.mock.lastCall?.[0] as Saving;
  for (const state of ['A', 'AB', 'ABC']) saving.onSaved(state);
  return {
    answer,
    askAgain,
    saving,
    visits: () => 1 + (tell.mock.lastCall?.[1] ?? 0),
    look: () => box.textContent,
  };
}
const comeBack = () => {
  document.dispatchEvent(new Event('visibilitychange'));
  window.dispatchEvent(new Event('focus'));
};

test.each<{ answer: OpenAttempt; visits: number; why: string }>([
  { answer: { id: 1, state: 'ABC' }, visits: 1, why: 'nobody has been at it' },
  { answer: { id: 1, state: 'AB' }, visits: 1, why: 'on a slow line its own answer is still on its way' },
  { answer: { id: 1, state: 'AD' }, visits: 2, why: 'another tab went on' },
  { answer: { id: 2, state: null }, visits: 2, why: 'another tab has finished it' },
  { answer: null, visits: 2, why: 'the mission is over' },
])('who comes back is in visit $visits: $why', async ({ answer, visits }) => {
  const exercise = openExercise();
  comeBack();
  await expect.poll(() => exercise.askAgain.mock.calls.length).toBe(1);
  exercise.answer(answer);
  expect(exercise.visits()).toBe(visits);
});

function openTab() {
  const tab = new BroadcastChannel('quorvel.exercises');
  onTestFinished(() => tab.close());
  return tab;
}

test('another tab is believed at once, also when it took an answer back or has finished', async () => {
  const exercise = openExercise();
  const [otherTab, lastTab] = [openTab(), openTab()];
  async function tell(message: { attemptId: number; state?: string }) {
    const isHeard = new Promise((resolve) => lastTab.addEventListener('message', resolve, { once: true }));
    otherTab.postMessage(message);
    await isHeard;
  }
  async function visitsAfterReturn(times: number) {
    comeBack();
    await expect.poll(() => exercise.askAgain.mock.calls.length).toBe(times);
    exercise.answer({ id: 1, state: 'ABC' }); // the service has yet to hear of the others
    return exercise.visits();
  }
  await tell({ attemptId: 1, state: 'AB' });
  await tell({ attemptId: 9, state: 'D' });
  expect(await visitsAfterReturn(1)).toBe(2);
  await tell({ attemptId: 1, state: 'ABD' });
  await tell({ attemptId: 1 });
  expect(await visitsAfterReturn(2)).toBe(3);
  expect(exercise.look()).toBe('waits'); // answers to the old attempt would count no more
  exercise.saving.onEnded(); // what was under way there comes late
  exercise.answer({ id: 2, state: null });
  expect(exercise.look()).toBe('open');
});

test('who has finished here keeps the results, whatever begins elsewhere', async () => {
  const exercise = openExercise();
  comeBack();
  await expect.poll(() => exercise.askAgain.mock.calls.length).toBe(1);
  exercise.saving.onEnded();
  exercise.answer({ id: 2, state: 'C' });
  exercise.saving.onSaved('ABC'); // a look back at the questions
  exercise.answer({ id: 2, state: 'CD' });
  expect(exercise.visits()).toBe(1);
});
