import { INTERCOM_APP_ID } from '../settings';

/** What the host page may have loaded besides the client; where it has not, nothing happens. */
type Widgets = {
  Intercom?(command: string, options?: object): void;
  Appcues?: { identify(userId: string): void; page(): void };
};
const widgets = () => window as Widgets;

/** The chat with the support team. */
export const ChatWidget = {
  boot(userId: string) {
    if (INTERCOM_APP_ID) widgets().Intercom?.('boot', { app_id: INTERCOM_APP_ID, user_id: userId });
  },
  shutdown() {
    if (INTERCOM_APP_ID) widgets().Intercom?.('shutdown');
  },
};

/** Tours of new pages: they begin by who is there and what is shown. */
export const ProductTour = {
  identify: (userId: string) => widgets().Appcues?.identify(userId),
  page: () => widgets().Appcues?.page(),
};
