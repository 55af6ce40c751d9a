import { at, text } from '../../drawing/paint';
import { C, tinted } from '../../drawing/palette';
import { momentAt } from '../vaveriza/frames';
import { antlers, body, card, FACES, face } from '../vaveriza/parts';
import { holeBack, holeFront } from './holes';

/** A Vaveriza at one frame of its life; a sound is written on its card. */
export type Guest = { frame: number; kind: number; fur: string; horn: string; sound?: string };

function vaveriza({ frame, kind, fur, horn, sound }: Guest) {
  const moment = momentAt(frame);
  const looks = FACES[kind];
  if (!looks) return '';
  const drawn =
    body(moment).replaceAll(C.fur, fur) +
    face(moment, looks).replaceAll(C.fur, fur) +
    antlers(moment).replaceAll(C.antler, horn);
  const sign = sound ? card(moment) + text(0, -60, sound, 150, C.slate, { font: 'ABeeZee' }) : '';
  return drawn + sign;
}

/** A hole in ground of that colour, with whoever lives in it. */
export const hole = (
  [x, y]: readonly [number, number],
  size: number,
  kind: number,
  ground: string,
  who?: Guest,
) =>
  at(
    x,
    y,
    tinted(holeBack(), ground) +
      (who ? at(106.5, 31, vaveriza(who), 0.5) : '') +
      tinted(holeFront(kind), ground),
    size,
  );
