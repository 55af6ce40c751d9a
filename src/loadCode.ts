import { TRIES, untilAwake } from './sleep';

const firstScriptOf = (page: Document) =>
  page.querySelector('script[type=module][src]')?.getAttribute('src') ?? undefined;

/** Where this tab keeps when it was given new pages at an address, in milliseconds since 1970. */
const newPagesHere = () => `quorvel.newPages ${location.hash}`;
const LONG_AGO = 600_000; // milliseconds: a slow line may take a minute to fail

/** A few in a row, and no more: its code may be missing for everybody, or something in this browser refuses it. */
function mayGetAnother() {
  const before: number[] = JSON.parse(sessionStorage.getItem(newPagesHere()) ?? '[]');
  const lately = before.filter((time) => Date.now() - time < LONG_AGO);
  if (lately.length >= TRIES) return false;
  sessionStorage.setItem(newPagesHere(), JSON.stringify([...lately, Date.now()]));
  return true;
}

/**
 * Each release begins with a script of its own name. What has none is the page of a network's filter. Some browsers ask
 * for a script once in the life of a page: there only a new page helps, whatever the line does.
 */
async function needsNewPage(tries: number) {
  const answer = await fetch('/', { cache: 'no-store' });
  const newest = firstScriptOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  if (!answer.ok || newest === undefined) return false;
  return newest !== firstScriptOf(document) || (tries > 1 && mayGetAnother());
}

/**
 * Safari never asks again for a script that was to be loaded early and did not come, not even on a new page, until somebody
 * fetches it. Those that did come are kept: they cost nothing.
 */
function fetchEarlyScripts() {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
  for (const { href } of links) fetch(href).catch(() => {});
}

/**
 * Loads code that the page needs now. What does not come is asked for again. It may have gone with an older release: then
 * a new page takes this one's place, which knows the new files. Without a network this one stays.
 */
export async function loadCode<T>(load: () => Promise<T>): Promise<T> {
  for (let tries = 1; ; tries += 1)
    try {
      return await load();
    } catch (error) {
      fetchEarlyScripts();
      if (await needsNewPage(tries).catch(() => false)) {
        window.location.reload();
        await new Promise(() => {}); // whoever waits sees no error meanwhile
      }
      if (tries === TRIES) throw error;
      await untilAwake(tries);
    }
}
