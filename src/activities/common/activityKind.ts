import { activityKinds, games, type Kind, playedKinds } from '../../activityKinds';
import type { GameContent, TupperwareLayout } from './gameContent';

type KindName = NonNullable<Kind['name']>;
/** Which player an activity has; an exercise brings its document. */
export type ActivityKind =
  | { name: Exclude<KindName, 'TUPPERWARE'> | 'COMPREHENSION' | 'NONE' }
  | { name: 'TUPPERWARE'; content: string; layout: TupperwareLayout };

const kinds = Object.entries(activityKinds).map(([code, kind]) => ({ code, ...kind }));
const findByName = ({ name }: ActivityKind) => kinds.find((kind) => kind.name === name);
const isAmong = (rows: Record<string, { name: KindName }>, { name }: ActivityKind) =>
  Object.values(rows).some((kind) => kind.name === name);

/** The code of a kind; for activities of the engine, that of their view. Pages call a film by its own name. */
export const kindToString = (kind: ActivityKind) =>
  (kind.name !== 'VIDEO' && findByName(kind)?.code) || kind.name.toLowerCase();
export const isEngineKind = (kind: ActivityKind) => isAmong(games, kind);
/** Content may name others, but nothing plays them. */
export const hasPlayer = (kind: ActivityKind) => isAmong(playedKinds, kind);
/** It shows none of what was done before, so its counts begin anew, too. */
export const startsAnew = (kind: ActivityKind) => findByName(kind)?.startsAnew === true;

/** Sounds, films and exercises have content of their own. */
function kindOfWordGame(played: string | null): ActivityKind {
  const { name = 'NONE', content } = kinds.find(({ code }) => code === played) ?? {};
  return { name: content || name === 'TUPPERWARE' ? 'NONE' : name };
}

export function getActivityKind(content: GameContent): ActivityKind {
  switch (content.__typename) {
    case 'WordGameData':
      return kindOfWordGame(content.kind);
    case 'TupperwareData':
      return { name: 'TUPPERWARE', content: content.content, layout: content.layout };
    case 'WhackAMunkData':
      return { name: 'WHACK_A_MUNK' };
    case 'SoundTrainData':
      return { name: 'SOUND_TRAIN' };
    case 'MonsterChefData':
      return { name: 'MONSTER_CHEF' };
    case 'VideoData':
      return { name: 'VIDEO' };
    case 'ComprehensionPlaceholderData':
      return { name: 'COMPREHENSION' };
    case 'UnkownGameType':
      return { name: 'NONE' };
  }
}
