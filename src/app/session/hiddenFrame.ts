import { TRIES } from '../../sleep';

const PATIENCE_MS = 2000;

type Frames = {
  address: string;
  /** Of the page that is to speak. */
  origin: string;
  onMessage(data: unknown): void;
  onLoad?(frame: HTMLIFrameElement): void;
};

/**
 * Opens an address unseen, and again beside it until one of its frames speaks. On a busy line a frame may hold a proxy's
 * excuse, or nothing: Safari does not even tell that it has failed.
 */
function openFrames({ address, origin, onMessage, onLoad }: Frames) {
  const frames = new Set<HTMLIFrameElement>();
  function open() {
    const frame = document.createElement('iframe');
    frame.hidden = true;
    frame.title = 'Sign-in';
    frame.src = address;
    frame.addEventListener('load', () => onLoad?.(frame));
    frames.add(document.body.appendChild(frame));
  }
  function close(frame: HTMLIFrameElement) {
    frame.remove();
    frames.delete(frame);
  }
  open();
  const timer = setInterval(() => (frames.size < TRIES ? open() : clearInterval(timer)), PATIENCE_MS);
  const listen = (event: MessageEvent) => {
    const isSpeaker = ({ contentWindow }: HTMLIFrameElement) => contentWindow === event.source;
    if (event.origin !== origin || ![...frames].some(isSpeaker)) return;
    clearInterval(timer);
    for (const frame of frames) if (!isSpeaker(frame)) close(frame);
    onMessage(event.data);
  };
  addEventListener('message', listen);
  return {
    frames,
    close() {
      clearInterval(timer);
      removeEventListener('message', listen);
      frames.forEach(close);
    },
  };
}

/** Runs inside the hidden frame: hands the identity host's answer to the page that opened it. */
export const postAnswerToPage = () => parent.postMessage({ signInAnswer: location.href }, location.origin);

/** Some browsers and networks let no frame answer. */
export class FrameIsSilent extends Error {}

/** Opens an address that ends at this client's silent callback, and gives the answer that arrives there. */
export async function askInHiddenFrame(address: string, timeout: number): Promise<string> {
  let stop = () => {};
  const answer = new Promise<string>((resolve, reject) => {
    const timer = setTimeout(
      () => reject(new FrameIsSilent('The hidden frame got no answer in time')),
      timeout,
    );
    const onMessage = (data: { signInAnswer?: unknown } | null) => {
      if (typeof data?.signInAnswer === 'string') resolve(data.signInAnswer);
    };
    const { close } = openFrames({ address, origin: location.origin, onMessage });
    stop = () => {
      clearTimeout(timer);
      close();
    };
  });
  return answer.finally(stop);
}

/** Asks the identity host's own page, at once and every two seconds, whether this session is still the same. */
export function watchSession(address: string, question: string, onAnswer: (isSame: boolean) => void) {
  const { origin } = new URL(address);
  // Not as its result: Safari would name the frame itself as the sender, which would then answer itself for ever.
  const ask = ({ contentWindow }: HTMLIFrameElement) => {
    contentWindow?.postMessage(question, origin);
  };
  const onMessage = (data: unknown) => onAnswer(data !== 'changed');
  const { frames, close } = openFrames({ address, origin, onMessage, onLoad: ask });
  const timer = setInterval(() => frames.forEach(ask), 2000);
  return () => {
    clearInterval(timer);
    close();
  };
}
