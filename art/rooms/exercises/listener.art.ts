import { hole, vaveriza } from '../../drawing/figures/vaveriza';
import { at, fill, stroke } from '../../drawing/paint';
import { tuft } from '../../drawing/scenery';
import { curve } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';

const dune = (ridge: string, colour: string) =>
  fill(`${curve(ridge)}V300H-240Z`, colour) + stroke(curve(ridge), '#FFEBC2', 3);

/** Somebody on the beach thinks about the question, too. */
const listener = () =>
  at(
    180, // on long phones the page is wider
    0,
    [
      dune('-240,120 -100,150 80,118 240,150 420,176 560,140 700,120 880,150', '#FAD591'),
      dune('-240,214 -80,192 90,214 260,190 430,206 600,186 740,206 880,190', '#F5CB80'),
      tuft(96, 236, 0.9, '#E2B566') + tuft(548, 222, 1, '#E2B566') + tuft(470, 280, 0.8, '#E2B566'),
      at(315, 262, hole() + vaveriza({ look: [0, -1] }), 0.5),
    ].join(''),
  );

export default { listener: image(1000, 300, listener, { density: 1.25 }) } satisfies Art;
