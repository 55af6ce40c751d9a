import exerciseData from './exerciseData';
import gameProgressBar from './gameProgressBar';
import gameToolbar from './gameToolbar';
import hotStreakCounter from './hotStreakCounter';
import pauseMenuData from './pauseMenuData';
import pauseMenuDestroyOnExit from './pauseMenuDestroyOnExit';
import speakerBtn from './speakerBtn';

export const hudComponents = [
  pauseMenuData,
  gameToolbar,
  gameProgressBar,
  exerciseData,
  pauseMenuDestroyOnExit,
  speakerBtn,
  hotStreakCounter,
];
