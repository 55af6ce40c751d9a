import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { formatContentAsBlock, serializeDocument } from '../../src/exercises/document/exerciseDocument';
import { exerciseTexts } from '../seeds/exercises';
import { exerciseContent } from './exercises';

test.each([...exerciseTexts.keys()])('the pages can play "%s"', (name) => {
  const pictures: string[] = [];
  const { content } = exerciseContent(name, (path) => {
    pictures.push(path);
    return `/${path}`;
  });
  const undrawn = pictures.filter((path) => !existsSync(`build/art/${path}`));
  expect(undrawn, 'pictures that nobody has drawn').toEqual([]);
  const read = serializeDocument([formatContentAsBlock(content)]);
  expect(read).not.toContain('Unknown');
  expect(read).not.toMatch(/[{*]\w+[*}]|\\_/); // nothing of the notation is left in a text
  const openLines = exerciseTexts.get(name)?.match(/^.*\{[^}]*$/gm);
  expect(openLines, 'a brace is not closed on its line').toBeFalsy();
});
