import { PASSED } from '../../src/scores';
import { currencyOf } from '../seeds/people';
import { missionAccuracy } from './marks';
import { findMission } from './missions';
import { complete } from './results';
import type { Chest, Rarity, SchoolState, StudentMission, StudentRecord } from './state';

const LETTERS = 'eeeaaiioonnrrttllssuuddgghhmbcpfywkvxzjq';

/** What a chest holds, by its kind: gems, and tiles of each rarity. */
const contents: Record<Chest['kind'], { gems: number; tiles: Rarity[] }> = {
  COMMON: { gems: 4, tiles: ['COMMON', 'COMMON', 'COMMON'] },
  GEM: { gems: 12, tiles: [] },
  RARE: { gems: 6, tiles: ['COMMON', 'COMMON', 'RARE', 'RARE'] },
  MYTHIC: { gems: 8, tiles: ['COMMON', 'COMMON', 'RARE', 'RARE', 'MYTHIC'] },
};

/** Who collects gems finds them in the place of letters. */
const GEMS_FOR_A_TILE: Record<Rarity, number> = { COMMON: 1, RARE: 2, MYTHIC: 4 };

function fill(kind: Chest['kind'], userId: string, newId: () => number): Pick<Chest, 'gems' | 'tiles'> {
  const { gems, tiles } = contents[kind];
  if (currencyOf(userId) === 'gems')
    return { gems: tiles.reduce((sum, rarity) => sum + GEMS_FOR_A_TILE[rarity], gems), tiles: [] };
  const chooseTile = (rarity: Rarity) => {
    const id = newId();
    return { id: String(id), name: LETTERS[(id * 17) % LETTERS.length] ?? 'e', rarity };
  };
  return { gems, tiles: tiles.map(chooseTile) };
}

/** The chest that a finished mission earns. It is empty when the marks were too low; some missions have none. */
export function chestOf(mission: StudentMission, userId: string, newId: () => number): Chest | undefined {
  const kind = findMission(mission.ref)?.chest;
  if (!kind || kind === 'BLANK') return undefined;
  const isEarned = (missionAccuracy(mission) ?? 0) >= PASSED;
  const content = isEarned ? fill(kind, userId, newId) : { gems: 0, tiles: [] };
  return { id: String(newId()), kind, ...content, missionId: mission.id };
}

/** A mission that has just been completed gives its chest. */
export function endMission(
  { state, newId }: { state: SchoolState; newId: () => number },
  student: StudentRecord,
  mission: StudentMission,
) {
  complete(state, mission);
  const chest = chestOf(mission, student.userId, newId);
  if (chest) student.chests.push(chest);
}

/** For hard work, and for nothing else. */
export function bonusChest(userId: string, newId: () => number): Chest {
  const kind = currencyOf(userId) === 'gems' ? 'GEM' : 'COMMON';
  return { id: String(newId()), kind, ...fill(kind, userId, newId), missionId: null };
}
