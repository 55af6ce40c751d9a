/** What is written may hold signs that nobody reads aloud. */
type Story = { title: string; pages: readonly string[]; written?: readonly string[] };
type Picture = () => string;

/** A book: the texts of its story, each under its picture. */
export function illustrate(
  { title, pages, written = pages }: Story,
  cover: Picture,
  pictures: readonly Picture[],
) {
  if (pages.length !== pictures.length) throw new Error(`"${title}" needs one picture for each page.`);
  return { title, cover, pages: pictures.map((picture, i) => ({ picture, text: written[i] ?? '' })) };
}
