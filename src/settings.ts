import { KEPT_ASSETS } from '#art/address';
import { version } from '../package.json';

/** Every setting of the product. Each can be given at build time as VITE_<NAME>; the defaults fit the local service. */
const env = (import.meta.env ?? {}) as Record<string, string | undefined>;
const setting = (name: string, fallback: string) => env[`VITE_${name}`] ?? fallback;

const ownOrigin = globalThis.location?.origin ?? 'http://localhost:4000';

/** "production" and "staging" report errors; any other name keeps them to the console. */
export const ENVIRONMENT = setting('ENVIRONMENT', 'development');
export const RELEASE = version;
/** Without a key, error reporting and chat stay silent. */
export const SENTRY_KEY = setting('SENTRY_KEY', '');
export const INTERCOM_APP_ID = setting('INTERCOM_APP_ID', '');

/** The host that signs people in. */
export const IDENTITY_URL = setting('IDENTITY_URL', `${ownOrigin}/identity`);
export const OVERIDE_OAUTH_CLIENT_ID = setting('OVERIDE_OAUTH_CLIENT_ID', 'qvsx1');
/** Where the identity host sends people back to; the phone app's shell is built with "qvsx1:/". */
export const OVERIDE_OAUTH_REDIRECT_URL = setting('OVERIDE_OAUTH_REDIRECT_URL', ownOrigin);
export const STUDENT_HOME = setting('STUDENT_HOME', '/sx/home');
export const TEACHER_HOME = setting('TEACHER_HOME', '/tx/home');

/** The host of queries, mutations and pushes. */
export const BACKEND_URL = setting('BACKEND_URL', ownOrigin);

/** The asset server's folder; ends with "assets/". */
export const ASSETS_URL = setting('ASSETS_URL', KEPT_ASSETS);
/** The folder of the streamed intro films. */
export const VIDEO_FOLDER = setting('VIDEO_FOLDER', `${ASSETS_URL}films`);
/** Spoken instructions of the word-list games lie below it. */
export const SUPPORT_AUDIO_URL = setting('SUPPORT_AUDIO_URL', '/assets');
/** The style sheet of the exercises' rounded font; without one the packaged font serves. */
export const EXERCISE_FONT_URL = setting('EXERCISE_FONT_URL', '');

/** What the engine prints outside production: error, warn, info, verbose, debug or silly. */
export const TARNWICK_LOG_LEVEL = setting('TARNWICK_LOG_LEVEL', '');
/** Whether its lines name the place in the code that wrote them. */
export const SHOW_TARNWICK_LOG_LINES = setting('SHOW_TARNWICK_LOG_LINES', '') === 'true';

/** Addresses inside learning events: names, never fetched. */
export const REGISTRY_URI = setting('REGISTRY_URI', 'https://registry.quorvel.example');
export const STUDENT_DATA_URL = setting('STUDENT_DATA_URL', 'https://students.quorvel.example');
export const ACTIVITIES_DATA_URL = setting('ACTIVITIES_DATA_URL', 'https://activities.quorvel.example');

/** Places outside the client. */
/** The classic web application, where classes are set up and teachers sign out. */
export const CLASSIC_URL = setting('CLASSIC_URL', `${ownOrigin}/classic`);
/** The local service stands in for its ways in and out alone: nothing there sets up classes or accounts. */
export const HAS_CLASSIC = CLASSIC_URL !== `${ownOrigin}/classic`;
export const HELP_URL = setting('HELP_URL', `${CLASSIC_URL}/help`);
export const WEBGL_HELP_URL = setting('WEBGL_HELP_URL', `${HELP_URL}/s/article/turn-on-webgl`);
export const WORD_LIST_HELP_URL = setting('WORD_LIST_HELP_URL', `${HELP_URL}/s/article/word-lists`);
/** Without a list of outcomes, missions are found by year and strand. */
export const CURRICULUM_OUTCOMES_URL = setting('CURRICULUM_OUTCOMES_URL', '');
/** The store listings of the product's phone app and of the maker's word game. */
export const CLASSIC_ANDROID_LISTING = setting('CLASSIC_ANDROID_LISTING', `${CLASSIC_URL}/phone_app`);
export const CLASSIC_IOS_LISTING = setting('CLASSIC_IOS_LISTING', `${CLASSIC_URL}/phone_app`);
export const HEXLARK_ANDROID_LISTING = setting('HEXLARK_ANDROID_LISTING', `${CLASSIC_URL}/hexlark`);
export const HEXLARK_IOS_LISTING = setting('HEXLARK_IOS_LISTING', `${CLASSIC_URL}/hexlark`);

/** Schoolmates whose avatars keep the student company on the mission map. */
export const COMPANION_USER_IDS = setting(
  'COMPANION_USER_IDS',
  'a0cc4c6e-d5d1-4d19-84c5-702e0bf7b1b2,b48f7bb5-9d08-4dbf-834c-388cbee4805a,43f62c24-a122-4e7c-b8ed-e0e9d6d970c7',
).split(',');
