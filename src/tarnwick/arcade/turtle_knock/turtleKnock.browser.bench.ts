import { benchmark } from '../../../../tests/benchmark';
import { buyPlay, launchTurtleKnock, openLevel } from './fixtures';
import { ALL_WORLDS_AR } from './levels';

const FRAMES = 600;
const FRAMES_BETWEEN_SHOTS = 60;

const levels = ALL_WORLDS_AR.flatMap((world, w) => world.map((level, l) => ({ level, w, l })));
const [fullest] = levels.sort((a, b) => b.level.pobDefs.length - a.level.pobDefs.length);

benchmark(
  `Turtle Knock: script time a frame in its fullest level, "${fullest?.level.idea}", under fire`,
  { budget: 4, unit: 'ms' },
  async () => {
    if (!fullest) throw new Error('There are no levels');
    const game = await launchTurtleKnock();
    buyPlay(game);
    openLevel(game, fullest.w + 1, fullest.l + 1);
    await game.picture(); // the renderer is ready
    const times = Array.from({ length: FRAMES }, (_, frame) => {
      if (frame % FRAMES_BETWEEN_SHOTS === 0) game.tap({ x: 700, y: 380 });
      const start = performance.now();
      game.run(1 / 60);
      game.draw();
      return performance.now() - start;
    });
    game.leave();
    return times.sort((a, b) => a - b)[FRAMES / 2] ?? Number.NaN;
  },
);
