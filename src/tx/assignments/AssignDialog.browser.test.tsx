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

test('what shows now is removed two weeks later, or on the same day, also in the afternoon', async () => {
  const now = DateTime.fromISO('2027-03-10T15:00');
  vi.useFakeTimers({ toFake: ['Date'], now: now.toJSDate() });
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => {
    root.unmount();
    vi.useRealTimers();
  });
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
  await expect.element(page.getByRole('gridcell', { selected: true })).toHaveTextContent('24');
  await expect.element(page.getByRole('gridcell', { name: '10', exact: true })).toBeEnabled();
  await expect.element(page.getByRole('gridcell', { name: '9', exact: true })).toBeDisabled();
});
