import { benchmark } from '../../../../tests/benchmark';
import { startView } from '../../testing';
import { friends, mapProps, missions } from './fixtures';
import missionSelectView from './index';

const FRAMES = 600;

benchmark(
  'mission map: script time a frame, with 7 missions, 9 completed ones and 4 friends',
  { budget: 3, unit: 'ms' },
  async () => {
    const props = mapProps({
      extraUsers: friends,
      completedMissions: missions('done', 9, { averageAccuracy: 80 }),
      incompleteMissions: missions('a', 7),
    });
    const view = startView(missionSelectView, { props });
    await view.launch();
    view.run(3);
    await view.picture(); // the renderer is ready
    const times = Array.from({ length: FRAMES }, () => {
      const start = performance.now();
      view.run(1 / 60);
      view.draw();
      return performance.now() - start;
    });
    view.leave();
    return times.sort((a, b) => a - b)[FRAMES / 2] ?? Number.NaN;
  },
);
