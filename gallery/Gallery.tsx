import { useState } from 'react';
import * as art from '#art';
import { ArtPage } from './ArtPage';
import { ScenePage } from './ScenePage';
import { sceneNames } from './scenes';
import { addressOf, useAddress } from './useAddress';

const lists = [
  { kind: 'scene', heading: 'Scenes', names: sceneNames },
  { kind: 'art', heading: 'Art and sound', names: Object.keys(art) },
];

/** 'tarnwick/games/lantern_row/lanternRow' reads as 'games / lantern row'. */
const labelOf = (name: string) => {
  const folders = name.split('/');
  const file = folders.pop() ?? '';
  const place = folders.filter((folder) => folder !== 'tarnwick');
  const plain = (text: string) => text.replaceAll('_', '').toLowerCase();
  if (plain(place.at(-1) ?? '') !== plain(file)) place.push(file);
  return place.join(' / ').replaceAll('_', ' ');
};

export function Gallery() {
  const { kind, name, settings } = useAddress();
  const [search, setSearch] = useState('');
  return (
    <>
      <nav>
        <h1>Gallery</h1>
        <input
          type="search"
          placeholder="Find"
          aria-label="Find"
          value={search}
          onChange={(event) => setSearch(event.target.value.toLowerCase())}
        />
        {lists.map((list) => (
          <section key={list.kind}>
            <h2>{list.heading}</h2>
            {list.names
              .filter((each) => labelOf(each).toLowerCase().includes(search))
              .map((each) => (
                <a
                  className="entry"
                  key={each}
                  href={addressOf(list.kind, each)}
                  aria-current={kind === list.kind && name === each ? 'page' : undefined}
                >
                  {labelOf(each)}
                </a>
              ))}
          </section>
        ))}
      </nav>
      <main>
        {kind === 'scene' && <ScenePage key={name} name={name} settings={settings} label={labelOf(name)} />}
        {kind === 'art' && <ArtPage key={name} name={name} />}
        {!kind && <p>Every view and widget at its telling moments, and all that the workshop has made.</p>}
      </main>
    </>
  );
}
