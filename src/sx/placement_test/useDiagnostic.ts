import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useErrorModal } from '../../app/errors';
import { EventRefused, toRefusal } from '../../app/events';
import { ok, SubscriptionHook, toGraphqlError, useAnswer } from '../../app/graphql';
import { growingPause, wait } from '../../app/growingPause';
import { fromAccentString, fromLocaleString } from '../../app/locale';
import { diagnosticEvents, getVocals, startDiagnostic } from './diagnosticDocuments';
import { makeExtraVocals, makeProps } from './diagnosticProps';

/** The test and the language in which its words are spoken, as the address names them. */
export type Params = { userId: string; studentDiagnosticId: string; locale?: string; accent?: string };

const languageOf = ({ locale, accent }: Params) => ({
  ...(locale !== undefined && { locale: fromLocaleString(locale) }),
  ...(accent !== undefined && { accent: fromAccentString(accent) }),
});
const toKind = (error?: { message: string }) => toGraphqlError(error ?? { message: 'No data' });

type Vocals = ReturnType<typeof makeExtraVocals>;

/** What is said besides the words; nothing while it loads. */
export const useVocals = (params: Params) =>
  useAnswer(
    getVocals,
    { params: { kind: 'sd', ...languageOf(params) } },
    {
      read: ({ getExtraVocalsForGameKind }) => makeExtraVocals(getExtraVocalsForGameKind),
      errorKind: toKind,
    },
  ).data;

/** Asks for the test until the service has heard it; gives the function that asks once more. */
export function useStart({ studentDiagnosticId }: Params) {
  const client = useApolloClient();
  const { onSetError } = useErrorModal();
  const isOpen = useRef(true);

  async function start(failures = 0): Promise<void> {
    try {
      await client.mutate({ mutation: startDiagnostic.document, variables: { studentDiagnosticId } });
    } catch (error) {
      if (!isOpen.current) return;
      if (toRefusal(error) instanceof EventRefused) return onSetError(toGraphqlError(error as Error));
      await wait(growingPause(failures + 1));
      if (isOpen.current) await start(failures + 1);
    }
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    isOpen.current = true;
    start();
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => void start();
}

type Props = ReturnType<typeof makeProps>;
const nothingYet = (): Props[] => [];

/**
 * The view's props for each event of the test: every one is on show for a moment, in order, however fast they come.
 * `lastWordId` stands at the end of what the service has sent so far.
 */
export function useEvents(params: Params, vocals: Vocals) {
  const { userId, studentDiagnosticId } = params;
  const received = useRef<Props[]>([]);
  const all = SubscriptionHook.useWithError(
    nothingYet,
    nothingYet,
    ({ diagnosticEvents: event }) => {
      received.current = [...received.current, makeProps(event, vocals)];
      return ok(received.current);
    },
    toKind,
    { userId, studentDiagnosticId, ...languageOf(params) },
    diagnosticEvents,
  );
  const [shown, setShown] = useState(0);
  useEffect(() => {
    if (shown < all.length - 1) setShown(shown + 1);
  }, [shown, all]);
  return { props: all[shown], lastWordId: all.at(-1)?.wordGameContent.words.at(-1)?.id };
}
