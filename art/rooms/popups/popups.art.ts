import { radaro } from '../../drawing/figures/radaro';
import { at, clip, fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import * as portraits from './portraits';

/** A white panel with a blue header band. */
const panel = (width: number, height: number, header: number) =>
  fill(box(0, 0, width, height, 20), C.white) +
  clip(
    box(4, 4, width - 8, height - 8, 16),
    fill(`M0 0H${width}V${header}H0Z`, C.press) + fill(`M0 ${header}H${width}v4H0Z`, '#CEEBFA'),
  );

/**
 * Someone who looks over a panel's edge, at double size: the picture ends where the panel begins. `foot` is how far
 * that edge lies above the ground that the figure stands on.
 */
const peeking = (width: number, height: number, figure: () => string, foot: number, scale: number) =>
  image(width, height, () => at(width / 2, height + foot * scale, figure(), scale));

export default {
  'popupBacking.png': image(543, 184, () => panel(543, 184, 62), { density: 2 }),
  'helpModalBacking.png': image(452, 297, () => panel(452, 297, 54), { density: 2 }),
  'popupRadaro.png': image(127, 97, () => at(64, 98, radaro(), 0.33), { density: 2 }),
  'popupZozirezi2X.png': peeking(318, 284, portraits.zozireziAtTheEdge, 130, 0.86),
  'popupRocket2X.png': peeking(380, 364, portraits.rocketAtTheEdge, 186, 0.9),
  'popupReride2X.png': peeking(420, 372, portraits.reride, 110, 1.15),
  'popupVaverizaEngineer2X.png': peeking(348, 294, portraits.engineer, 112, 0.76),
  'popupTwitch2X.png': peeking(368, 320, portraits.twitch, 96, 0.84),
  'popupWordMonster2X.png': peeking(420, 326, portraits.wordMonster, 168, 0.83),
  'popupWordTemple2X.png': peeking(380, 384, portraits.temple, -36, 0.9),
  'popupElderWordsmith2X.png': peeking(430, 472, () => at(-26, 0, portraits.elder()), 186, 0.76),
  'popupFloatingIsland2X.png': peeking(330, 214, portraits.floatingIsland, -120, 0.66),
} satisfies Art;
