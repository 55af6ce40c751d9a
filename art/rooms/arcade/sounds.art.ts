import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { kalimba, marimba, pop, swoosh, woodblock } from '../../sounding/instruments';
import { together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

export default {
  arcadeGameOverSwoosh: sound(() =>
    together([
      [0, swoosh(0.5, 380, 1500)],
      [0.34, marimba(step(-5), 0.4), 0.5],
    ]),
  ),
  arcadeGameOverPop: sound(() =>
    together([
      [0, pop(340, 0.09, 1.3)],
      [0.03, woodblock(620, 0.12), 0.25],
    ]),
  ),
  arcadePopupSuccess: sound(() =>
    together([
      [0, kalimba(step(4), 0.4), 0.8],
      [0.08, kalimba(step(7), 0.6)],
      [0.08, marimba(step(2), 0.5), 0.4],
    ]),
  ),
} satisfies Art;
