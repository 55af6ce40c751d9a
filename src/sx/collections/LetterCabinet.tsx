import { useState } from 'react';
import { TileGroup, type TileGroupRecord } from '../tiles';
import { Drawer } from './Drawer';
import { useRoom } from './useRoom';

/** All letters in rows; below the row of the chosen one, a drawer with its tiles. */
export function LetterCabinet({ groups }: { groups: readonly TileGroupRecord[] }) {
  const { letters } = useRoom();
  const [selectedName, setSelectedName] = useState<string>();
  const rows = Array.from({ length: Math.ceil(groups.length / letters) }, (_, row) =>
    groups.slice(row * letters, (row + 1) * letters),
  );
  return rows.map((row) => {
    const id = `drawer-${row[0]?.name}`;
    const selected = row.find(({ name, tiles }) => name === selectedName && tiles.length > 0);
    return (
      <div key={id}>
        <div className="CollectionsRow">
          {row.map((group) => (
            <TileGroup
              key={group.name}
              {...group}
              isSelected={group === selected}
              controls={id}
              onClick={() => setSelectedName(group === selected ? undefined : group.name)}
            />
          ))}
        </div>
        <Drawer id={id} group={selected} />
      </div>
    );
  });
}
