import type { elder } from '#art';
import { PRAISE, WELCOME } from '../../characters/elder';
import {
  ARRIVE_FROM_ABORTED_ACTIVITY,
  ARRIVE_FROM_COMPLETED_ACTIVITY,
  ARRIVE_FROM_MISSION_SELECT,
  ARRIVE_FROM_PAGE_REFRESH,
} from './components';
import * as texts from './texts';

type ElderEvent = NonNullable<typeof elder.skeletons.elder.names>['event'];

/** What the elder's skeleton tells while he greets. */
const SHOW_SPEECH_BUBBLE = 'showSpeechBubble' satisfies ElderEvent;
const PRAISE_EVENT = 'Praise' satisfies ElderEvent;
const SELECT_EVENT = 'Select' satisfies ElderEvent;

type Greeting = {
  pose: string;
  /** In the order in which he says them; the last one stays. */
  lines: readonly { event: ElderEvent; oneOf: readonly string[] }[];
};

const oneLine = (pose: string, oneOf: readonly string[]): Greeting => ({
  pose,
  lines: [{ event: SHOW_SPEECH_BUBBLE, oneOf }],
});

const greetings: Record<string, Greeting> = {
  [ARRIVE_FROM_MISSION_SELECT]: {
    pose: WELCOME,
    lines: [
      { event: SHOW_SPEECH_BUBBLE, oneOf: texts.ARRIVE_FROM_MISSION_SELECT_WELCOME },
      { event: PRAISE_EVENT, oneOf: texts.ARRIVE_FROM_MISSION_SELECT_PRAISE },
      { event: SELECT_EVENT, oneOf: texts.ARRIVE_FROM_MISSION_SELECT_SELECT },
    ],
  },
  [ARRIVE_FROM_ABORTED_ACTIVITY]: oneLine(WELCOME, texts.ARRIVE_FROM_ABORTED_ACTIVITY),
  [ARRIVE_FROM_COMPLETED_ACTIVITY]: oneLine(PRAISE, texts.ARRIVE_FROM_COMPLETED_ACTIVITY),
  [ARRIVE_FROM_PAGE_REFRESH]: oneLine(WELCOME, texts.ARRIVE_FROM_PAGE_REFRESH),
};

/** None for a student who comes from elsewhere. */
export const greetingFor = (referrer: string) =>
  Object.hasOwn(greetings, referrer) ? greetings[referrer] : undefined;
