import { cut, type Film, type Shot } from './film';
import { oneSTooMany } from './lost/lost';
import { theme } from './music';
import { flight } from './shots/flight';
import { landing } from './shots/landing';
import { lesson } from './shots/lesson';
import { meeting } from './shots/meeting';
import { emptyPage } from './shots/page';
import { settingOff } from './shots/settingOff';

const tale = (...shots: Shot[]): Film => ({ shots: [...shots, emptyPage], music: theme });

/** The introductions to the journey, by the names under which the page streams them. */
const streams = {
  /** Before the placement test. */
  dev_pre_diagnostic: tale(flight, cut(landing, 0, 4.2)),
  /** After it. */
  dev_post_diagnostic: tale(cut(meeting, 0.3, 4.8), settingOff),
  /** For those who have no test to do: the whole tale. */
  dev_no_diagnostic: tale(cut(flight, 1, 3.6, 1.3), cut(meeting, 0.4, 4.4, 1.25), cut(settingOff, 0, 2.7)),
};
export const isStream = (name: string) => Object.hasOwn(streams, name);

export const films: Record<string, Film> = {
  ...streams,
  /** What young readers see in the activities of the sample school: one plain file. It stays on its last picture. */
  lesson: { shots: [lesson], music: theme },
  /** What older students see there. */
  one_s_too_many: oneSTooMany,
};
