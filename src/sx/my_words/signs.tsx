/** Signs of one colour, that of the text around them, in a box of 100 by 100. */
import type { ReactNode } from 'react';
import { line } from '../../core_styles/icons/glyphs';

const drawings = {
  speaker: (
    <>
      <path d="M12 38Q12 34 16 34H30L50 17Q56 12 56 20V80Q56 88 50 83L30 66H16Q12 66 12 62Z" />
      {line('M68 36Q76 50 68 64M80 24Q96 50 80 76', 9)}
    </>
  ),
  search: line('M42 14a28 28 0 1 0 .01 0ZM63 63L86 86', 11),
  plus: <path d="M50 4a46 46 0 1 0 .01 0ZM43 24H57V43H76V57H57V76H43V57H24V43H43Z" fillRule="evenodd" />,
  play: <path d="M32 20Q32 12 40 16L82 44Q90 50 82 56L40 84Q32 88 32 80Z" />,
  pencil: (
    <>
      <path d="M12 88L18 64L66 16Q72 10 78 16L84 22Q90 28 84 34L36 82Z" />
      <path d="M60 24L76 40" stroke="#fcf1dc" strokeWidth="6" />
    </>
  ),
  cross: line('M26 26L74 74M74 26L26 74', 15),
  left: line('M62 20L32 50L62 80', 14),
  right: line('M38 20L68 50L38 80', 14),
  bin: <path d="M22 32H78L73 84Q72 90 66 90H34Q28 90 27 84ZM14 18H36L40 10H60L64 18H86V26H14Z" />,
  binWithCross: (
    <>
      {line('M22 32H78L73 86H27Z', 8)}
      {line('M14 22H86M38 20L42 10H58L62 20M42 50L58 68M58 50L42 68', 8)}
    </>
  ),
} satisfies Record<string, ReactNode>;
export type SignName = keyof typeof drawings;

/** Says nothing to a screen reader: the button around it has the words. */
export const Sign = ({ name }: { name: SignName }) => (
  <svg className="Sign" viewBox="0 0 100 100" fill="currentColor" aria-hidden="true">
    {drawings[name]}
  </svg>
);
