import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { flourish } from '../../sounding/flourish';
import { pop, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
import { together } from '../../sounding/samples';

const creak = () =>
  together([
    [0, woodblock(180, 0.2), 0.8],
    [0.07, woodblock(240, 0.2)],
    [0.12, swoosh(0.35, 300, 900), 0.5],
  ]);
const common = () => flourish([0, 2, 4]);

export default {
  chestOpen: sound(creak),
  chestOpenEmpty: sound(() =>
    together([
      [0, creak()],
      [0.35, rustle(0.35, 2, 1800), 0.5],
      [0.5, thud(110, 0.3), 0.5],
    ]),
  ),
  tileAppear: sound(() => together([0, 1, 2].map((i) => [i * 0.07, pop(380 + 90 * i, 0.09)]))),
  chestOpenGem: sound(common),
  chestOpenCommon: sound(common),
  chestOpenRare: sound(() => flourish([0, 2, 4, 5, 7])),
  chestOpenMythic: sound(() => flourish([0, 2, 3, 4, 5, 7, 8, 10], { gap: 0.08, bells: true })),
} satisfies Art;
