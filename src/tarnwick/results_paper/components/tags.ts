import { defineComponent, type Instance } from '../../core/declare';

// Marks by which systems find what they change later.
const respTrophy = defineComponent({ type: 'respTrophy', state: {} });
const respScoreStar = defineComponent({ type: 'respScoreStar', state: {} });
const respTrophyStar = defineComponent({ type: 'respTrophyStar', state: {} });
const respSmallConfetti = defineComponent({ type: 'respSmallConfetti', state: {} });
const respBigConfetti = defineComponent({ type: 'respBigConfetti', state: {} });
const respStatusText = defineComponent({ type: 'respStatusText', state: {} });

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
    respTrophy: Instance<typeof respTrophy>;
    respScoreStar: Instance<typeof respScoreStar>;
    respTrophyStar: Instance<typeof respTrophyStar>;
    respSmallConfetti: Instance<typeof respSmallConfetti>;
    respBigConfetti: Instance<typeof respBigConfetti>;
    respStatusText: Instance<typeof respStatusText>;
  }
}
