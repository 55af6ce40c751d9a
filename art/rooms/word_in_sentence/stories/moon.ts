import { at, fill, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { leaf, limb, oval, star } from '../../../drawing/shapes';
import { cut, onStick, printed, type Story, tab } from '../paper';

const ringed = (colour: string, ring: string, r: number) =>
  cut(
    oval(0, 0, r),
    colour,
    stroke(
      `M${-r} ${-r * 0.3}Q0 ${r * 0.1} ${r} ${-r * 0.4}M${-r} ${r * 0.3}Q0 ${r * 0.7} ${r} ${r * 0.2}`,
      C.white,
      r * 0.16,
      0.35,
    ),
  ) +
  stroke(
    `M${-r * 0.94} ${r * 0.3}C${-r * 2.1} ${r * 0.96} ${r * 0.4} ${r * 0.7} ${r * 1.3} ${-r * 0.2}Q${r * 1.8} ${-r * 0.8} ${r * 0.92} ${-r * 0.42}`,
    ring,
    r * 0.17,
  );

const moonStation = () => {
  const dome = 'M70 352V300A76 78 0 0 1 222 300V352Z';
  return (
    tab(90, 110, '#E7E3F6') +
    cut(limb('146,236 232,168', 13, 18), C.gold) +
    cut(limb('232,169 244,160', 22, 22), '#E58A5E') +
    cut(dome, '#E7E3F6', fill('M60 318H240V330H60Z', '#B9AEE0') + fill('M128 220H164V318H128Z', '#6C5BB0')) +
    fill('M132 352V336a14 14 0 0 1 28 0v16Z', '#6C5BB0') +
    tab(246, 40, C.coral) +
    pennantOnMoon()
  );
};
const pennantOnMoon = () =>
  stroke('M268 352V262', '#F3EFFB', 5) + cut('M270 262H326L314 280L326 298H270Z', C.coral);

/** A rocket that is a pencil, on a wire. */
const flyer = () =>
  stroke('M-38 34Q-110 96 -196 92', C.white, 4, 0.6) +
  at(
    0,
    0,
    cut(leaf(-16, 34, 34, 22, 216) + leaf(16, 34, 34, 22, 144), C.coral) +
      cut(
        'M-20 38V-30L0 -72L20 -30V38Z',
        C.cream,
        fill('M-24 42V-26L-10 -34L0 -26L10 -34L24 -26V42Z', C.gold) + fill('M-8 -56L0 -74L8 -56Z', C.dusk),
      ) +
      fill(oval(0, 0, 9), '#7FCFE9') +
      fill(leaf(0, 40, 34, 20, 180), '#FFE08A'),
    1,
    62,
  );

const flyerOnWire = () => onStick(990, 240, flyer());

/** Somebody flies to the moon and back. */
export const moonStory: Story = {
  sky: '#4A4B93',
  page: '#A79FD8',
  rows: [
    ['#6E68B4', 286, 22, 130, 40],
    ['#8B83C8', 322, 12, 90, 0],
  ],
  behind: () =>
    onStick(1130, 176, ringed('#F2A65E', '#FFE3A6', 46)) +
    onStick(420, 150, cut(star(0, 0, 20), C.gold, '', 2)) +
    onStick(880, 176, cut(star(0, 0, 16), C.gold, '', 2)),
  before: () =>
    printed(
      oval(120, 486, 74, 20) +
        oval(320, 510, 40, 11) +
        oval(990, 490, 60, 16) +
        oval(1180, 560, 84, 22) +
        oval(220, 580, 50, 13),
      0.16,
    ) +
    moonStation() +
    flyerOnWire(),
  home: moonStation,
  hero: flyerOnWire,
};
