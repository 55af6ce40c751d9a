import { C } from '../../drawing/palette';
import { momentAt } from '../vaveriza/frames';
import { antlers, body, card, FACES, face } from '../vaveriza/parts';

export type Out = { frame?: number; kind?: number; fur?: string; horn?: string };

/** A Vaveriza at one frame of its life with its card in its paws; (0, 0) is the middle of its hole. */
export function vaveriza({ frame = 14, kind = 0, fur = C.fur, horn = C.antler }: Out) {
  const moment = momentAt(frame);
  const looks = FACES[kind];
  if (!looks) return '';
  return (
    antlers(moment).replaceAll(C.antler, horn) +
    body(moment).replaceAll(C.fur, fur) +
    face(moment, looks).replaceAll(C.fur, fur) +
    card(moment)
  );
}
