const firstScriptOf = (page: Document) =>
  page.querySelector('script[type=module][src]')?.getAttribute('src') ?? undefined;

/** Each release begins with a script of its own name. What has none is the page of a network's filter. */
async function isOutdated() {
  const answer = await fetch('/', { cache: 'no-store' });
  const newest = firstScriptOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  return answer.ok && newest !== undefined && newest !== firstScriptOf(document);
}

/**
 * Loads code that the page needs now. What does not come may have gone with an older release: then a new page takes this
 * one's place, which knows the new files. Without a network this one stays.
 */
export async function loadCode<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch (error) {
    if (await isOutdated().catch(() => false)) {
      window.location.reload();
      await new Promise(() => {}); // whoever waits sees no error meanwhile
    }
    throw error;
  }
}
