/** The colours of the product, each with a role. Those marked "fixed" are the product's own. */
export const C = {
  // the world, far to near
  sky: '#7FCFE9', // day sky, still water; fixed
  haze: '#BFE8EA', // farthest hills, snow shade
  vale: '#9BD6A4', // middle hills, far trees
  meadow: '#95D36E', // near ground, lit side
  leaf: '#45A966', // trees, bushes, crocodile
  deep: '#256F55', // foreground, foot of hills
  paper: '#F6E6BF', // paths, walls, pages
  earth: '#A9714B', // wood, soil, rope
  night: '#12365C', // night sky, deep sea, caves
  // people and things
  fur: '#CD6035', // Vaveriza, recoloured in play; fixed
  antler: '#BB713F', // its antlers, recoloured too; fixed
  sprout: '#90B541', // the avatar's first skin; fixed
  cream: '#F9DCB0', // muzzles, bellies, bare wood
  denim: '#3D5A96', // penguin, dark clothes
  plum: '#6B2A55', // noses, mouths
  coral: '#F0838A', // tongues, inner ears, petals
  dusk: '#3B1A4A', // every line and shadow: there is no black
  // signs and words
  blue: '#0C9CE5', // buttons, progress; fixed
  press: '#0077B3', // pressed button; fixed
  right: '#4CB963', // marks a right answer; fixed
  wrong: '#F23446', // marks a wrong answer; fixed
  gold: '#FFC93C', // rewards, stars, light
  orange: '#F68016', // mission card, beaks; fixed
  purple: '#9966CC', // mission card, Zozirezi; fixed
  white: '#FFFFFF', // rims, cards, icons; fixed
  ink: '#062C45', // text on light; fixed
  slate: '#3C3E3F', // words on cards; fixed
} as const;

/** Mixes two #rrggbb colours: 0 gives a, 1 gives b. */
export function mix(a: string, b: string, t: number) {
  const channels = (colour: string) => [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
  const to = channels(b);
  const mixed = channels(a).map((value, i) => Math.round(value + ((to[i] ?? 0) - value) * t));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** The line colour of a thing: its own colour, most of the way to dusk. */
export const lineOf = (colour: string) => mix(colour, C.dusk, 0.72);

/** What the game makes of a drawing that it tints: every colour multiplied by the tint. */
export const tinted = (body: string, tint: string) =>
  body.replace(/#[0-9a-f]{6}/gi, (colour) => {
    const product = (i: number) =>
      (Number.parseInt(colour.slice(i, i + 2), 16) * Number.parseInt(tint.slice(i, i + 2), 16)) / 255;
    return `#${[1, 3, 5].map((i) => Math.round(product(i)).toString(16).padStart(2, '0')).join('')}`;
  });
