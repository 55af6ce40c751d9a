import { useState } from 'react';
import { ASSETS_URL } from '../../settings';
import { SlotIcon, type SlotName } from './slots';

const FOLDER = `${ASSETS_URL}avatar/thumbnails/large/`;
export const thumbnailOf = (name: string) => `${FOLDER}${encodeURIComponent(name)}.png`;

/** A picture of the shop; the sign of its place stands for it until it is there. */
export function Picture({ name, slot }: { name: string; slot: SlotName }) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <span className="Item-picture">
      {!isLoaded && <SlotIcon slot={slot} />}
      <img
        src={thumbnailOf(name)}
        alt=""
        hidden={!isLoaded}
        draggable={false}
        onLoad={() => setIsLoaded(true)}
      />
    </span>
  );
}
