import { at } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { twinkle } from '../../drawing/planet';
import { ground } from '../../drawing/scenery';
import { poseAt, timelinesOf } from '../../rigging/animation';
import { hero } from '../../rooms/avatar/hero';
import { MOVES } from '../../rooms/avatar/moves';
import { MOVES as ELDER_MOVES } from '../../rooms/elder/moves';
import { bell, kalimba, swoosh } from '../../sounding/instruments';
import type { Entry } from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { voice } from '../../sounding/voices';
import { elder, pencil } from '../cast';
import { between, type Shot, share, smooth } from '../film';
import { meadow } from './landing';

const GIFT = 2.5; // the pencil leaves the staff
const CAUGHT = 3.3;
const HERO = { x: 400, y: 640, size: 0.6 };
const STAFF = { x: 1012, y: 322 };

/** Round the pencil, wherever it is. */
const sparkle = (x: number, y: number, time: number, strength: number) =>
  Array.from({ length: 7 }, (_, i) => {
    const angle = i * 0.9 + time * 2;
    const reach = 50 + 26 * Math.sin(time * 5 + i * 2);
    const size = Math.max(0, strength * (9 + 8 * Math.sin(time * 9 + i * 1.7)));
    return twinkle(x + reach * Math.cos(angle), y + reach * Math.sin(angle), size, i % 2 ? C.white : C.gold);
  }).join('');

/** The Elder Wordsmith greets the student and makes a present: a pencil of gold. */
export const meeting: Shot = {
  seconds: 5.2,
  picture(time) {
    const flown = smooth(share(time, GIFT, CAUGHT));
    const joy = timelinesOf(MOVES.Victory01);
    const jump = time > CAUGHT ? (poseAt(joy, time - CAUGHT + 0.1).root?.y ?? 0) : 0;
    const hands = { x: HERO.x, y: HERO.y - 660 * HERO.size + jump * HERO.size };
    const tool = {
      x: between(STAFF.x, hands.x, flown),
      y: between(STAFF.y, hands.y, flown) - 170 * Math.sin(Math.PI * flown),
    };
    const size = Math.min(1, share(time, GIFT - 0.35, GIFT) * 1.1) * 0.9;
    const student =
      time < CAUGHT - 0.1 ? hero(MOVES.Wave01, time - 0.7) : hero(MOVES.Victory01, time - CAUGHT + 0.1);
    return [
      meadow(),
      ground(900, 636, 250) + ground(HERO.x, HERO.y, 210),
      at(
        900,
        640,
        time < 2.1 ? elder(ELDER_MOVES.welcome, time + 0.2) : elder(ELDER_MOVES.praise1, time - 2.1),
        0.62,
      ),
      at(HERO.x, HERO.y, student, HERO.size),
      sparkle(tool.x, tool.y, time, share(time, GIFT - 0.4, GIFT)),
      size > 0 ? at(tool.x, tool.y, pencil(), size, 720 * flown + 30) : '',
    ].join('');
  },
  sounds: () => [
    [0.5, voice({ glide: [150, 210, 170], seconds: 0.7, mouth: [0.2, 0.9, 0.4] }), 0.5],
    [1.2, voice({ glide: [540, 720], seconds: 0.35, mouth: [0.5, 1] }), 0.35],
    [GIFT - 0.35, bell(step(5), 1.2), 0.3],
    [GIFT, swoosh(0.8, 700, 2000), 0.35],
    ...[2, 4, 5, 7].map((note, i): Entry => [CAUGHT + i * 0.09, kalimba(step(note), 0.9), 0.6]),
    [CAUGHT + 0.2, voice({ glide: [560, 820, 760], seconds: 0.5, mouth: [0.6, 1.2], seed: 2 }), 0.35],
  ],
};
