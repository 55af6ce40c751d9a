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

const HEAD = 'M70 30C101 30 110 55 110 77C110 98 98 107 70 107C42 107 30 98 30 77C30 55 39 30 70 30Z';
const EAR = 'M43 40C25 38 12 64 13 90C14 102 28 103 35 94C42 82 46 60 43 40Z';
const TUFT =
  'M70 34C61 33 56 26 57 20C62 19 65 22 66 25C66 18 68 13 71 11C75 14 76 20 75 25C77 21 80 19 84 20C85 27 79 33 70 34Z';

const eye = (x: number) => `
  <ellipse cx="${x}" cy="69" rx="10" ry="12" fill="#fff"/>
  <ellipse cx="${x + (x < 70 ? 1.5 : -1.5)}" cy="70" rx="7" ry="9" fill="#3b1a4a"/>
  <circle cx="${x - 2}" cy="66" r="2.8" fill="#fff"/>`;

/** A person's face as their avatar has it, in their own skin colour. */
export function portrait({ skin: colour }: Person) {
  const skin = mix(colour, WHITE, 0);
  const line = mix(colour, DUSK, 0.72);
  const shade = mix(colour, DUSK, 0.26);
  const light = mix(colour, WHITE, 0.35);
  const ear = `<path d="${EAR}" fill="${skin}"/>`;
  return `<svg viewBox="0 0 140 140" aria-hidden="true">
  <circle cx="70" cy="70" r="66" fill="${mix(colour, WHITE, 0.72)}"/>
  <clipPath id="head"><path d="${HEAD}"/></clipPath>
  <g stroke="${line}" stroke-width="4" stroke-linejoin="round">
    <path d="${TUFT}" fill="${skin}"/>${ear}<g transform="matrix(-1 0 0 1 140 0)">${ear}</g>
  </g>
  <g clip-path="url(#head)">
    <path d="${HEAD}" fill="${shade}"/><path d="${HEAD}" fill="${skin}" transform="translate(-4 -5)"/>
    <path d="M38 66C40 50 48 41 60 38" fill="none" stroke="${light}" stroke-width="4" stroke-linecap="round"/>
  </g>
  <path d="${HEAD}" fill="none" stroke="${line}" stroke-width="4"/>
  <ellipse cx="42" cy="85" rx="7" ry="4.5" fill="${light}"/><ellipse cx="98" cy="85" rx="7" ry="4.5" fill="${light}"/>
  ${eye(57)}${eye(83)}
  <ellipse cx="70" cy="82" rx="4" ry="2.8" fill="${mix(colour, DUSK, 0.5)}"/>
  <path d="M61 90Q70 97 79 90" fill="none" stroke="#3b1a4a" stroke-width="3" stroke-linecap="round"/>
</svg>`;
}
