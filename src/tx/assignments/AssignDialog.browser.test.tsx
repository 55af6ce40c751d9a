import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { DateTime } from 'luxon';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AssignDialog } from './AssignDialog';
import { missionRequests } from './sending';

async function chooseEnd() {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  root.render(
    <ApolloProvider client={client}>
      <LocalizationProvider dateAdapter={AdapterLuxon} adapterLocale="en-GB">
        <AssignDialog
          isOpen
          missionName="Silent letters"
          userIds={['kofi']}
          request={missionRequests('hanna', 'silent-letters').assign}
          onSuccess={() => {}}
          onClose={() => {}}
        />
      </LocalizationProvider>
    </ApolloProvider>,
  );
  await page.getByRole('button', { name: 'change: Remove the assignment' }).click();
  await page.getByRole('button', { name: /^Choose date/ }).click();
}

test('what shows now is removed two weeks later, or on the same day, also in the afternoon', async () => {
  const now = DateTime.fromISO('2027-03-10T15:00');
  vi.useFakeTimers({ toFake: ['Date'], now: now.toJSDate() });
  onTestFinished(() => {
    vi.useRealTimers();
  });
  await chooseEnd();
  await expect.element(page.getByRole('gridcell', { selected: true })).toHaveTextContent('24');
  await expect.element(page.getByRole('gridcell', { name: '10', exact: true })).toBeEnabled();
  await expect.element(page.getByRole('gridcell', { name: '9', exact: true })).toBeDisabled();
});

test('on a low screen the calendar lies in sight as a whole', async () => {
  const { innerWidth, innerHeight } = window;
  await page.viewport(1024, 480);
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
  await chooseEnd();
  await expect.element(page.getByRole('button', { name: 'OK' })).toBeInViewport({ ratio: 1 });
  await expect.element(page.getByRole('button', { name: 'Next month' })).toBeInViewport({ ratio: 1 });
});
