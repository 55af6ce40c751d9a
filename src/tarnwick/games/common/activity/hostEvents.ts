/** What an activity reports to its host; queued by name, told at the end of the frame. */
export const ACTIVITY_READY = 'activityReady';
export const ACTIVITY_STARTED = 'activityStarted';
export const QUESTION_STARTED = 'questionStarted';
export const QUESTION_PASSED = 'questionPassed';
export const QUESTION_FAILED = 'questionFailed';
export const QUESTION_PASSED_ON_REPEAT_ATTEMPT = 'questionPassedOnRepeatAttempt';
export const ACTIVITY_COMPLETED = 'activityCompleted';
export const DIAGNOSTIC_SEND_ANSWERS_AGAIN = 'diagnosticSendAnswersAgain';
