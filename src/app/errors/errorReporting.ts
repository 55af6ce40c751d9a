import { ENVIRONMENT, RELEASE } from '../../settings';
import type { Reporter } from './reporter';

type Details = { extra?: Record<string, unknown>; userId?: string };
type Options = { key: string; ignoreErrors?: (string | RegExp)[] };

let options: Options | undefined;
let lastEventId: string | undefined;

/** The key is the service's address with the project's public key as user name. */
function endpoint(key: string) {
  const { protocol, host, pathname, username } = new URL(key);
  const project = pathname.slice(pathname.lastIndexOf('/') + 1);
  const api = `${protocol}//${host}${pathname.slice(0, pathname.lastIndexOf('/'))}/api`;
  return {
    envelope: `${api}/${project}/envelope/?sentry_key=${username}&sentry_version=7`,
    dialog: `${api}/embed/error-page/`,
  };
}

/**
 * Stack lines of all browsers: "at name (address:line:column)" and "name@address:line:column". Messages stand among them,
 * some of them whole texts: each step goes through a line once.
 */
function framesOf(stack = '') {
  const frames = stack.split('\n').flatMap((line) => {
    const [, call = '', lineno, colno] = /^(.*):(\d+):(\d+)\)?$/.exec(line) ?? [];
    const filename = call.split(/[\s(@]/).at(-1);
    if (!filename) return [];
    const name = call.slice(0, -filename.length).replace(/^\s*(at )?/, '');
    return [
      {
        function: name.replace(/[ @]?\(?$/, '') || '?',
        filename,
        lineno: Number(lineno),
        colno: Number(colno),
      },
    ];
  });
  return frames.reverse(); // the service wants the failing call last
}

/** Some errors print all that they know, down to a child's words and answers. The beginning says what happened. */
const LONGEST_MESSAGE = 250;
const shortened = (text: string) =>
  text.length > LONGEST_MESSAGE ? `${text.slice(0, LONGEST_MESSAGE)}...` : text;

const isIgnored = (message: string) =>
  options?.ignoreErrors?.some((each) =>
    typeof each === 'string' ? message.includes(each) : each.test(message),
  );

/** Sends failures to the error-reporting service, once it is started. */
export const errorReporting = {
  start(given: Options) {
    options = given;
    addEventListener('error', (event) => errorReporting.captureException(event.error ?? event.message));
    addEventListener('unhandledrejection', (event) => errorReporting.captureException(event.reason));
  },

  captureException(thrown: unknown, { extra, userId }: Details = {}) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown));
    if (!options || isIgnored(`${error.name}: ${error.message}`)) return;
    const id = crypto.randomUUID().replaceAll('-', '');
    const event = {
      event_id: id,
      timestamp: Date.now() / 1000,
      platform: 'javascript',
      level: 'error',
      release: RELEASE,
      environment: ENVIRONMENT,
      exception: {
        values: [
          {
            type: error.name,
            value: shortened(error.message),
            stacktrace: { frames: framesOf(error.stack) },
          },
        ],
      },
      request: { url: location.href.replace(/\?.*/, '') }, // a sign-in answer holds tokens behind the "?"
      user: userId ? { id: userId } : undefined,
      extra,
    };
    lastEventId = id;
    const lines = [{ event_id: id }, { type: 'event' }, event].map((line) => JSON.stringify(line));
    fetch(endpoint(options.key).envelope, { method: 'POST', body: lines.join('\n') }).catch(() => {});
  },

  hasReported: () => lastEventId !== undefined,

  send(text) {
    if (!options) console.error(text); // behind every error page there is a reason, and nobody else hears of it
    errorReporting.captureException(new Error(text));
  },

  /** The service's own form, in which the user says what happened. */
  showReportDialog() {
    if (!options || !lastEventId) return;
    const script = document.createElement('script');
    script.src = `${endpoint(options.key).dialog}?${new URLSearchParams({ dsn: options.key, eventId: lastEventId })}`;
    document.head.append(script);
  },
} satisfies Reporter & Record<string, unknown>;
