import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { rowsOfMoments } from '../../rigging/preview';
import { COUNT, frameName, MOVES, momentAt } from './frames';
import { AT_REST, antlers, body, card, FACES, face, hole, looseCard, type Moment } from './parts';

/** All parts share one box; the middle of the hole lies at (273, 462) in it. */
const frame = (draw: (moment: Moment) => string, index: number) =>
  picture(546, 560, () => draw(momentAt(index)), [-273, -462]);

const timeline = (prefix: string, draw: (moment: Moment) => string) =>
  Object.fromEntries(Array.from({ length: COUNT }, (_, i) => [frameName(prefix, i), frame(draw, i)]));

/** On its second frame the card is gone: then the game shows one of its own. */
const cards = { ...timeline('SM_Card', card), [frameName('SM_Card', 1)]: picture(546, 560, () => '') };

/** Most scenes show a Vaveriza at half size, none bigger than drawn. */
const figure = { density: 0.75, inParts: true };

/** All parts of one of the four creatures, as the game lays them over each other. */
const whole = (moment: Moment, kind = FACES[0]) =>
  at(-173, -50, hole()) + antlers(moment) + body(moment) + (kind ? face(moment, kind) : '') + card(moment);
const strips = () =>
  rowsOfMoments(
    whole(AT_REST),
    Object.entries(MOVES).map(([name, [from, to]], i) => [
      name,
      (share) => whole(momentAt(Math.round(from + (to - from) * share)), FACES[i % FACES.length]),
    ]),
  );

export default {
  vaverizaBodies: { ...sheet(timeline('SM_Body', body), figure), strips },
  vaverizaFaces: sheet(
    Object.assign({}, ...FACES.map((kind, i) => timeline(`SM_Face${i + 1}`, (moment) => face(moment, kind)))),
    figure,
  ),
  vaverizaCards: sheet({ ...timeline('SM_Antlers', antlers), ...cards }, figure),
  vaverizaThings: sheet({
    'hole.png': picture(346, 100, hole),
    'card.png': picture(495, 175, () => looseCard(false)),
    'cardWithHands.png': picture(495, 204, () => looseCard(true)),
    'cardWithoutHands.png': picture(495, 175, () => looseCard(false)),
  }),
} satisfies Art;
