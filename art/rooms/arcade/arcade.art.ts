import { at, clip, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { gem } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';

const [WIDTH, HEIGHT, HEADER] = [701, 464, 78];
const SCALLOPS = 13;

/** 701 by 464: a stall at the fair. Its awning is the dark header, buttons stand on its lower edge. */
const stall = () => {
  const scallop = (i: number) => {
    const width = WIDTH / SCALLOPS;
    return `M${i * width} 0h${width}V${HEADER}a${width / 2} 18 0 0 1 ${-width} 0Z`;
  };
  const scallops = Array.from({ length: SCALLOPS }, (_, i) => i);
  const dark = mix(C.press, C.ink, 0.35);
  return (
    fill(box(0, 0, WIDTH, HEIGHT, 26), C.white) +
    clip(
      box(6, 6, WIDTH - 12, HEIGHT - 12, 21),
      fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, '#f1f9fe') +
        fill(`M0 ${HEIGHT - 64}H${WIDTH}V${HEIGHT}H0Z`, '#dcf0fb') +
        `<g transform="translate(0 7)">${fill(scallops.map(scallop).join(''), C.ink, 0.12)}</g>` +
        fill(
          scallops
            .filter((i) => i % 2 === 0)
            .map(scallop)
            .join(''),
          dark,
        ) +
        fill(
          scallops
            .filter((i) => i % 2)
            .map(scallop)
            .join(''),
          C.press,
        ) +
        // one calm ground behind the heading
        fill(`M0 0H${WIDTH}V${HEADER}H0Z`, dark) +
        stroke(`M0 ${HEADER}H${WIDTH}`, mix(dark, C.white, 0.28), 3, 0.7),
    )
  );
};

/** A white card with a soft edge, under the buttons of a menu or a whole page of it; 10 more each way for the shadow. */
const card = (width: number, height: number) =>
  image(
    width + 10,
    height + 10,
    () => fill(box(6, 8, width, height, 28), C.dusk, 0.12) + fill(box(0, 0, width, height, 28), C.white),
    { density: 2 },
  );

/** As large as it is shown: made smaller by the game, its edges would be jagged. */
const gemOf = (width: number) =>
  image(width, Math.ceil((width * 256) / 248), () => at(0, 0, gem(), width / 248), { density: 2 });

export default {
  'gameOverPopup.png': image(WIDTH, HEIGHT, stall, { density: 2 }),
  'smallContentBox.png': card(390, 400),
  'largeContentBox.png': card(820, 540),
  'smallGem.png': gemOf(38),
  'largeGem.png': gemOf(66),
} satisfies Art;
