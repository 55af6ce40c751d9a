/** What a student answered to one question: an ordered list of responses. */

/** What was answered: one thing, a pair such as a gap and its word, or the one choice of a group. */
export type Identifier =
  | { kind: 'SingleId'; id: string }
  | { kind: 'IdPair'; id: string; id2: string }
  | { kind: 'Group'; groupName: string; link: Identifier };

/** A toggled response goes when it comes again; a set one is replaced. Typed answers carry their text. */
export type Response = { type: 'Toggle' | 'Set'; identifier: Identifier; text?: string };

const single = (id: string): Identifier => ({ kind: 'SingleId', id });

/** Radio buttons: choosing one takes the choice away from the others. */
export const SINGLE_RESPONSE = 'SingleResponse';
export const chooseOption = (id: string, groupName?: string): Response => ({
  type: 'Toggle',
  identifier: groupName === undefined ? single(id) : { kind: 'Group', groupName, link: single(id) },
});
export const typeText = (fieldId: string, text: string): Response => ({
  type: 'Set',
  identifier: single(fieldId),
  text,
});
/** A word and its group, or a gap and its word. */
export const pairUp = (id: string, id2: string): Response => ({
  type: 'Toggle',
  identifier: { kind: 'IdPair', id, id2 },
});

type Relation = 'same' | 'rival' | 'stranger';

/** Pairs are told apart by their first id alone; the members of one group are rivals. */
function relate(a: Identifier, b: Identifier): Relation {
  if (a.kind === 'Group' && b.kind === 'Group') {
    if (a.groupName !== b.groupName || a.link.kind === 'Group' || a.link.kind !== b.link.kind)
      return 'stranger';
    return relate(a.link, b.link) === 'same' ? 'same' : 'rival';
  }
  return a.kind !== 'Group' && b.kind !== 'Group' && a.kind === b.kind && a.id === b.id ? 'same' : 'stranger';
}

const isSameGroup = (a: Identifier, b: Identifier) =>
  a.kind === 'Group' && b.kind === 'Group' && a.groupName === b.groupName;

/** The responses after a new one. */
export function respond(responses: Response[], response: Response): Response[] {
  const { type, identifier } = response;
  const isNew = responses.every(
    (old) => relate(old.identifier, identifier) === 'stranger' && !isSameGroup(old.identifier, identifier),
  );
  if (isNew) return [...responses, response];
  return responses.flatMap((old) => {
    const relation = old.type === type ? relate(old.identifier, identifier) : 'stranger';
    if (relation === 'stranger') return old;
    if (type === 'Set') return relation === 'same' ? response : old;
    return relation === 'same' ? [] : response;
  });
}

export const withoutResponse = (responses: Response[], identifier: Identifier) =>
  responses.filter((old) => JSON.stringify(old.identifier) !== JSON.stringify(identifier));

const PAIR_SIGN = '<>';
const TEXT_SIGN = ':';
const EDGE_BLANKS = /^[ \t\n\r\f]+|[ \t\n\r\f]+$/g;

function nameOf(identifier: Identifier): string | undefined {
  if (identifier.kind === 'SingleId') return identifier.id;
  if (identifier.kind === 'IdPair') return `${identifier.id}${PAIR_SIGN}${identifier.id2}`;
  return identifier.link.kind === 'Group' ? undefined : nameOf(identifier.link);
}

/** A response as right answers are written: "option", "gap<>word" or "field:text". */
function answerOf({ identifier, text }: Response) {
  if (text === undefined) return nameOf(identifier);
  return identifier.kind === 'SingleId'
    ? `${identifier.id}${TEXT_SIGN}${text.replace(EDGE_BLANKS, '')}`
    : undefined;
}

export const extractAnswers = (responses: Response[] = []) =>
  responses.map(answerOf).filter((answer) => answer !== undefined);

export const isAnswerOf = (answer: string, id: string) =>
  answer.startsWith(id + TEXT_SIGN) || answer.startsWith(id + PAIR_SIGN);

/** The right text of a field; its latest entry counts. */
export const findText = (answers: string[] = [], fieldId: string) =>
  answers.findLast((answer) => answer.startsWith(fieldId + TEXT_SIGN))?.slice(fieldId.length + 1);

/** The typed text as it was typed, blanks and all. */
export const findTyped = (responses: Response[] = [], fieldId: string) =>
  responses.findLast(
    ({ identifier, text }) =>
      text !== undefined && identifier.kind === 'SingleId' && identifier.id === fieldId,
  )?.text ?? '';

export type Pair = { id: string; id2: string };
export const pairsOf = (answers: string[] = []): Pair[] =>
  answers.flatMap((answer) => {
    const [id, id2, ...more] = answer.split(PAIR_SIGN);
    return id !== undefined && id2 !== undefined && more.length === 0 ? { id, id2 } : [];
  });
