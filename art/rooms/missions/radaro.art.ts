import { radaro } from '../../drawing/figures/radaro';
import { at, fill, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';

/** It listens for new missions. */
const listening = () =>
  at(
    150,
    302,
    fill(oval(8, 6, 104, 10), C.dusk, 0.14) +
      radaro({ look: [0.7, -0.8] }) +
      stroke('M62 -262Q66 -284 50 -298M82 -256Q92 -290 68 -312', C.gold, 7) +
      stroke('M-92 -252Q-98 -270 -86 -286M-112 -246Q-122 -272 -104 -298', '#8FC7E8', 7),
  );

export default { 'radaro.png': image(300, 320, listening, { density: 1.5 }) } satisfies Art;
