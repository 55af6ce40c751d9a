function openFrame(address: string) {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.title = 'Sign-in';
  frame.src = address;
  return document.body.appendChild(frame);
}

/** Runs inside the hidden frame: hands the identity host's answer to the page that opened it. */
export const postAnswerToPage = () => parent.postMessage({ signInAnswer: location.href }, location.origin);

const MOMENT_MS = 1000;

/** Some browsers and networks let no frame answer. */
export class FrameIsSilent extends Error {}

/** Opens an address that ends at this client's silent callback, and gives the answer that arrives there. */
export async function askInHiddenFrame(address: string, timeout: number): Promise<string> {
  const frame = openFrame(address);
  // On a busy line it may hold a proxy's excuse. A new `src` would be one more step in the browser's history.
  const askAgain = () => setTimeout(() => frame.contentWindow?.location.replace(address), MOMENT_MS);
  frame.addEventListener('load', askAgain, { once: true });
  const listening = new AbortController();
  try {
    return await new Promise<string>((resolve, reject) => {
      const timer = setTimeout(
        () => reject(new FrameIsSilent('The hidden frame got no answer in time')),
        timeout,
      );
      const onMessage = ({ origin, source, data }: MessageEvent) => {
        const isAnswer = origin === location.origin && source === frame.contentWindow;
        if (isAnswer && typeof data?.signInAnswer === 'string') resolve(data.signInAnswer);
      };
      addEventListener('message', onMessage, { signal: listening.signal });
      listening.signal.addEventListener('abort', () => clearTimeout(timer));
    });
  } finally {
    listening.abort();
    frame.remove();
  }
}

/** Asks the identity host's own page, at once and every two seconds, whether this session is still the same. */
export function watchSession(address: string, question: string, onAnswer: (isSame: boolean) => void) {
  const frame = openFrame(address);
  const { origin } = new URL(address);
  // Not as its result: Safari would name the frame itself as the sender, which would then answer itself for ever.
  const ask = () => {
    frame.contentWindow?.postMessage(question, origin);
  };
  frame.addEventListener('load', ask);
  const timer = setInterval(ask, 2000);
  const onMessage = (event: MessageEvent) => {
    if (event.source === frame.contentWindow && event.origin === origin) onAnswer(event.data !== 'changed');
  };
  addEventListener('message', onMessage);
  return () => {
    clearInterval(timer);
    removeEventListener('message', onMessage);
    frame.remove();
  };
}
