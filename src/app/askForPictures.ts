import { TRIES, untilAwake } from '../sleep';

/** How often the picture of an address has not come, for each place on the page. */
const failures = new WeakMap<HTMLImageElement, { src: string; count: number }>();

/** Asks again for pictures that did not come. Their page hears of it, and shows something else, after the last try. */
export const askForPictures = () =>
  addEventListener(
    'error',
    (event) => {
      const { target: picture } = event;
      if (!(picture instanceof HTMLImageElement)) return;
      const { src } = picture;
      const before = failures.get(picture);
      const count = before?.src === src ? before.count + 1 : 1;
      failures.set(picture, { src, count });
      if (count >= TRIES) return;
      event.stopPropagation();
      untilAwake(count).then(() => {
        if (picture.src === src) picture.src = src;
      });
    },
    true,
  );
