// The beach of the whole story; the day goes by over it.
import { at, clip, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud } from '../../../drawing/scenery';
import { box, curve, oval } from '../../../drawing/shapes';
import { castle, lighthouse, starfish } from '../../static_words/holiday';
import { air, moored, sand, sea, sunlight } from '../hic/places';
import { hole, lip } from '../pop/things';
import { rope, SAND } from './things';

const HOURS = {
  morning: ['#8FD0EE', '#FFF0D0', 190, 150],
  noon: ['#63C0E8', '#E3F5EE', 620, 30],
  afternoon: ['#74C2E2', '#FFF0CC', 900, 90],
  evening: ['#F59A7C', '#FFE6A8', 600, 210],
} as const;

/** It melts into the sand below it. */
const dune = () =>
  `<linearGradient id="dune" gradientUnits="userSpaceOnUse" x1="0" y1="330" x2="0" y2="520"><stop stop-color="#FFF3D0"/><stop offset="1" stop-color="#F3DDA8" stop-opacity="0"/></linearGradient>` +
  fill(`${curve('640,470 790,420 930,356 1080,336 1240,344')}V520H640Z`, 'url(#dune)');

/** Where the rope goes into the sand, taut from (fromX, fromY) on. */
export const pit = (x: number, y: number, fromX: number, fromY: number) => {
  const open = `${box(0, 0, x - 66, 800)}${box(0, 0, 1200, y)}${oval(x, y, 72, 19)}`;
  return (
    at(x, y, hole(SAND, 120, 32) + lip(SAND, 120, 32), 0.6) +
    clip(open, rope(`M${fromX} ${fromY}L${x - 44} ${y - 6}Q${x - 6} ${y - 8} ${x} ${y + 40}`))
  );
};

/** Sea and sand, with the elder's dune on the right. */
export function beach(hour: keyof typeof HOURS, { hasDune = true } = {}) {
  const [top, foot, x, y] = HOURS[hour];
  const isEvening = hour === 'evening';
  return [
    air(top, foot, 250) + sunlight(x, y, 420),
    cloud(360, 84, 0.7, 0.85) + cloud(820, 120, 0.56, 0.8),
    sea(236, 380, ...(isEvening ? (['#FFD9A0', '#E89A86'] as const) : [])),
    at(560, 262, lighthouse(0, 0), 2),
    moored(190, 320, 0.42, C.coral, 270) + moored(390, 290, 0.28, C.gold, 260),
    sand(352),
    hasDune ? dune() : '',
  ].join('');
}

export const toys = (x: number, y: number, s = 1.8) => at(x, y, castle(0, 0), s);
export const star = (x: number, y: number, colour: string = C.orange, turn = 12) =>
  at(x, y, starfish(0, 0, colour, turn), 1.3);
