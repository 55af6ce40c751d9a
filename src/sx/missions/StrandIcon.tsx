import type { ReactNode } from 'react';
import { Drawing } from '../../core_styles/icons/glyphs';

const Cut = ({ d }: { d: string }) => <path fillRule="evenodd" d={d} />;

/** By the strand's name as the service writes it. */
const strands: Record<string, ReactNode> = {
  /** A page that is being written on. */
  Comprehension: (
    <>
      <Cut d="M20 4H70A10 10 0 0 1 80 14V46L72 54V14Q72 12 70 12H20Q18 12 18 14V86Q18 88 20 88H46L44 96H20A10 10 0 0 1 10 86V14A10 10 0 0 1 20 4Z" />
      <path d="M30 26H60a4 4 0 0 1 0 8H30a4 4 0 0 1 0-8ZM30 44H60a4 4 0 0 1 0 8H30a4 4 0 0 1 0-8ZM30 62H46a4 4 0 0 1 0 8H30a4 4 0 0 1 0-8ZM84 50L96 62L66 92L50 96L54 80Z" />
    </>
  ),
  /** Quotation marks in a speech bubble. */
  Grammar: (
    <Cut d="M20 10H80A16 16 0 0 1 96 26V58A16 16 0 0 1 80 74H46L24 92Q18 96 18 88V74A15 15 0 0 1 4 58V26A16 16 0 0 1 20 10ZM37 27a10 10 0 0 0-4 19q0 6-6 9q-2 3 2 3q18-4 18-21q0-10-10-10ZM66 27a10 10 0 0 0-4 19q0 6-6 9q-2 3 2 3q18-4 18-21q0-10-10-10Z" />
  ),
  /** A mouth that speaks. */
  Phonics: (
    <>
      <Cut d="M16 34Q50 46 84 34Q90 32 89 38Q84 88 50 88T11 38Q10 32 16 34ZM22 43L25 52Q50 58 75 52L78 43Q50 51 22 43ZM50 66Q38 66 32 74Q40 80 50 80T68 74Q62 66 50 66Z" />
      <path d="M4 30Q2 18 14 15Q19 14 19 18T14 23Q11 24 12 29Q12 34 8 34T4 30ZM96 30Q98 18 86 15Q81 14 81 18T86 23Q89 24 88 29Q88 34 92 34T96 30Z" />
    </>
  ),
  /** A book under the glass. */
  ReadingFluency: (
    <>
      <path d="M46 20Q28 8 6 14Q2 15 2 19V76Q2 81 7 80Q28 76 46 86ZM54 20Q72 8 94 14Q98 15 98 19V52A24 24 0 0 0 56 76L54 86Z" />
      <Cut d="M77 52a17 17 0 0 1 14 27l7 8a4 4 0 0 1-6 6l-7-8A17 17 0 1 1 77 52Zm0 7a10 10 0 1 0 0 20a10 10 0 0 0 0-20Z" />
    </>
  ),
  /** An eye that knows the word at once. */
  SightWords: (
    <>
      <Cut d="M50 32Q78 32 96 60Q78 88 50 88T4 60Q22 32 50 32ZM50 40a20 20 0 1 0 0 40a20 20 0 0 0 0-40ZM50 48a12 12 0 1 1 0 24a12 12 0 0 1 0-24Z" />
      <path d="M46 8a4 4 0 0 1 8 0V20a4 4 0 0 1-8 0ZM18 15a4 4 0 0 1 7-3L32 22a4 4 0 0 1-7 4ZM82 15a4 4 0 0 0-7-3L68 22a4 4 0 0 0 7 4Z" />
    </>
  ),
  /** Letters under the glass. */
  Spelling: (
    <>
      <Cut d="M42 4a38 38 0 0 1 31 60l21 21a6.500 6.500 0 0 1-9 9L64 73A38 38 0 1 1 42 4Zm0 8a30 30 0 1 0 0 60a30 30 0 0 0 0-60Z" />
      <path
        d="M18 51L24.500 34L31 51M20.500 45H28.500M37 34V51H42A4.500 4.500 0 0 0 42 42H37H41.500A4 4 0 0 0 41.500 34ZM65 37A8.500 8.500 0 1 0 65 48"
        fill="none"
        stroke="currentColor"
        strokeWidth="3.600"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
  /** A pencil. */
  Writing: (
    <path d="M74 6Q78 2 82 6L94 18Q98 22 94 26L86 34L66 14ZM60 20L80 40L34 86L8 94Q4 96 6 92L14 66Z" />
  ),
};

/** The sign of a strand; its name stands beside it. Nothing for a strand that has none. */
export const StrandIcon = ({ strand }: { strand: string }) =>
  Object.hasOwn(strands, strand) && (
    <Drawing className="subtitleSvgIcon" viewBox="0 0 100 100" scale={1}>
      {strands[strand]}
    </Drawing>
  );
