/** The exercises of the sample school, one file each: README.md beside them tells how they are written. */
const files = import.meta.glob<string>(['./*.md', '!./README.md'], {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** The texts by their file's name: "join-the-sentences". The formatter writes a line to fill in as "\\_\\_\\_". */
export const exerciseTexts = new Map(
  Object.entries(files).map(([path, text]) => [
    path.slice('./'.length, -'.md'.length),
    text.replaceAll('\\_', '_'),
  ]),
);

/** The exercise's own title, the first line of its text. */
export const exerciseTitle = (name: string) => {
  const title = /^# (.+)/.exec(exerciseTexts.get(name) ?? '')?.[1];
  if (!title) throw new Error(`There is no exercise "${name}".`);
  return title;
};
