import { defineTag, type Tag } from '../../core/declare';

// Marks by which systems find what they change later.
const respTrophy = defineTag('respTrophy');
const respScoreStar = defineTag('respScoreStar');
const respTrophyStar = defineTag('respTrophyStar');
const respSmallConfetti = defineTag('respSmallConfetti');
const respBigConfetti = defineTag('respBigConfetti');
const respStatusText = defineTag('respStatusText');

export const tags = [
  respTrophy,
  respScoreStar,
  respTrophyStar,
  respSmallConfetti,
  respBigConfetti,
  respStatusText,
];

export const createRESPTrophy = () => 'respTrophy' as const;
export const createRESPScoreStar = () => 'respScoreStar' as const;
export const createRESPTrophyStar = () => 'respTrophyStar' as const;
export const createRESPSmallConfetti = () => 'respSmallConfetti' as const;
export const createRESPBigConfetti = () => 'respBigConfetti' as const;
export const createRESPStatusText = () => 'respStatusText' as const;

declare global {
  interface Components {
    respTrophy: Tag;
    respScoreStar: Tag;
    respTrophyStar: Tag;
    respSmallConfetti: Tag;
    respBigConfetti: Tag;
    respStatusText: Tag;
  }
}
