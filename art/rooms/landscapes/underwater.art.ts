import { bubble, seabed } from '../../drawing/sea';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';

export default {
  underwater: sheet({
    'background.png': picture(1280, 768, seabed),
    'bubble01.png': picture(160, 160, () => bubble(0)),
    'bubble02.png': picture(160, 160, () => bubble(24)),
    'bubble03.png': picture(160, 160, () => bubble(-30)),
  }),
} satisfies Art;
