import { ACTIVITIES_DATA_URL, REGISTRY_URI } from '../../settings';

export const registryUri = REGISTRY_URI;
/** The one context extension under which a statement carries the details of its event. */
export const genericExtensionsKey = `${registryUri}/extensions/generic`;
const gameId = `${ACTIVITIES_DATA_URL}/game/id`;

type LanguageMap = Record<string, string>;
export type ActivityType = {
  name: LanguageMap;
  description: LanguageMap;
  extensions?: Record<string, string>;
  uri: string;
};
export type Verb = { display: LanguageMap; id: string; description?: LanguageMap };

// The registries' own spelling of the language tag differs from term to term.
const us = (text: string): LanguageMap => ({ 'en-US': text });
const lowerUs = (text: string): LanguageMap => ({ 'en-us': text });

const streams = 'http://activitystrea.ms/schema/1.0/';
const adlActivity = 'http://adlnet.gov/expapi/activities/';
const adlVerb = 'http://adlnet.gov/expapi/verbs/';
const tinCanType = 'http://id.tincanapi.com/activitytype/';
const tinCanVerb = 'http://id.tincanapi.com/verb/';
const video = 'https://w3id.org/xapi/video/verbs/';
const futureLearning = 'http://future-learning.info/xAPI/verb/';

const game: ActivityType = {
  name: us('game'),
  description: us('Represents a game or competition of any kind.'),
  uri: `${streams}game`,
};

export const activityTypes = {
  TASK: {
    name: us('task'),
    description: us(
      'Represents an activity that has yet to be completed. Objects of this type can contain additional properties as specified in Section 3.6.',
    ),
    uri: `${streams}task`,
  },
  REWARD: {
    name: us('reward'),
    description: us('Refers to a compensation that the actor wants to get for achieving something.'),
    uri: `${tinCanType}reward`,
  },
  SCHOOL_ASSIGNMENT: {
    name: us('School Assignment'),
    description: us(
      'A school task performed by a student to satisfy the teacher. Examples are assessments, assigned reading, practice exercises, watch video, etc.',
    ),
    uri: `${tinCanType}school-assignment`,
  },
  ASSESSMENT: {
    name: lowerUs('Assessment'),
    description: lowerUs(
      "An assessment is an activity that determines a learner's mastery of a particular subject area. An assessment typically has one or more questions.",
    ),
    uri: `${adlActivity}assessment`,
  },
  VIDEO: {
    name: us('video'),
    description: us(
      'Represents video content of any kind. Objects of this type MAY contain additional properties as specified in Section 3.1.',
    ),
    uri: `${streams}video`,
  },
  MEDIA: {
    name: lowerUs('Media'),
    description: lowerUs(
      "Media refers to text, audio, or video used to convey information. Media can be consumed (tracked: completed), but doesn't have an interactive component that may result in a score, success, or failure.",
    ),
    uri: `${adlActivity}media`,
  },
  QUESTION: {
    name: lowerUs('Question'),
    description: lowerUs(
      'A question is typically part of an assessment and requires a response from the learner, a response that is then evaluated for correctness.',
    ),
    uri: `${adlActivity}question`,
  },
  BOOK: {
    name: us('Book'),
    description: us(
      "A book, generally paper, but could also be an ebook. The Activity's ID will often include an ISBN though it is not required. The Definition can likely leverage the ISBN extension, 'http://id.tincanapi.com/extension/isbn', if known.",
    ),
    uri: `${tinCanType}book`,
  },
  AUDIO: {
    name: us('audio'),
    description: us(
      'Represents audio content of any kind. Objects of this type MAY contain an additional property as specified in Section 3.1.',
    ),
    uri: `${streams}audio`,
  },
  GAME: game,
  WORD_TEMPLE_GAME: { ...game, extensions: { [gameId]: 'word-temple' } },
  LINK: {
    name: lowerUs('Link'),
    description: lowerUs(
      'A link is simply a means of expressing a link to another resource within, or external to, an activity.  A link is not synonymous with launching another resource and should be considered external to the current resource.  Links are not learning content, nor SCOs.  If a link is intended for this purpose, it should be re-categorized.',
    ),
    uri: `${adlActivity}link`,
  },
  RESOURCE: {
    name: us('resource'),
    description: us(
      'A resource is a generic item that the actor may use for something. It could be a video, a text article, a device, etc. However, it is recommended to use a more specific activity type like those mentioned.',
    ),
    uri: `${tinCanType}resource`,
  },
  ARCADE: { ...game, extensions: { [gameId]: 'arcade' } },
} satisfies Record<string, ActivityType>;
export type ActivityTypeKey = keyof typeof activityTypes;

export const verbs = {
  ACCEPTED: { display: us('accepted'), id: `${streams}accept` },
  STARTED: { display: us('started'), id: `${streams}start` },
  ATTEMPTED: { display: lowerUs('attempted'), id: `${adlVerb}attempted` },
  SUBMITTED: {
    display: us('submitted'),
    id: `${streams}submit`,
    description: us(
      'Indicates that the actor has submitted the object. If a target is specified, it indicates the entity to which the object was submitted.',
    ),
  },
  PASSED: { display: lowerUs('passed'), id: `${adlVerb}passed` },
  FAILED: { display: lowerUs('failed'), id: `${adlVerb}failed` },
  COMPLETED: { display: us('completed'), id: `${streams}complete` },
  VIEWED: { display: us('viewed'), id: `${tinCanVerb}viewed` },
  LISTENED: { display: us('listened'), id: `${streams}listen` },
  SUSPENDED: { display: us('suspended'), id: `${adlVerb}suspended` },
  PLAYED: { display: us('Played'), id: `${streams}play` },
  PRESSED: { display: us('pressed'), id: `${futureLearning}pressed` },
  PAUSED: { display: us('paused'), id: `${tinCanVerb}paused` },
  RELEASED: { display: us('released'), id: `${futureLearning}released` },
  SEEKED: { display: us('seeked'), id: `${video}seeked` },
  INITIALIZED: { display: us('initialized'), id: `${adlVerb}initialized` },
  INTERACTED: { display: us('interacted'), id: `${streams}interact` },
  TERMINATED: { display: us('terminated'), id: `${streams}terminate` },
  RESUMED: { display: us('resumed'), id: `${adlVerb}resumed` },
  ACCESSED: { display: us('accessed'), id: `${streams}access` },
  USED: { display: us('used'), id: `${streams}use` },
  PURCHASED: { display: us('purchased'), id: `${streams}purchase` },
} satisfies Record<string, Verb>;
export type VerbKey = keyof typeof verbs;
