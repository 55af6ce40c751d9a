import { arcade_stalls } from '#art';
import { FeatureFlags } from '../../app/features';
import { hasView } from '../../tarnwick/loadTarnwickView';

export type ArcadeGame = {
  /** The code of its view, and its place in the address. */
  kind: 'awm' | 'bs' | 'penpen' | 'sb' | 'tk';
  name: string;
  stall: keyof typeof arcade_stalls.images;
};

const games: readonly ArcadeGame[] = [
  { kind: 'sb', name: 'Sheep Bounce', stall: 'stallCoral.png' },
  { kind: 'bs', name: 'Block Stack', stall: 'stallGold.png' },
  { kind: 'penpen', name: 'Penpen', stall: 'stallLeaf.png' },
  { kind: 'awm', name: 'Word Morph', stall: 'stallPurple.png' },
];
const turtleKnock: ArcadeGame = { kind: 'tk', name: 'Turtle Knock', stall: 'stallTurtleKnock.png' };

export const pictureOf = ({ stall }: ArcadeGame) => arcade_stalls.images[stall];
export const isOpen = ({ kind }: ArcadeGame) => hasView(kind);

/** The stalls of the arcade: first those that are open. */
export function useArcadeGames() {
  const hasFlag = FeatureFlags.use();
  const all = hasFlag('DeveloperArcadeGames') ? [...games, turtleKnock] : games;
  return all.toSorted((a, b) => Number(isOpen(b)) - Number(isOpen(a)));
}
