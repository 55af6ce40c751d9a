import { Howler } from 'howler';

type Listener = Parameters<EventTarget['addEventListener']>[1];

/** Counts what views take from the page and have to give back. Start it before the first view. */
export function countResources() {
  const { getContext } = HTMLCanvasElement.prototype;
  const { addEventListener, removeEventListener } = EventTarget.prototype;
  const { createImageBitmap } = window;
  const contexts: WebGL2RenderingContext[] = [];
  const listeners = new Map<string, Set<Listener>>();
  let pictures = 0;

  const listenersOf = (target: unknown, type: string) => {
    const key = `${target === document ? 'document' : 'window'} ${type}`;
    const known = listeners.get(key) ?? new Set();
    listeners.set(key, known);
    return known;
  };
  const isShared = (target: unknown) => target === window || target === document || target === undefined;

  Object.assign(HTMLCanvasElement.prototype, {
    getContext(this: HTMLCanvasElement, ...asked: Parameters<typeof getContext>) {
      const context = getContext.apply(this, asked);
      if (context instanceof WebGL2RenderingContext && !contexts.includes(context)) contexts.push(context);
      return context;
    },
  });
  EventTarget.prototype.addEventListener = function (type, listener, options) {
    addEventListener.call(this, type, listener, options);
    if (!isShared(this) || !listener) return;
    const known = listenersOf(this, type).add(listener);
    const signal = typeof options === 'object' ? options.signal : undefined;
    if (signal) addEventListener.call(signal, 'abort', () => known.delete(listener));
  };
  EventTarget.prototype.removeEventListener = function (type, listener, options) {
    removeEventListener.call(this, type, listener, options);
    if (isShared(this)) listenersOf(this, type).delete(listener);
  };

  window.createImageBitmap = async (...source: unknown[]) => {
    const picture = await (createImageBitmap as (...source: unknown[]) => Promise<ImageBitmap>)(...source);
    pictures += 1;
    picture.close = () => {
      pictures -= 1;
      ImageBitmap.prototype.close.call(picture);
    };
    return picture;
  };

  return {
    count: () => ({
      canvases: document.querySelectorAll('canvas').length,
      pictures,
      gpuContexts: contexts.filter((context) => !context.isContextLost()).length,
      listeners: [...listeners.values()].reduce((sum, { size }) => sum + size, 0),
      sounds: (Howler as unknown as { _howls: unknown[] })._howls.length,
    }),
    giveBack() {
      HTMLCanvasElement.prototype.getContext = getContext;
      Object.assign(EventTarget.prototype, { addEventListener, removeEventListener });
      Object.assign(window, { createImageBitmap });
    },
  };
}
