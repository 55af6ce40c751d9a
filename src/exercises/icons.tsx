/** The signs of exercises, each in a box of 100 by 100 and in the colour of its text. */
import { line } from '../core_styles/icons/glyphs';

const filled = (d: string) => <path d={d} fill="currentColor" />;

const drawings = {
  tick: line('M18 54L40 76L82 28', 15),
  cross: line('M26 26L74 74M74 26L26 74', 15),
  /** The right answer, shown on request. */
  bulb: (
    <>
      {line('M38 70Q38 62 32 56Q22 46 22 36A28 28 0 0 1 78 36Q78 46 68 56Q62 62 62 70Z', 10)}
      {line('M40 88H60', 10)}
    </>
  ),
  star: filled('M50 8L62 37L94 39L69 59L77 90L50 73L23 90L31 59L6 39L38 37Z'),
  starOutline: line('M50 14L61 39L88 41L67 58L74 85L50 70L26 85L33 58L12 41L39 39Z', 7),
  down: filled('M16 32H84Q92 32 86 40L56 74Q50 80 44 74L14 40Q8 32 16 32Z'),
  chevronLeft: line('M62 20L32 50L62 80', 14),
  chevronRight: line('M38 20L68 50L38 80', 14),
  play: filled('M30 18Q30 10 37 14L82 44Q88 50 82 56L37 86Q30 90 30 82Z'),
  stop: filled('M28 20H72Q80 20 80 28V72Q80 80 72 80H28Q20 80 20 72V28Q20 20 28 20Z'),
  loud: (
    <>
      {filled('M12 38H28L48 20Q54 16 54 24V76Q54 84 48 80L28 62H12Q8 62 8 58V42Q8 38 12 38Z')}
      {line('M66 36Q76 50 66 64M78 24Q98 50 78 76', 8)}
    </>
  ),
  book: (
    <>
      {filled('M50 26Q34 14 8 18V78Q34 74 50 86Q66 74 92 78V18Q66 14 50 26Z')}
      <path
        d="M50 28V82M18 32Q32 31 41 36M18 46Q32 45 41 50M82 32Q68 31 59 36M82 46Q68 45 59 50"
        fill="none"
        stroke="var(--cut, #0c9ce5)"
        strokeWidth="6"
        strokeLinecap="round"
      />
    </>
  ),
  /** A closed book into which the reader is led: the way on from the last page. */
  bookClosed: (
    <>
      {line('M24 88H80V12H32Q20 12 20 24V78M24 88Q16 86 20 76Q22 72 30 72H80', 9)}
      {line('M51 26V54M39 44L51 56L63 44', 8)}
    </>
  ),
  arrowLeft: line('M82 50H20M44 24L18 50L44 76', 13),
  arrowRight: line('M18 50H80M56 24L82 50L56 76', 13),
  /** The way out. */
  leave: (
    <>
      {line('M50 8a42 42 0 1 0 .01 0Z', 8)}
      {line('M72 50H30M46 32L28 50L46 68', 9)}
    </>
  ),
  exit: (
    <>
      {line('M56 14H24Q16 14 16 22V78Q16 86 24 86H56', 9)}
      {line('M42 50H86M70 33L87 50L70 67', 9)}
    </>
  ),
  list: (
    <>
      {line('M40 24H90M40 50H90M40 76H90', 10)}
      {filled('M8 16h16v16h-16ZM8 42h16v16h-16ZM8 68h16v16h-16Z')}
    </>
  ),
  expand: line('M58 42L84 16M64 14H86V36M42 58L16 84M14 64V86H36', 10),
  shrink: line('M86 14L60 40M58 20V42H80M14 86L40 60M20 58H42V80', 10),
  sheet: line('M22 12H62L80 30V88H22ZM36 40H62M36 56H66M36 72H54', 8),
};

type Props = { icon: keyof typeof drawings; className?: string };

export const ExerciseIcon = ({ icon, className = '' }: Props) => (
  <svg className={`ExerciseIcon ${className}`} viewBox="0 0 100 100" aria-hidden="true">
    {drawings[icon]}
  </svg>
);
