import { useEffect, useRef } from 'react';
import { ASSETS_URL } from '../../settings';
import { loadPatiently } from '../../sleep';

const DEFINITIONS_URL = `${ASSETS_URL}letter_tiles/TileDefinitions.svg`;

let definitions: Promise<string> | undefined;

/** The art of all tiles, fetched once for all pages. */
async function fetchDefinitions() {
  const answer = await fetch(DEFINITIONS_URL);
  if (!answer.ok) throw new Error(`${DEFINITIONS_URL}: ${answer.status}`);
  return answer.text();
}

/** Stands once on every page with tiles, takes no room, and holds the drawings that each `Tile` refers to by id. */
export function TileDefinitions() {
  const place = useRef<HTMLDivElement>(null);
  useEffect(() => {
    definitions ??= loadPatiently(fetchDefinitions);
    definitions.then(
      (text) => {
        const drawn = new DOMParser().parseFromString(text, 'image/svg+xml').documentElement;
        place.current?.replaceChildren(document.importNode(drawn, true));
      },
      (error) => {
        definitions = undefined; // the next page may have more luck
        console.error(error);
      },
    );
  }, []);
  return <div ref={place} aria-hidden="true" style={{ position: 'absolute' }} />;
}
