import type { ReactNode } from 'react';

type SlotLook = { label: string; width: number; height: number; viewBox: string; drawing: ReactNode };

/** The places of the avatar, in the order of their links. */
export const slots = {
  face: {
    label: 'Face',
    width: 23,
    height: 23,
    viewBox: '0 0 115 115',
    drawing: (
      <path
        fillRule="evenodd"
        d="M57.500 2a55.500 55.500 0 1 1 0 111a55.500 55.500 0 0 1 0-111ZM39 32a8 11 0 1 0 0 22a8 11 0 0 0 0-22ZM76 32a8 11 0 1 0 0 22a8 11 0 0 0 0-22ZM26 64Q24 64 25 67Q32 92 57.500 92T90 67Q91 64 89 64Q57 72 26 64Z"
      />
    ),
  },
  head: {
    label: 'Head',
    width: 36.5,
    height: 24.5,
    viewBox: '0 0 241.8 165.5',
    drawing: (
      <>
        <path d="M66 62Q68 4 98 4Q110 4 121 10Q132 4 144 4Q174 4 176 62Q121 78 66 62ZM6 62Q2 54 12 52L52 50Q54 62 56 70Q121 90 186 70Q188 62 190 50L230 52Q240 54 236 62Q220 92 121 92T6 62Z" />
        <path
          fillRule="evenodd"
          d="M44 104Q121 122 198 104Q206 102 205 112Q200 162 164 162Q140 162 130 142Q121 132 112 142Q102 162 78 162Q42 162 37 112Q36 102 44 104ZM82 122a20 12 0 1 0 0 24a20 12 0 0 0 0-24ZM160 122a20 12 0 1 0 0 24a20 12 0 0 0 0-24Z"
        />
      </>
    ),
  },
  torso: {
    label: 'Torso',
    width: 28,
    height: 24,
    viewBox: '0 0 100 87.9',
    drawing: (
      <path d="M32 3Q36 2 38 5Q42 13 50 13T62 5Q64 2 68 3L82 9Q87 11 89 16L98 38Q99 42 96 44L84 49Q80 51 78 47L76 42V80Q76 86 70 86H30Q24 86 24 80V42L22 47Q20 51 16 49L4 44Q1 42 2 38L11 16Q13 11 18 9Z" />
    ),
  },
  legs: {
    label: 'Legs',
    width: 18,
    height: 29,
    viewBox: '0 0 34.8 51.7',
    drawing: (
      <path d="M5 1H30Q32 1 32 3V7H3V3Q3 1 5 1ZM3 9.500H32L34 48Q34 51 31 51H24Q21 51 21 48L18.500 24Q17.400 21 16.300 24L14 48Q14 51 11 51H4Q1 51 1 48Z" />
    ),
  },
  feet: {
    label: 'Feet',
    width: 22,
    height: 29,
    viewBox: '0 0 66.9 83.4',
    drawing: (
      <>
        <path d="M15 20Q28 20 28 38Q28 50 25 60Q23 71 15 71T6 60Q3 50 2 40Q1 20 15 20ZM52 32Q66 32 65 52Q64 62 61 72Q59 83 51 83T42 72Q39 62 39 50Q39 32 52 32Z" />
        <circle cx="25" cy="12" r="5" />
        <circle cx="16" cy="9" r="4.500" />
        <circle cx="7.500" cy="12" r="4" />
        <circle cx="42" cy="24" r="5" />
        <circle cx="51" cy="21" r="4.500" />
        <circle cx="59.500" cy="24" r="4" />
      </>
    ),
  },
  colour: {
    label: 'Colour',
    width: 24,
    height: 24,
    viewBox: '0 0 70.5 71.6',
    drawing: (
      <path
        fillRule="evenodd"
        d="M50 5Q57-1 65 6T66 21L56 31L59 34Q62 38 59 41T52 41L30 19Q27 15 30 12T37 12L40 15ZM30 26L45 41L22 64Q19 67 15 67L10 67L6 70Q3 72 1 70T1 65L4 61L4 56Q4 52 7 49ZM31 34L13 52Q11 54 11 57L11 60L14 60Q17 60 19 58L37 40Z"
      />
    ),
  },
  back: {
    label: 'Back',
    width: 24,
    height: 23.4,
    viewBox: '0 0 24 23.4',
    drawing: (
      <>
        <path
          fillRule="evenodd"
          d="M9 4V3Q9 0 12 0T15 3V4Q20 5 20 10V20Q20 23 17 23H7Q4 23 4 20V10Q4 5 9 4ZM10.700 3.700H13.300V3Q13.300 1.700 12 1.700T10.700 3ZM8 8.500H16Q16.800 8.500 16.800 9.300T16 10.100H8Q7.200 10.100 7.200 9.300T8 8.500ZM8 13H16Q17 13 17 14V18.500Q17 19.500 16 19.500H8Q7 19.500 7 18.500V14Q7 13 8 13Z"
        />
        <path d="M2.600 11V20Q0 20 0 17.500V14Q0 11.500 2.600 11ZM21.400 11V20Q24 20 24 17.500V14Q24 11.500 21.400 11Z" />
      </>
    ),
  },
} satisfies Record<string, SlotLook>;
export type SlotName = keyof typeof slots;

/** An address may name a place that nobody has. */
export const toSlotName = (text: string): SlotName =>
  Object.hasOwn(slots, text) ? (text as SlotName) : 'head';

export function SlotIcon({ slot }: { slot: SlotName }) {
  const { width, height, viewBox, drawing } = slots[slot];
  return (
    <svg
      className="NavIcon"
      width={width}
      height={height}
      viewBox={viewBox}
      fill="currentColor"
      aria-hidden="true"
    >
      {drawing}
    </svg>
  );
}
