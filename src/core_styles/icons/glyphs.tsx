/**
 * The signs of the student's pages: one idea each, in a box of 100 by 100, round ends, one colour.
 * They take the colour of their drawing's `fill`; an icon set gives each its frame, size and colour.
 */
import type { ReactNode } from 'react';

/** Holes are cut where two outlines lie over each other. */
const Cut = ({ d }: { d: string }) => <path fillRule="evenodd" d={d} />;

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
/** A bar with round ends, turned about the middle of the box. */
const Bar = ({ turn, length = 112, width = 20 }: { turn: number; length?: number; width?: number }) => (
  <rect
    x={50 - length / 2}
    y={50 - width / 2}
    width={length}
    height={width}
    rx={width / 2}
    transform={`rotate(${turn} 50 50)`}
  />
);

/** A line with round ends and corners, in the colour of the text around it. */
export const line = (d: string, width: number) => (
  <path
    d={d}
    fill="none"
    stroke="currentColor"
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

export const Cross = () => (
  <>
    <Bar turn={45} />
    <Bar turn={-45} />
  </>
);
/** A disc with the cross cut out of it. */
export const CrossDisc = () => (
  <Cut
    d={`${circle(50, 50, 48)}M50 41L64 27Q69 23 73 27T73 36L59 50L73 64Q77 69 73 73T64 73L50 59L36 73Q31 77 27 73T27 64L41 50L27 36Q23 31 27 27T36 27Z`}
  />
);

export const Rocket = () => (
  <g transform="translate(2 -2) rotate(45 50 50)">
    <Cut d={`M50 -2C67 14 74 36 70 64H30C26 36 33 14 50 -2Z${circle(50, 32, 9)}`} />
    <path d="M25 40L10 58Q7 63 8 72L26 65ZM75 40L90 58Q93 63 92 72L74 65Z" />
    <path d="M37 71H63Q62 90 50 102Q38 90 37 71Z" />
  </g>
);
export const Chest = () => (
  <>
    <Cut d={`M12 64H88V90Q88 96 82 96H18Q12 96 12 90Z${box(43, 60, 14, 18, 6)}`} />
    <path d="M12 58V52Q12 36 28 36H72Q88 36 88 52V58Z" />
    <path d="M46 8Q46 4 50 4T54 8V24Q54 28 50 28T46 24ZM18 16Q16 12 20 10T26 12L32 22Q34 26 30 28T24 26ZM82 16Q84 12 80 10T74 12L68 22Q66 26 70 28T76 26Z" />
  </>
);
/** A storage box with a window in its front, under two lids. */
export const StorageBox = () => (
  <>
    <Cut d={`${box(8, 46, 84, 46, 9)}${box(34, 58, 32, 16, 8)}`} />
    <path d={`${box(16, 27, 68, 12, 6)}${box(27, 9, 46, 12, 6)}`} />
  </>
);
export const Temple = () => (
  <path
    d={`M46 7Q50 4 54 7L91 31Q95 34 93 39Q92 41 88 41H12Q8 41 7 39Q5 34 9 31Z${box(15, 47, 14, 32, 3)}${box(43, 47, 14, 32, 3)}${box(71, 47, 14, 32, 3)}${box(6, 84, 88, 12, 5)}`}
  />
);
/** One of the planet's people: a tuft, long ears, a smile. */
export const Face = () => (
  <>
    <Cut
      d={`M50 20C67 20 77 36 77 56C77 73 70 82 50 82S23 73 23 56C23 36 33 20 50 20Z${circle(39, 50, 5.5)}${circle(61, 50, 5.5)}M37 63Q50 70 63 63Q61 75 50 75T37 63Z`}
    />
    <path d="M45 22C39 19 37 12 40 7Q41 5 43 6C48 8 51 13 51 19ZM51 20C49 12 53 6 59 4Q61 3 61 6C63 12 60 18 55 22Z" />
    <path d="M21 34C17 46 18 60 14 77Q11 82 6 77C-2 62 3 38 17 29Q24 27 21 34ZM79 34C83 46 82 60 86 77Q89 82 94 77C102 62 97 38 83 29Q76 27 79 34Z" />
  </>
);
export const OpenBook = () => <path d="M46 22Q26 8 4 16V80Q26 72 46 88ZM54 22Q74 8 96 16V80Q74 72 54 88Z" />;
export const Joystick = () => (
  <>
    <circle cx="42" cy="20" r="17" />
    <rect x="36" y="30" width="12" height="28" rx="3" />
    <Cut d={`${box(6, 62, 88, 32, 12)}${circle(73, 78, 7)}`} />
  </>
);
export const Lifebuoy = () => (
  <g fill="none" stroke="currentColor">
    <circle cx="50" cy="50" r="33" strokeWidth="26" strokeDasharray="41.8 10" strokeDashoffset="20.9" />
    <path strokeWidth="5" d={`${circle(50, 50, 45)}${circle(50, 50, 21)}`} />
  </g>
);
export const Door = () => (
  <>
    <path d="M44 6H24Q8 6 8 22V78Q8 94 24 94H44Q50 94 50 88T44 82H26Q20 82 20 76V24Q20 18 26 18H44Q50 18 50 12T44 6Z" />
    <path d="M66 24Q71 20 75 24L96 45Q100 50 96 55L75 76Q71 80 66 76T66 67L76 57H40Q33 57 33 50T40 43H76L66 33Q62 28 66 24Z" />
  </>
);
export const MenuBars = () => (
  <path d={`${box(8, 14, 84, 16, 8)}${box(8, 42, 84, 16, 8)}${box(8, 70, 84, 16, 8)}`} />
);
/** A browser window with an arrow to two of its corners. */
export const GrowingWindow = () => (
  <>
    <Cut
      d={`${box(0, 0, 100, 80, 8)}${box(6, 17, 88, 57, 4)}${circle(10, 8.5, 3)}${circle(20, 8.5, 3)}${circle(30, 8.5, 3)}`}
    />
    <path d="M60 24H82Q86 24 86 28V46L79 39L64 54L56 46L71 31ZM40 67H18Q14 67 14 63V45L21 52L36 37L44 45L29 60Z" />
  </>
);

type DrawingProps = {
  children: ReactNode;
  viewBox: string;
  scale: number;
  className?: string;
  fill?: string;
};
/** One sign in a set's own view box. Beside a label it says nothing new, so readers aloud pass it by. */
export const Drawing = ({ children, viewBox, scale, className, fill }: DrawingProps) => (
  <svg aria-hidden="true" viewBox={viewBox} className={className} fill={fill} color={fill}>
    <g transform={`scale(${scale})`}>{children}</g>
  </svg>
);
