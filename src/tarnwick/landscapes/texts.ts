/** What the loading screen says of each place, and when all is there. */
export const LAVA_LOADING_MSGS = [
  'Heating up the lava...',
  'Refilling the volcano...',
  'Carving the statue of the Word Monster...',
  'Building the bridge...',
  'Checking the structural integrity of the bridge...',
  'Testing the bridge...',
  'Searching for oven mitts...',
  'Testing the fire extinguisher...',
  'Checking the charts for seismic activity...',
  'Toasting marshmallows in the lava...',
];
export const LAVA_LOADED_MSGS = ["Let's rock!", 'Enter if you dare!', 'Good luck!', 'Have a blast!'];

export const UNDERWATER_LOADING_MSGS = [
  'Scuttling the pirate ship...',
  'Planting the coral...',
  'Pouring water into the ocean...',
  'Testing the water temperature...',
  'Refilling oxygen tanks...',
];
export const UNDERWATER_LOADED_MSGS = [
  "Let's dive in!",
  'Take a deep breath!',
  'Hold your nose!',
  "Jump in, the water's great!",
];
