import { useEffect, useState } from 'react';
import * as art from '#art';
import type { RoomArt } from '../src/tarnwick/core/assets/art';
import { Pictures } from './Pictures';
import { Sound } from './Sound';
import { StageFrame } from './StageFrame';
import { countSkeletonCells, skeletonStageHeight } from './skeletonScene';

const STAGE_WIDTH = 1250;

function Skeletons({ name, room }: { name: string; room: RoomArt }) {
  const [cells, setCells] = useState(0);
  useEffect(() => void countSkeletonCells(room).then(setCells), [room]);
  if (!cells) return null;
  const height = skeletonStageHeight(cells, STAGE_WIDTH);
  return <StageFrame query={{ skeletons: name, playing: '' }} width={STAGE_WIDTH} height={height} />;
}

const grounds = {
  squares: 'repeating-conic-gradient(#cfe4ec 0 25%, #bdd8e3 0 50%) 0 / 20px 20px',
  night: '#12365c',
};

/** The contact sheet of one room of the workshop. */
export function ArtPage({ name }: { name: string }) {
  const [isDark, setDark] = useState(false);
  const room = (art as Record<string, RoomArt>)[name];
  if (!room) return <p>There is no room {name}.</p>;
  const sounds = Object.entries(room.sounds);
  return (
    <>
      <header>
        <h2>{name.replaceAll('_', ' ')}</h2>
        <label>
          <input type="checkbox" checked={isDark} onChange={() => setDark(!isDark)} /> on a dark ground
        </label>
      </header>
      <div style={{ '--ground': isDark ? grounds.night : grounds.squares } as React.CSSProperties}>
        <Pictures room={room} />
      </div>
      {Object.keys(room.skeletons).length > 0 && (
        <section>
          <h3>Skeletons</h3>
          <Skeletons name={name} room={room} />
        </section>
      )}
      {sounds.length > 0 && (
        <section>
          <h3>Sounds</h3>
          <ul className="sounds">
            {sounds.map(([key, url]) => (
              <Sound key={key} name={key} url={url} />
            ))}
          </ul>
        </section>
      )}
    </>
  );
}
