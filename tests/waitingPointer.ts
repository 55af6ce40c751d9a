import type { Page } from 'playwright';

/** Goes somewhere and waits, with the pointer on a spot of the stage, until something can be pressed there. */
export async function untilPressable(
  page: Page,
  { x, y }: { x: number; y: number },
  go: () => Promise<unknown>,
) {
  const moving = setInterval(() => {
    page.mouse.move(x + Math.random(), y).catch(() => {});
  }, 50);
  await go();
  await page.waitForFunction(() => document.body?.style.cursor === 'pointer'); // looks in every frame
  clearInterval(moving);
}
