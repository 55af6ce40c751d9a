import type { Speaker } from '../speech';

type Who = 'explorer' | 'station';
/** What is said, from when to when, and by whom: the pictures go by these times. */
type Line = { from: number; to: number; who: Who; text: string };

export const VOICES: Record<Who, { speaker: Speaker; pace: number }> = {
  explorer: { speaker: 'slt', pace: 1.1 },
  station: { speaker: 'awb', pace: 1.18 },
};

/** When each scene begins. */
export const SCENES = {
  desert: 0,
  station: 9.2,
  pudding: 17,
  slip: 22.6,
  joins: 28.2,
  chart: 44.6,
  rescue: 63.4,
};
export type Scene = keyof typeof SCENES;
export const SECONDS = 75;

export const SCRIPT: readonly Line[] = [
  { from: 2.8, to: 5.6, who: 'explorer', text: 'Mayday! I am lost in the desert.' },
  { from: 10.4, to: 12.1, who: 'station', text: 'Lost in the dessert.' },
  { from: 14, to: 16.2, who: 'station', text: 'Then we shall need spoons.' },
  { from: 17.6, to: 20.6, who: 'station', text: 'We have eaten half of it. You are not in here.' },
  { from: 22.9, to: 24, who: 'explorer', text: 'Half of what?' },
  { from: 25.5, to: 27.6, who: 'explorer', text: 'Oh. One s too many.' },
  {
    from: 28.6,
    to: 33.2,
    who: 'explorer',
    text: 'Long words have joins. Find the join, and you can spell the word.',
  },
  { from: 34, to: 38, who: 'explorer', text: 'Dessert is “un-served”: the table is cleared. Two s’s.' },
  { from: 39.2, to: 42.9, who: 'explorer', text: 'Desert is “un-joined”: left all alone. One s.' },
  { from: 44.9, to: 47.4, who: 'station', text: 'There are rather a lot of deserts.' },
  { from: 48, to: 51.8, who: 'explorer', text: 'Then open a map. The equator makes day and night equal.' },
  { from: 52.6, to: 56.3, who: 'explorer', text: 'Latitude is “wideness”: how far you are from that line.' },
  { from: 57.2, to: 59.8, who: 'explorer', text: 'And a peninsula is almost an island.' },
  { from: 60.4, to: 63, who: 'station', text: 'Found you. How is the climate?' },
  { from: 63.6, to: 64.9, who: 'explorer', text: 'Hot. Hurry!' },
  { from: 66, to: 68.1, who: 'station', text: 'We saved you some dessert.' },
  { from: 68.6, to: 69.8, who: 'explorer', text: 'Two s’s?' },
  { from: 70.1, to: 71.3, who: 'station', text: 'Two spoons.' },
];

/** Whether somebody's mouth is open so many seconds after a scene began. */
export function isTalking(who: Who, scene: Scene, time: number) {
  const now = SCENES[scene] + time;
  const speaks = SCRIPT.some((line) => line.who === who && now >= line.from && now < line.to - 0.1);
  return speaks && Math.floor(now * 7) % 2 === 0;
}
