import { drag, type Moments, press, type, wait } from '../testing/scene';

export const moments: Moments = {
  'at rest': [wait(4)],
  'the bell rings': [wait(1), press(195, 230), wait(0.45)],
  'a gem falls into the chest': [wait(1), drag([500, 225], [958, 600]), wait(0.4)],
  'a word is typed': [wait(1), type('shipwreck'), wait(0.2)],
};
