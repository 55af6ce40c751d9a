/** The saved form of an exercise. Other systems keep it and give it back: names and order of its keys are fixed. */
import type { ExerciseState } from './exerciseState';
import type { Mark } from './marking';
import type { Identifier, Response } from './responses';

type Json = Record<string, unknown>;

const writeIdentifier = (identifier: Identifier): Json => {
  const responseIdentifier = identifier.kind;
  switch (identifier.kind) {
    case 'SingleId':
      return { responseIdentifier, responseId: identifier.id };
    case 'IdPair':
      return { responseIdentifier, responseId: identifier.id, responseId2: identifier.id2 };
    case 'Group':
      return {
        responseIdentifier,
        groupName: identifier.groupName,
        link: writeIdentifier(identifier.link),
      };
  }
};

const writeResponse = ({ type, identifier, text }: Response): Json => ({
  responseType: `${type}Response`,
  responsePayload: {
    responsePayload: text === undefined ? 'BoolResponsePayload' : 'StrResponsePayload',
    responseIdentifier: writeIdentifier(identifier),
    responseText: text, // left out where there is none
  },
});

export const writeState = ({ questionStates, markStates, ...rest }: ExerciseState) =>
  JSON.stringify({
    questionStates: questionStates.map(({ questionIndex, responses }) => ({
      questionIndex,
      questionStateType: responses ? 'QuestionAttempted' : 'NotAttempted',
      responseArray: responses?.map(writeResponse),
    })),
    markStates: markStates.map(({ questionIndex, mark }) => ({
      questionIndex,
      markStateType: mark ? 'BoolMarkState' : 'NotMarked',
      answerShape: mark,
    })),
    mode: rest.mode,
    questionsComplete: rest.questionsComplete,
    questionsCorrect: rest.questionsCorrect,
    questionsIncorrect: rest.questionsIncorrect,
  });

const typed =
  <T>(is: string, isOne: (value: unknown) => value is T) =>
  (record: Json, name: string): T => {
    const value = record[name];
    if (!isOne(value)) throw new Error(`"${name}" is no ${is}`);
    return value;
  };
const text = typed('text', (value) => typeof value === 'string');
const whole = typed('whole number', (value): value is number => Number.isInteger(value));
const flag = typed('flag', (value) => typeof value === 'boolean');
const list = typed('list', (value): value is Json[] => Array.isArray(value));
const record = typed('record', (value): value is Json => typeof value === 'object' && value !== null);
const texts = typed(
  'list of texts',
  (value): value is string[] => Array.isArray(value) && value.every((each) => typeof each === 'string'),
);

function readIdentifier(json: Json): Identifier {
  const kind = text(json, 'responseIdentifier');
  if (kind === 'Group')
    return { kind, groupName: text(json, 'groupName'), link: readIdentifier(record(json, 'link')) };
  const id = text(json, 'responseId');
  return kind === 'IdPair' ? { kind, id, id2: text(json, 'responseId2') } : { kind: 'SingleId', id };
}

function readResponse(json: Json): Response {
  const type = text(json, 'responseType') === 'SetResponse' ? 'Set' : 'Toggle';
  const payload = record(json, 'responsePayload');
  const identifier = readIdentifier(record(payload, 'responseIdentifier'));
  return text(payload, 'responsePayload') === 'BoolResponsePayload'
    ? { type, identifier }
    : { type, identifier, text: text(payload, 'responseText') };
}

const readMark = (json: Json): Mark => ({
  questionCorrect: flag(json, 'questionCorrect'),
  answer: texts(json, 'answer'),
  incorrectResponses: texts(json, 'incorrectResponses'),
});

const orNone = (value: unknown) => (Number.isInteger(value) ? (value as number) : 0);

/** Fails where the text is no saved exercise. */
export function parseState(saved: string): ExerciseState {
  const json = JSON.parse(saved) as Json;
  return {
    questionStates: list(json, 'questionStates').map((entry) => ({
      questionIndex: whole(entry, 'questionIndex'),
      ...(text(entry, 'questionStateType') === 'QuestionAttempted' && {
        responses: list(entry, 'responseArray').map(readResponse),
      }),
    })),
    markStates: list(json, 'markStates').map((entry) => ({
      questionIndex: whole(entry, 'questionIndex'),
      ...(text(entry, 'markStateType') === 'BoolMarkState' && {
        mark: readMark(record(entry, 'answerShape')),
      }),
    })),
    mode: text(json, 'mode') === 'Assessment' ? 'Assessment' : 'Activity',
    questionsComplete: whole(json, 'questionsComplete'),
    questionsCorrect: orNone(json.questionsCorrect),
    questionsIncorrect: orNone(json.questionsIncorrect),
  };
}

/** What cannot be read counts as nothing saved: better an exercise begun anew than none. */
export function readState(saved: string): ExerciseState | undefined {
  try {
    return parseState(saved);
  } catch (error) {
    console.error('deserialize error StateSerialization', error);
    return undefined;
  }
}
