import { useState } from 'react';
import { buildSubSession, makeUuid, useSendXapi } from '../../app/events';
import { ChestOverlay } from './ChestOverlay';
import { getChestBoxAsset, labelOf } from './chestBoxes';
import type { ChestReward } from './collectionsQueries';
import { useRoom } from './useRoom';

/** So many letters of a title fit in one line of its ribbon. */
const LINE = 25;

type CardProps = { chest: ChestReward; isLeaving: boolean; onClick: () => void; onGone: () => void };

function ChestCard({ chest, isLeaving, onClick, onGone }: CardProps) {
  const { heading, description } = labelOf(chest);
  const box = getChestBoxAsset(chest.rarity);
  return (
    <li
      className={isLeaving ? 'ChestCard is-leaving' : 'ChestCard'}
      onAnimationEnd={() => isLeaving && onGone()}
    >
      <button
        type="button"
        disabled={isLeaving}
        aria-label={`Open the chest: ${heading} ${description}`}
        onClick={onClick}
      >
        {/* Browsers never ask again for a background that did not come. */}
        {box && <img src={box} alt="" />}
        <span className="ChestCard-heading">{heading}</span>
        <span className={`ChestCard-description${description.length > LINE ? ' is-long' : ''}`}>
          {description}
        </span>
      </button>
    </li>
  );
}

type Props = {
  userId: string;
  rewards: readonly ChestReward[];
  /** What the page shows may have changed. */
  onOpened: () => void;
  onClickShop: () => void;
};

/** The chests that wait to be opened. An opened one makes room for the next. */
export function Chests({ userId, rewards, onOpened, onClickShop }: Props) {
  const sendXapi = useSendXapi();
  const room = useRoom();
  const [visitId] = useState(makeUuid);
  const [selected, setSelected] = useState<ChestReward>();
  const [opened, setOpened] = useState<Record<string, 'leaving' | 'gone'>>({});

  const report = (verb: 'STARTED' | 'ACCEPTED' | 'TERMINATED') =>
    sendXapi(buildSubSession(visitId, { userId, type: 'REWARD', verb, payload: { chestId: selected?.id } }));

  function leave({ isOpened, to }: { isOpened: boolean; to?: 'shop' }) {
    setSelected(undefined);
    if (!selected || !isOpened) return;
    setOpened({ ...opened, [selected.id]: 'leaving' });
    if (to === 'shop') onClickShop();
    else report('TERMINATED');
  }
  function remove({ id }: ChestReward) {
    setOpened((before) => ({ ...before, [id]: 'gone' }));
    onOpened();
  }

  const shown = rewards.filter(({ id }) => opened[id] !== 'gone');
  const leavingCount = shown.filter(({ id }) => opened[id]).length;
  return (
    <section className="Rewards" aria-label="Chests">
      {shown.length === 0 && <p>Complete more Missions to earn more Chests.</p>}
      <ul>
        {shown.slice(0, room.chests + leavingCount).map((chest) => (
          <ChestCard
            key={chest.id}
            chest={chest}
            isLeaving={opened[chest.id] === 'leaving'}
            onClick={() => setSelected(chest)}
            onGone={() => remove(chest)}
          />
        ))}
      </ul>
      {selected && (
        <ChestOverlay
          chest={selected}
          onReady={() => report('STARTED')}
          onAccepted={() => report('ACCEPTED')}
          onLeave={leave}
        />
      )}
    </section>
  );
}
