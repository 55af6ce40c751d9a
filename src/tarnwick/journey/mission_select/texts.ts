export const PRELOADER_HEADING = 'Journey';
export const PRELOADER_MSGS = {
  loadingMsgsAr: [
    'Planting the trees...',
    'Fluffing the clouds...',
    'Building the observatory...',
    'Calibrating the telescope...',
    'Digging the well...',
    'Laying the pavers...',
    'Fetching your Missions...',
    'Checking the wind strength...',
    'Constructing the buildings...',
  ],
  loadCompleteMsgsAr: [],
};

export const HAS_DIAG_STR =
  "Look kid, I won't get lonely. I've got books to read. Complete your test to continue on your journey!";
/** Of the object that opens it, for a screen reader. */
export const PLACEMENT_TEST = 'Placement test';

export const LOADING_INCOMPLETE_MISSIONS_POPUP_HEADER = 'Loading...';
export const LOADING_INCOMPLETE_MISSIONS_POPUP_BODY =
  'The Elder Wordsmith is choosing which Missions you should do next.';
export const NO_INCOMPLETE_MISSIONS_BODY = 'Uh oh! You do not have any new Missions. Please come back later.';
export const COMPLETED_MISSION_POPUP_HEADER = 'Tip!';
export const COMPLETED_MISSION_POPUP_BODY = 'You have already finished this Mission.';
export const LOCKED_MISSION_POPUP_HEADER = 'Tip!';
export const LOCKED_MISSION_POPUP_BODY = 'Finish your other Missions to unlock this one.';

export const TEACHER_ASSIGNED_LABEL = 'Assigned';
export const MISSION_TITLE_MISSING_LABEL = 'Mystery Mission';
