/** Each release begins with a script of its own name. */
async function isOutdated() {
  const firstScript = document.querySelector('script[type=module][src]')?.getAttribute('src');
  const answer = await fetch('/', { cache: 'no-store' });
  return answer.ok && Boolean(firstScript) && !(await answer.text()).includes(firstScript as string);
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
