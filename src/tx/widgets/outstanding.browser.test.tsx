import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { StudentAssignmentsContext, StudentSubtitle } from './outstanding';

test.each([2, 6])('the words beside the number open %i assigned missions', async (count) => {
  const open = vi.fn();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <StudentAssignmentsContext.Provider value={open}>
      <StudentSubtitle year="Year 2" outstandingAssignments={count} classicUserId="tess" />
    </StudentAssignmentsContext.Provider>,
  );
  const words = page.getByText('Missions Assigned');
  await words.click({ position: { x: 100, y: 10 }, force: true });
  expect(open).toHaveBeenCalledWith('tess');
  root.unmount();
});
