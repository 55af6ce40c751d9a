import { useMemo, useState } from 'react';
import { EngineScene } from '../../app/engineView';
import { ErrorKind } from '../../app/errors';
import { LearningEventsContext, makeXapiRequest } from '../../app/events';
import { Waiting } from '../../app/Waiting';
import { StillBeingMade, wayOn } from '../app/StillBeingMade';
import { isOpen, pictureOf, type ArcadeGame as Stall, useArcadeGames } from './arcadeGames';
import { useGemBalance } from './gemBalance';

const COST_PER_PLAY = 5; // gems

type Props = { gameKind: string; userId: string; onExit: () => void };

const NotThereYet = ({ game, onExit }: Pick<Props, 'onExit'> & { game?: Stall }) => (
  <StillBeingMade name={game?.name} picture={game && pictureOf(game)}>
    <h1>This game is still being made. Come back soon!</h1>
    <button type="button" className={wayOn} onClick={onExit}>
      Arcade
    </button>
  </StillBeingMade>
);

/** The service has the last word on gems: whatever the game has counted itself is replaced by its number. */
function Game({ onExit, gameKind, userId }: Props) {
  const myGemCount = useGemBalance(userId);
  const events = LearningEventsContext.use();
  const [allTimeHighScore, setAllTimeHighScore] = useState(0);
  const [refusals, setRefusals] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a refusal the game is told the number once more
  const props = useMemo(
    () => ({
      costPerPlay: COST_PER_PLAY,
      leaderboardScores: [],
      myScoresObj: { allTimeHighScore },
      myGemCount,
    }),
    [allTimeHighScore, myGemCount, refusals],
  );
  if (myGemCount === undefined) return <Waiting />;

  const report = async (how: 'send' | 'sendNowOrNever', request: Parameters<typeof makeXapiRequest>[2]) => {
    const statement = makeXapiRequest(userId, undefined, request);
    if (statement) await events[how](statement);
  };
  const callbacks = {
    onArcadeSpendGems: ({ numGemsToSpend }: { numGemsToSpend: number }) =>
      report('sendNowOrNever', { kind: 'ArcadePurchased', gems: numGemsToSpend }).catch(() =>
        setRefusals((count) => count + 1),
      ),
    onArcadeSaveScore(score: { type: string; score: number }) {
      setAllTimeHighScore((best) => Math.max(best, score.score));
      report('send', { kind: 'ArcadeSubmitted', score }).catch(() => {}); // what is given up, the queue reports
    },
    onExit,
  };
  return (
    <EngineScene view={gameKind} props={props} callbacks={callbacks} errorKind={ErrorKind.ArcadeError} />
  );
}

export default function ArcadeGame(props: Props) {
  const game = useArcadeGames().find(({ kind }) => kind === props.gameKind);
  return game && isOpen(game) ? <Game {...props} /> : <NotThereYet game={game} onExit={props.onExit} />;
}
