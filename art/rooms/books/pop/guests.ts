// The three who came down Tuft's holes, as they lie in his bed.
import { drawRig } from '../../../rigging/preview';
import { ELDER } from '../../elder/figure';
import { WALRUS } from '../../word_sort/figure';
import { ZOZIREZI } from '../../zozirezi/figure';
import { only, without } from './wearing';

export const walrus = (isAsleep = false) =>
  drawRig(
    without(WALRUS, `shadow tail flipperR ${isAsleep ? 'flipperL' : ''}`),
    { flipperL: { rot: 12 } },
    { eyes: isAsleep ? 'asleep' : 'glad', mouth: 'glad' },
  );

export const elder = (isAsleep = false) =>
  drawRig(
    only(ELDER, 'robe earL earR head quill hat beard brows eyes mouth moustache'),
    { earL: { rot: 18 }, earR: { rot: -14 } },
    { eyes: isAsleep ? 'shut' : 'glad', mouth: isAsleep ? 'small' : 'wide' },
  );

export const zozirezi = (isAsleep = false) =>
  drawRig(
    only(ZOZIREZI, 'body eyes mouth'),
    {},
    { eyes: isAsleep ? 'shut' : 'open', mouth: isAsleep ? 'small' : 'glad' },
  );
