export const PRELOADER_HEADING = 'Activity Select';
export const PRELOADER_MSGS = {
  loadingMsgsAr: [
    'Arranging books by the Dewey Decimal System...',
    'Cleaning out the cobwebs...',
    'Starting the smoke machine...',
    'Waking the Elder Wordsmith...',
    'Finding the Elder Wordsmith...',
    'Decluttering the papers...',
    'Finding your Activities...',
    'Polishing the Chest...',
    'Carving the pillars...',
  ],
  loadCompleteMsgsAr: [],
};

export const LOCKED_ACTIVITY_POPUP_HEADER = 'Tip!';
export const LOCKED_ACTIVITY_POPUP_BODY = 'Finish your other Activities to unlock this one.';

// What the elder says. One line of a list is drawn each time.

export const ARRIVE_FROM_MISSION_SELECT_WELCOME = [
  'Welcome!',
  'Hi there!',
  'Hi!',
  'Hi again!',
  'Hello!',
  'Hello again!',
  "I've been expecting you!",
  'Good to see you!',
  'Great to see you!',
  'Nice to see you!',
];

export const ARRIVE_FROM_MISSION_SELECT_PRAISE = [
  "Don't mind the mess.",
  'Please excuse the mess.',
  'Come on in.',
  'Make yourself at home.',
  'Watch your step!',
  "Make sure you don't stand too close to the portal!",
  'Ready for another portal ride?',
  "I've prepared the portal for you.",
  'The portal is all warmed up and ready to use!',
  'The portal is ready to take you anywhere on Quorvel!',
  'You can travel anywhere on Quorvel with this portal!',
];

export const ARRIVE_FROM_MISSION_SELECT_SELECT = [
  'Choose an activity to continue.',
  'Choose a game to continue.',
  'Which game do you want to play next?',
  'Your next challenge awaits!',
  'Where would you like to go this time?',
  'Where would you like to travel to this time?',
  'Where should the portal take you this time?',
  'Choose a game and the portal will take you there right away!',
];

export const ARRIVE_FROM_ABORTED_ACTIVITY = [
  "Taking a break? That's OK. Try again when you are ready.",
  "Needed a rest, huh? That's OK. Try again when you are ready.",
  'Catch your breath then try again when you are ready.',
  "Not quite ready for that one? That's OK. You can try again later.",
  "Didn't quite finish? That's alright. You can try again later.",
  "Don't worry, I bet you'll be able to finish that game next time!",
  'You can continue that game whenever you are ready!',
  "It's OK to take a break. You can finish that game whenever you are ready.",
];

export const ARRIVE_FROM_COMPLETED_ACTIVITY = [
  'Great work! Choose another when you are ready.',
  'Nice to see you again! Choose another when you are ready.',
  'Welcome back! Where do you want to go now?',
  'Welcome back! Where should the portal take you next?',
  'Hi again! What do you want to play next?',
  'Hello again! Where should the portal take you this time?',
  'Hi again! Choose another game and the portal will take you there right away!',
  "You're getting really good at this! Where to next?",
  'Where to next? The portal will take you there right away!',
  'Great job! Where would you like to go this time?',
];

export const ARRIVE_FROM_PAGE_REFRESH = ARRIVE_FROM_MISSION_SELECT_SELECT;
