const pencil = (x: number, height: number, colour: string) => `
  <g transform="translate(${x} ${768 - height})"><path d="M0 26L13 0L26 26Z" fill="#f6e6bf"/>
  <path d="M9 8L13 0L17 8Z" fill="#3b1a4a"/><path d="M0 26H26V${height}H0Z" fill="${colour}"/>
  <path d="M18 26H26V${height}H18Z" fill="#3b1a4a" opacity=".16"/></g>`;

const fence = (x: number, colours: string[]) =>
  [...colours, ...colours].map((colour, i) => pencil(x + i * 32, 62 + (i % 2) * 12, colour)).join('');

/** A house whose roof is an open book. */
const bookHouse = (x: number, y: number, wall: string, roof: string) => `
  <g transform="translate(${x} ${y})"><path d="M16 100V42L60 14L104 42V100Z" fill="${wall}"/>
  <path d="M88 34H104V100H88Z" fill="#3b1a4a" opacity=".14"/>
  <path d="M60 100V78C60 64 82 64 82 78V100Z" fill="#a9714b"/><rect x="28" y="56" width="20" height="20" rx="4" fill="#bfe8ea"/>
  <path d="M60 12L116 40L110 52L60 27L10 52L4 40Z" fill="#fff"/><path d="M112 46L60 20L8 46" fill="none" stroke="#bfe8ea" stroke-width="2"/>
  <path d="M60 -2Q64 -2 67 0L124 32L118 44L60 14L2 44L-4 32L53 0Q56 -2 60 -2Z" fill="${roof}"/></g>`;

/**
 * What stands behind the sign-in pages: hills, and a village made of what a writer needs. An upright tablet shows the
 * houses alone, and no half a pencil.
 */
export const scenery = `<svg class="scenery" viewBox="0 0 1280 768" preserveAspectRatio="xMidYMax slice" aria-hidden="true">
  <rect width="1280" height="768" fill="#7fcfe9"/>
  <g fill="#fff" opacity=".8"><ellipse cx="1010" cy="86" rx="84" ry="24"/><ellipse cx="1050" cy="66" rx="46" ry="28"/>
  <ellipse cx="690" cy="66" rx="56" ry="16"/><ellipse cx="668" cy="54" rx="30" ry="19"/></g>
  <path d="M0 300C200 190 420 200 640 270S1080 330 1280 210V768H0Z" fill="#bfe8ea"/>
  <path d="M0 420C260 300 460 340 700 400S1100 420 1280 330V768H0Z" fill="#9bd6a4"/>
  <path d="M0 590C300 470 620 560 840 570S1160 520 1280 470V768H0Z" fill="#95d36e"/>
  ${bookHouse(560, 652, '#f6e6bf', '#f0838a')}${bookHouse(700, 664, '#f9dcb0', '#0c9ce5')}
  ${fence(144, ['#ffc93c', '#f0838a', '#45a966'])}${fence(944, ['#9966cc', '#ffc93c', '#0c9ce5'])}
</svg>`;
