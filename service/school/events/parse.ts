import { Refusal } from '../refusal';

const MAX_EVENT_BYTES = 1_000_000;

/** One learning event. Its `kind` is made of the last pieces of its type's and verb's addresses: "question passed". */
export type LearningEvent = {
  id: string;
  actor: string;
  kind: string;
  gameId: string | undefined;
  at: number;
  details: Record<string, unknown>;
};

type Json = Record<string, unknown>;
const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function inside(value: unknown, ...path: string[]): unknown {
  let found = value;
  for (const key of path) found = isRecord(found) && Object.hasOwn(found, key) ? found[key] : undefined;
  return found;
}

const lastPiece = (address: unknown) => (typeof address === 'string' ? address.split('/').at(-1) : undefined);

/** The details stand alone under the product's own key; the game's id under a key of its own. */
const onlyMember = (value: unknown) => (isRecord(value) ? Object.values(value)[0] : undefined);

export function parseEvent(text: string): LearningEvent {
  if (Buffer.byteLength(text) > MAX_EVENT_BYTES) throw new Refusal('The learning event is larger than 1 MB.');
  let event: unknown;
  try {
    event = JSON.parse(text);
  } catch {
    throw new Refusal('The learning event is not JSON.');
  }
  const id = inside(event, 'id');
  const actor = inside(event, 'actor', 'id', 'account', 'name');
  const verb = lastPiece(inside(event, 'verb', 'id'));
  const type = lastPiece(inside(event, 'object', 'definition', 'type'));
  if (typeof id !== 'string' || id === '' || id.length > 100)
    throw new Refusal('The learning event has no id.');
  if (typeof actor !== 'string') throw new Refusal('The learning event names no actor.');
  if (!verb || !type) throw new Refusal('The learning event names no verb or no type.');

  const details = onlyMember(inside(event, 'context', 'extensions'));
  const gameId = onlyMember(inside(event, 'object', 'definition', 'extensions'));
  const at = Date.parse(String(inside(event, 'timestamp')));
  return {
    id,
    actor,
    kind: `${type} ${verb}`,
    gameId: typeof gameId === 'string' ? gameId : undefined,
    at: Number.isNaN(at) ? Date.now() : Math.min(at, Date.now()),
    details: isRecord(details) ? details : {},
  };
}

export { inside, isRecord };
