import '../../../tests/singleClicks';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { DateTime, Settings } from 'luxon';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { AssignDialog } from './AssignDialog';
import { missionRequests, type Schedule } from './sending';

const change = (what: string) => page.getByRole('button', { name: `change: ${what} the assignment` }).click();

const onClose = vi.fn();
/** The dialog with its end open. It answers what has been sent. */
async function changeEnd() {
  let sent: Schedule = {};
  const { assign } = missionRequests('hanna', 'silent-letters');
  const toVariables: typeof assign.toVariables = (userIds, schedule) => {
    sent = schedule;
    return assign.toVariables(userIds, schedule);
  };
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
          request={{ ...assign, toVariables }}
          onSuccess={() => {}}
          onClose={onClose}
        />
      </LocalizationProvider>
    </ApolloProvider>,
  );
  await change('Remove');
  return () => sent;
}
async function chooseEnd() {
  await changeEnd();
  await page.getByRole('button', { name: /^Choose date/ }).click();
}
function stopAt(time: string) {
  vi.useFakeTimers({ toFake: ['Date'], now: DateTime.fromISO(time).toJSDate() });
  onTestFinished(() => {
    vi.useRealTimers();
  });
}

test('what shows now is removed two weeks later, or on the same day, also in the afternoon', async () => {
  stopAt('2027-03-10T15:00');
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

test('a press beside the dialog closes the calendar that is open, and only the next one the dialog', async () => {
  await chooseEnd();
  const beside = document.querySelector('.MuiBackdrop-root') as HTMLElement;
  await page.elementLocator(beside).click({ position: { x: 5, y: 5 } });
  await expect.element(page.getByRole('grid')).not.toBeInTheDocument();
  expect(onClose).not.toHaveBeenCalled();
  beside.click();
  expect(onClose).toHaveBeenCalledOnce();
});

test('the proposed end keeps two weeks from the start, over summer time too, until it is changed', async () => {
  Settings.defaultZone = 'Europe/London';
  onTestFinished(() => {
    Settings.defaultZone = 'system';
  });
  stopAt('2027-03-10T15:00');
  const sent = await changeEnd();
  const day = (field: number) => page.getByRole('spinbutton', { name: 'Day' }).nth(field);
  await change('Show');
  await userEvent.click(day(0));
  await userEvent.keyboard('{Backspace}');
  await expect.element(day(0)).not.toHaveTextContent('11');
  await expect.element(day(1)).toHaveTextContent('25');
  await userEvent.keyboard('24');
  await expect.element(day(1)).toHaveTextContent('7');
  await page.getByRole('button', { name: 'cancel: Show the assignment' }).click();
  await expect.element(day(0)).toHaveTextContent('24');
  await change('Show');
  await page.getByRole('button', { name: 'Assign', exact: true }).click();
  const { start, end } = sent();
  expect([start, end].map((date) => date?.toFormat('d MMM HH:mm'))).toEqual(['24 Mar 08:00', '7 Apr 17:00']);
});

test('an end that the teacher chose stays where it is, also before a later start', async () => {
  stopAt('2027-03-10T15:00');
  await changeEnd();
  const day = (field: number) => page.getByRole('spinbutton', { name: 'Day' }).nth(field);
  await userEvent.click(day(0));
  await userEvent.keyboard('20');
  await change('Show');
  await userEvent.click(day(0));
  await userEvent.keyboard('25');
  await expect.element(day(1)).toHaveTextContent('20');
  await expect.element(page.getByText('The assignment would end before it starts.')).toBeVisible();
});
