import type { OutfitRecord } from '../../characters/avatar';
import type { ExtraUser, JourneyMapMission, MissionSelectProps } from './props';

const outfit = (tint: string, shirt: string, legs: string, more: OutfitRecord['items'] = []) => ({
  skin: { tint },
  items: [
    { slot: { name: 'torso' }, textures: ['tee_torso', 'tee_sleeves'], tint: [shirt, shirt] },
    { slot: { name: 'legs' }, textures: ['trousers'], tint: [legs] },
    ...(more ?? []),
  ],
});
const shoes = (tint: string) => ({
  slot: { name: 'feet' },
  textures: ['trainers_left', 'trainers_right'],
  tint: [tint, tint],
});
const tallHat = { slot: { name: 'head' }, textures: ['wizard_head'], tint: ['#ffffff'] };
const cap = (tint: string) => ({ slot: { name: 'head' }, textures: ['cap'], tint: [tint] });

export const student = {
  id: 'student',
  name: 'Mia',
  avatar: outfit('#90b541', '#3fa9e8', '#9a5f92', [shoes('#f68a37')]),
};

export const friends: readonly ExtraUser[] = [
  { userId: 'friend-1', avatar: outfit('#ae9dc4', '#ffc93c', '#5d7fc4', [tallHat, shoes('#f0838a')]) },
  { userId: 'friend-2', avatar: outfit('#e2b773', '#f68a37', '#5d7fc4', [cap('#f25c68'), shoes('#64c07a')]) },
  { userId: 'friend-3', avatar: outfit('#7cc4cf', '#f25c68', '#9a5f92', [shoes('#ffffff')]) },
  { userId: 'friend-4', avatar: outfit('#f0a48a', '#b394dd', '#e3c48d', [cap('#62b4e8')]) },
];

export const mission = (missionId: string, more: Partial<JourneyMapMission> = {}): JourneyMapMission => ({
  missionId,
  missionTitle: `Mission ${missionId}`,
  strand: 'Phonics',
  chestRarity: 'COMMON',
  locked: false,
  teacherAssigned: false,
  ...more,
});

/** `count` missions with the ids a1, a2 ... */
export const missions = (letter: string, count: number, more: Partial<JourneyMapMission> = {}) =>
  Array.from({ length: count }, (_, i) => mission(`${letter}${i + 1}`, more));

export const mapProps = (more: Partial<MissionSelectProps> = {}): MissionSelectProps => ({
  currentStudent: student,
  extraUsers: friends,
  hasDiag: false,
  completedMissions: [],
  incompleteMissions: [],
  ...more,
});
