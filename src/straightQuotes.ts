/** Tablets write curly quotes by themselves: whoever compares texts, or looks a word up, takes them for straight ones. */
export const withStraightQuotes = (text: string) => text.replace(/[‘’]/g, "'").replace(/[“”]/g, '"');
