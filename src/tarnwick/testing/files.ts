/** Answers by address, or by the end of one. */
export type Files = Record<string, BodyInit | null>;

const silence = () => new Response(new Uint8Array(8), { headers: { 'content-type': 'audio/mpeg' } });

/**
 * Answers what a view fetches: the workshop's pictures and skeletons as they were built, every recording with
 * silence, and the rest from the test's own files. A file that is `null`, or that nobody has, is missing.
 */
export function answerFiles(files: Files = {}) {
  const { fetch } = window;
  const fetched: string[] = [];

  window.fetch = async (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    fetched.push(url);
    const known = Object.keys(files).find((name) => url.endsWith(name));
    if (known)
      return files[known] === null ? new Response(null, { status: 404 }) : new Response(files[known]);
    if (/\.(mp3|wav)$/.test(url)) return silence();
    return fetch(input, init);
  };
  return {
    fetched,
    giveBack() {
      window.fetch = fetch;
    },
  };
}
