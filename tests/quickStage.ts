import type { BrowserContextOptions, Page } from 'playwright';
import { see } from './school';

/** Half the stage's size: a page without a graphics card draws it four times as fast. */
const SCALE = 0.5;
export const smallWindow: BrowserContextOptions = { viewport: { width: 1280 * SCALE, height: 768 * SCALE } };

const TIMES_FASTER = 8;

declare global {
  interface Window {
    /** All that engine views have written since it was last read, without blanks. */
    written: string;
  }
}

/** Runs in the page before its own code. */
function hurry(timesFaster: number) {
  const nextFrame = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (draw) => nextFrame((time) => draw(time * timesFaster));
  const now = performance.now.bind(performance);
  performance.now = () => now() * timesFaster;

  window.written = '';
  const { prototype } = CanvasRenderingContext2D;
  const write = prototype.fillText;
  prototype.fillText = function (text, ...place) {
    window.written += text.replace(/\s/g, '');
    write.call(this, text, ...place);
  };
}

/**
 * Plays engine views as a child does, who sees and presses what is drawn on the canvas, but in quick motion. Takes a
 * page that has shown nothing yet, in a window of that size.
 */
export async function playQuickly(page: Page) {
  await page.addInitScript(hurry, TIMES_FASTER);
  const soon = { timeout: 200 };
  type IsDone = (soon: { timeout: number }) => Promise<void>;
  const until = (isDone: IsDone, press: () => Promise<void>) =>
    see(async () => {
      await press();
      await isDone(soon);
    }).toPass({ timeout: 60_000, intervals: [50] });
  return {
    /** Waits until one of these is written, and answers which. Between looks it does what it is told. */
    async read(texts: readonly string[], meanwhile?: () => Promise<void>) {
      let found: string | undefined;
      await see(async () => {
        const written = await page.evaluate(() => window.written);
        found = texts.find((text) => written.includes(text.replace(/\s/g, '')));
        if (found === undefined) await meanwhile?.();
        see(found).toBeDefined();
      }).toPass({ timeout: 60_000, intervals: [50] });
      await page.evaluate(() => {
        window.written = '';
      });
      return found as string;
    },
    /** Presses this place of the stage until that is to be seen. */
    press: ([x, y]: [x: number, y: number], isDone: IsDone) =>
      until(isDone, () => page.mouse.click(x * SCALE, y * SCALE)),
    /** With a finger, in a window that has touch. */
    tap: ([x, y]: [x: number, y: number], isDone: IsDone) =>
      until(isDone, () => page.touchscreen.tap(x * SCALE, y * SCALE)),
    pressEnter: (isDone: IsDone) => until(isDone, () => page.keyboard.press('Enter')),
  };
}
