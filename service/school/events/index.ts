import { notAllowed, Refusal } from '../refusal';
import type { School } from '../school';
import type { StudentRecord } from '../state';
import { type LearningEvent, parseEvent } from './parse';
import {
  assessmentCompleted,
  playOf,
  questionFailed,
  questionPassed,
  questionStarted,
  taskCompleted,
  videoCompleted,
} from './play';
import { arcadePurchased, arcadeSubmitted, resourcePurchased, resourceUsed, rewardAccepted } from './rewards';

type Effect = (school: School, student: StudentRecord, event: LearningEvent) => void;

const nothing: Effect = () => {};
const ownPlay: Effect = (...given) => void playOf(...given);

const effects = new Map<string, Effect>(
  Object.entries({
    'task start': ownPlay,
    'task paused': ownPlay,
    'task resumed': ownPlay,
    'task terminate': ownPlay,
    'task complete': taskCompleted,
    'question start': questionStarted,
    'question passed': questionPassed,
    'question failed': questionFailed,
    'assessment complete': assessmentCompleted,
    'video initialized': nothing,
    'video play': nothing,
    'video paused': nothing,
    'video interact': nothing,
    'video terminate': nothing,
    'video complete': videoCompleted,
    'reward start': nothing,
    'reward terminate': nothing,
    'reward accept': rewardAccepted,
    'resource use': resourceUsed,
    'resource purchase': resourcePurchased,
    'arcade purchase': arcadePurchased,
    'arcade submit': (_, student, event) => arcadeSubmitted(student, event),
  } satisfies Record<string, Effect>),
);

/** Counts one learning event for its student. One that came before changes nothing. */
export function takeEvent(school: School, student: StudentRecord, text: string) {
  const event = parseEvent(text);
  if (event.actor !== student.userId) throw notAllowed('the learning event names another actor.');
  if (school.events.has(student.userId, event.id)) return;
  // The Word Temple and the arcade share a type; the game's id tells them apart.
  const kind = event.gameId ? event.kind.replace(/^game/, event.gameId) : event.kind;
  const effect = effects.get(kind);
  if (!effect) throw new Refusal(`There is no rule for the learning event "${kind}".`);
  effect(school, student, event);
  school.events.add(student.userId, event.id, text);
}
