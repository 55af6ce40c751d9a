import { ENOUGH_FOR_REWARD, missionAccuracy } from './marks';
import { findMission } from './missions';
import type { Chest, Rarity, StudentMission } from './state';

const LETTERS = 'eeeaaiioonnrrttllssuuddgghhmbcpfywkvxzjq';

/** What a chest holds, by its kind: gems, and tiles of each rarity. */
const contents: Record<Chest['kind'], { gems: number; tiles: Rarity[] }> = {
  COMMON: { gems: 4, tiles: ['COMMON', 'COMMON', 'COMMON'] },
  GEM: { gems: 12, tiles: [] },
  RARE: { gems: 6, tiles: ['COMMON', 'COMMON', 'RARE', 'RARE'] },
  MYTHIC: { gems: 8, tiles: ['COMMON', 'COMMON', 'RARE', 'RARE', 'MYTHIC'] },
};

/** The chest that a finished mission earns. It is empty when the marks were too low; some missions have none. */
export function chestOf(mission: StudentMission, newId: () => number): Chest | undefined {
  const kind = findMission(mission.ref)?.chest;
  if (!kind || kind === 'BLANK') return undefined;
  const isEarned = (missionAccuracy(mission) ?? 0) >= ENOUGH_FOR_REWARD;
  const { gems, tiles } = isEarned ? contents[kind] : { gems: 0, tiles: [] };
  return {
    id: String(newId()),
    kind,
    gems,
    tiles: tiles.map((rarity) => {
      const id = newId();
      const letter = LETTERS[(id * 17 + mission.id * 5) % LETTERS.length] ?? 'e';
      return { id: String(id), name: letter, rarity };
    }),
    missionId: mission.id,
  };
}
