import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { COUNT, frameName, momentAt } from './frames';
import { antlers, body, card, FACES, face, hole, looseCard, type Moment } from './parts';

/** All parts share one box; the middle of the hole lies at (273, 462) in it. */
const frame = (draw: (moment: Moment) => string, index: number) =>
  picture(546, 560, () => draw(momentAt(index)), [-273, -462]);

const timeline = (prefix: string, draw: (moment: Moment) => string) =>
  Object.fromEntries(Array.from({ length: COUNT }, (_, i) => [frameName(prefix, i), frame(draw, i)]));

/** On its second frame the card is gone: then the game shows one of its own. */
const cards = { ...timeline('SM_Card', card), [frameName('SM_Card', 1)]: picture(546, 560, () => '') };

/** Most scenes show a Vaveriza at half size, none bigger than drawn. */
const density = 0.75;

export default {
  vaverizaBodies: sheet(timeline('SM_Body', body), { density }),
  vaverizaFaces: sheet(
    Object.assign({}, ...FACES.map((kind, i) => timeline(`SM_Face${i + 1}`, (moment) => face(moment, kind)))),
    { density },
  ),
  vaverizaCards: sheet({ ...timeline('SM_Antlers', antlers), ...cards }, { density }),
  vaverizaThings: sheet({
    'hole.png': picture(346, 100, hole),
    'card.png': picture(495, 175, () => looseCard(false)),
    'cardWithHands.png': picture(495, 204, () => looseCard(true)),
    'cardWithoutHands.png': picture(495, 175, () => looseCard(false)),
  }),
} satisfies Art;
