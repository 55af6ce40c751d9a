/** The error-reporting service, as far as the client uses it. */
export type Reporter = {
  send(text: string): void;
  /** Asks the user what happened. */
  showReportDialog(): void;
};
