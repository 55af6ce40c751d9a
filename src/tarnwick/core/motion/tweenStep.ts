import type { TweenBit } from '../components/tween';
import { isGrey, shortestTurn, toHsl } from '../helpers/colourUtils';

type Numbers = Record<string, number>;

/** Hues turn the short way round the circle, and grey takes the hue of the other colour. */
function captureTint(start: Numbers, end: Numbers) {
  const from = toHsl(start as never);
  const to = toHsl({ ...from, ...end });
  const fromHue = isGrey(from) ? to.h : from.h;
  const toHue = isGrey(to) ? fromHue : to.h;
  const way = shortestTurn(fromHue % 360, toHue % 360);
  return { start: { ...from, h: way.start }, end: { ...to, h: way.start + way.turn } };
}

function capture(bit: TweenBit) {
  const state = bit.target.state as Numbers;
  const { start, end }: { start: Numbers; end: Numbers } =
    bit.target.type === 'tint' ? captureTint(state, bit.values) : { start: state, end: bit.values };
  for (const name of Object.keys(bit.values)) {
    bit.initValues[name] = start[name] as number;
    bit.rangeValues[name] = (end[name] as number) - (start[name] as number);
  }
  bit.isInitialised = true;
}

function write(bit: TweenBit) {
  if (!bit.isInitialised) capture(bit);
  const state = bit.target.state as Numbers;
  for (const [name, start] of Object.entries(bit.initValues))
    state[name] = start + (bit.rangeValues[name] as number) * bit.ratio;
}

/** The place within the current cycle; every second one runs backwards when the tween reflects. */
function placeInCycle({ duration, reflect, repeatCount }: TweenBit, position: number, isFinishing: boolean) {
  if (isFinishing) return reflect && repeatCount % 2 === 0 ? 0 : duration;
  if (position < 0 || duration === 0) return 0;
  const place = position % duration;
  return reflect && Math.floor(position / duration) % 2 === 1 ? duration - place : place;
}

/** Moves a tween to a time in seconds since its first cycle began. */
export function stepTo(bit: TweenBit, time: number) {
  const total = bit.repeatCount * bit.duration;
  const isFinishing = time >= total && bit.repeatCount > 0;
  bit.positionOld = bit.position;
  bit.ratioOld = bit.ratio;
  bit.calculatedPositionOld = bit.calculatedPosition;

  bit.position = isFinishing ? total : time;
  bit.calculatedPosition = placeInCycle(bit, time, isFinishing);
  bit.ratio = bit.duration === 0 ? 1 : bit.ease(bit.calculatedPosition / bit.duration, 0, 1, 1);

  const hasMoved = bit.calculatedPosition !== bit.calculatedPositionOld;
  if (bit.position >= 0 && (hasMoved || isFinishing)) write(bit);
  if (isFinishing) {
    bit.paused = true;
    bit.isComplete = true;
  }
}
