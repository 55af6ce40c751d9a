import type { Person } from '../seeds/people';

const DUSK = [0x3b, 0x1a, 0x4a];
const WHITE = [0xff, 0xff, 0xff];

/** A colour such as "0x90b541" mixed towards another one. */
function mix(colour: string, other: number[], share: number) {
  const value = Number(colour);
  const own = [value >> 16, (value >> 8) & 0xff, value & 0xff];
  const mixed = own.map((part, i) => Math.round(part + ((other[i] ?? 0) - part) * share));
  return `rgb(${mixed.join(' ')})`;
}

const ear = (x: number, turn: number, skin: string, line: string) => `
  <g transform="translate(${x} 52) rotate(${turn})">
    <path d="M0 4C-15-4-15-28 0-42C15-28 15-4 0 4Z" fill="${skin}" stroke="${line}" stroke-width="4"/>
    <path d="M0-4C-7-9-7-22 0-31C7-22 7-9 0-4Z" fill="#f0838a"/>
  </g>`;

const eye = (x: number) => `
  <ellipse cx="${x}" cy="70" rx="10" ry="12.5" fill="#fff"/>
  <ellipse cx="${x + (x < 70 ? 1.5 : -1.5)}" cy="71" rx="7" ry="9" fill="#3b1a4a"/>
  <circle cx="${x - 2}" cy="67" r="2.8" fill="#fff"/>`;

/** The person's face as a picture: their own skin colour, ears, and a sprout on top. */
export function portrait({ skin: colour }: Person) {
  const skin = mix(colour, WHITE, 0);
  const line = mix(colour, DUSK, 0.72);
  return `<svg viewBox="0 0 140 140" aria-hidden="true">
  <circle cx="70" cy="70" r="66" fill="${mix(colour, WHITE, 0.72)}"/>
  <clipPath id="face${colour}"><path d="M70 30C102 30 116 50 116 76C116 102 98 116 70 116C42 116 24 102 24 76C24 50 38 30 70 30Z"/></clipPath>
  ${ear(38, -38, skin, line)}${ear(102, 38, skin, line)}
  <path d="M70 32C69 22 71 16 74 11" fill="none" stroke="${line}" stroke-width="4" stroke-linecap="round"/>
  <path d="M73 14C78 2 92 2 98 8C92 18 80 20 73 14Z" fill="#95d36e" stroke="#256f55" stroke-width="3"/>
  <g clip-path="url(#face${colour})">
    <rect width="140" height="140" fill="${mix(colour, DUSK, 0.26)}"/>
    <path d="M66 26C98 26 111 46 111 72C111 98 94 111 66 111C38 111 20 98 20 72C20 46 34 26 66 26Z" fill="${skin}"/>
    <path d="M34 62C37 48 47 40 60 37" fill="none" stroke="${mix(colour, WHITE, 0.4)}" stroke-width="5" stroke-linecap="round"/>
  </g>
  <path d="M70 30C102 30 116 50 116 76C116 102 98 116 70 116C42 116 24 102 24 76C24 50 38 30 70 30Z" fill="none" stroke="${line}" stroke-width="4"/>
  ${eye(57)}${eye(83)}
  <path d="M61 88C65 98 75 98 79 88C73 90 67 90 61 88Z" fill="#6b2a55" stroke="#6b2a55" stroke-width="3" stroke-linejoin="round"/>
</svg>`;
}
