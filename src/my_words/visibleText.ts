const UNSEEN = /[\p{Cc}\p{Cs}\p{DI}]/u;
/** They join letters, or pictures, into one sign. */
const JOINERS = ['\u200C', '\u200D', '\uFE0F'];

/** A text without what nobody sees, and what would turn or hide the text around it: names that look alike are alike. */
export function visibleText(text: string) {
  let seen = '';
  for (const sign of text.replace(/[\s\u2800]/g, ' ')) {
    const joins = JOINERS.includes(sign) && (seen.at(-1) ?? ' ') !== ' ';
    if (joins || !UNSEEN.test(sign)) seen += sign;
  }
  return seen;
}
