import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { gridStyle } from './gridStyle';
import { StudentHeads } from './StrandGrid';

const students = Array.from({ length: 22 }, (_, place) => ({
  userId: `${place}`,
  classicUserId: '',
  name: '',
  givenName: '',
  familyName: '',
  groups: [],
  outstandingAssignments: 0,
}));

function Heads({ place }: { place: number }) {
  gridStyle.useGlobal();
  const pages = { page: place, perPage: 22, pageCount: 91, totalCount: 2000, onPaginateSelect: () => {} };
  return (
    <table className="StrandGrid">
      <StudentHeads students={students} pages={pages} hrefStudentLink={() => null} />
    </table>
  );
}

// 911 and 683: a school laptop whose browser enlarges by half, or shares the screen with another window
const widths = [1280, 1024, 911, 768, 683];
test.each(widths)('the pages of a big school stand in one line, %i wide', async (width) => {
  await page.viewport(width, 768);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  for (const place of [0, 45, 90]) {
    root.render(<Heads place={place} />);
    await expect.poll(() => document.querySelector('.Mui-selected')?.textContent).toBe(String(place + 1));
    const { height = 0 } = document.querySelector('ul')?.getBoundingClientRect() ?? {};
    expect(height).toBeGreaterThan(20);
    expect(height).toBeLessThan(40);
  }
  root.unmount();
});
