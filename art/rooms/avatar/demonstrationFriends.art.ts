import { fill, flip, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, oval, pebble, star } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { flatPngFile } from '../../making/file';
import { bag, CROWN, shirt, shoe, trousers, wings } from './cuts';
import { FACES } from './faces';
import { BOXES, type ClothesSlot } from './figure';

/** The best clothes, for the four friends in pictures of the product. */
const FAIRY = '#e79ad0';
const WATER = '#2fa8a0';
const SAND = '#c9a46a';

const sneaker = () => shoe(C.wrong, C.white, { inside: stroke('M10 -4L-12 6M16 10L-6 20', C.white, 7) });
const slipper = () => shoe(FAIRY, C.gold, { inside: fill(star(-34, 2, 13), C.white) });
const sandal = () => shoe(C.earth, C.cream, { inside: stroke('M-50 -20L10 20M-10 -30L-40 24', C.cream, 9) });
const boot = () => shoe('#7a4a33', '#3f2a2e', { high: 10, inside: fill(box(-36, -8, 34, 10, 4), C.gold) });

const clothes: Partial<Record<ClothesSlot, Record<string, () => string>>> = {
  backpackSlot: {
    fairy_is_joy_wings: () => wings('#ffe3f6'),
    skater_backpack: () => bag(C.denim, mix(C.denim, C.white, 0.25)),
  },
  shirtTorsoSlot: {
    fairy_is_joy_shirt: () =>
      shirt(FAIRY, fill(star(0, -110, 32), C.gold) + fill(box(-130, -30, 260, 22), C.gold)),
    skater_shirt: () => shirt(C.slate, fill('M-30 -150H30L8 -106H40L-24 -40L-6 -92H-38Z', C.gold)),
    tiki_shirt_03: () =>
      shirt(
        WATER,
        [-70, -8, 56].map((x, i) => fill(leaf(x, -60 - i * 30, 62, 30, i * 50 - 40), '#f7d56b')).join(''),
      ),
    adventurer_shirt_01: () =>
      shirt(SAND, fill(box(-74, -120, 50, 44, 8) + box(24, -120, 50, 44, 8), mix(SAND, C.earth, 0.5))),
  },
  pantsSlot: {
    fairy_is_joy_skirt: () =>
      shape(
        [-88, -44, 0, 44, 88].map((x) => leaf(x * 0.7, -44, 128, 62, 180 - x * 0.32)).join(''),
        mix(FAIRY, C.white, 0.25),
        6,
      ),
    skater_pants: () => trousers('#6d7f4a', 'short', { hem: '#54653a' }),
    tiki_pants_01: () => trousers('#e2735a', 'short', { hem: '#f7d56b' }),
    adventurer_pants_01: () => trousers('#8c7a4f', 'long', { hem: '#a9966a' }),
  },
  shoeLSlot: {
    fairy_is_joy_shoe_l: slipper,
    skater_shoes_l: sneaker,
    tiki_shoes_01_1: sandal,
    adventurer_shoes_02_1: boot,
  },
  shoeRSlot: {
    fairy_is_joy_shoe_r: () => flip(slipper),
    skater_shoes_r: () => flip(sneaker),
    tiki_shoes_01_2: () => flip(sandal),
    adventurer_shoes_02_2: () => flip(boot),
  },
  headwearSlot: {
    fairy_is_joy_hair_hat: () =>
      shape(CROWN, '#f2c14e', 11) +
      shape(leaf(0, -290, 110, 130, 0), FAIRY, 8, { inside: fill(star(0, -330, 18), C.white) }) +
      shape(pebble(0, -306, 220, 40, 0.5), C.gold, 5),
    skater_hat: () =>
      shape(CROWN, C.wrong, 11, { inside: fill(box(-170, -214, 340, 40), C.white) }) +
      shape(pebble(0, -206, 300, 50, 0.5), mix(C.wrong, C.dusk, 0.3), 6),
    /** A wreath of flowers. */
    tiki_head_01: () =>
      shape('M-164 -166Q0 -262 164 -166L166 -146Q0 -232 -166 -146Z', C.leaf, 6) +
      [-128, -66, 0, 66, 128]
        .map((x, i) => {
          const y = -216 + (x / 17) ** 2;
          const petals = [0, 72, 144, 216, 288].map((turn) => leaf(x, y, 34, 30, turn)).join('');
          return shape(petals, i % 2 ? C.white : '#f0838a', 4, { line: 8 }) + fill(oval(x, y, 9), C.gold);
        })
        .join(''),
    adventurer_head_01: () =>
      shape(pebble(0, -344, 250, 180, 0.7), '#7a4a33', 11, {
        inside: fill(box(-160, -226, 320, 30), C.gold),
      }) + shape(pebble(0, -212, 410, 54, 0.5), '#7a4a33', 9),
  },
  faceSlot: {
    fairy_is_joy_face: FACES.female_face,
    skater_face: () =>
      FACES.face_cheeky() + fill(box(-18, 30, 36, 12, 6), C.white) + fill(oval(0, 36, 4), FAIRY),
  },
};

export default Object.fromEntries(
  Object.entries(clothes).flatMap(([slot, textures]) =>
    Object.entries(textures).map(([name, draw]) => {
      const [x, y, width, height] = BOXES[slot as ClothesSlot];
      return [`textures/${name}.png`, flatPngFile(() => ({ x, y, width, height, body: draw() }))];
    }),
  ),
) as Art;
