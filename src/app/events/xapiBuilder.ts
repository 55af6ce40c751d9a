import { STUDENT_DATA_URL } from '../../settings';
import { eventTime } from './eventTime';
import {
  type ActivityType,
  type ActivityTypeKey,
  activityTypes,
  genericExtensionsKey,
  registryUri,
  type Verb,
  type VerbKey,
  verbs,
} from './xapiRegistry';

/** One learning event, as the service stores it. Its details stand in the context; `result` is never used. */
export type Statement = ReturnType<typeof buildWith>;

export const getDefinition = (key: ActivityTypeKey): ActivityType => activityTypes[key];
export const getVerb = (key: VerbKey): Verb => verbs[key];
export const makeUuid = () => crypto.randomUUID();

const twoDigits = (value: number) => String(Math.abs(value)).padStart(2, '0');

/** The local time with its distance to UTC: "2024-03-05T09:07:02+10:30". */
export function timestamp(date: Date, minutesAheadOfUtc = -date.getTimezoneOffset()) {
  const day = [date.getMonth() + 1, date.getDate()].map(twoDigits);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits);
  const sign = minutesAheadOfUtc < 0 ? '-' : '+';
  const offset = [Math.trunc(minutesAheadOfUtc / 60), minutesAheadOfUtc % 60].map(twoDigits);
  return `${date.getFullYear()}-${day.join('-')}T${time.join(':')}${sign}${offset.join(':')}`;
}

export function buildWith(
  id: string,
  userId: string,
  { uri, ...definition }: ActivityType,
  verb: Verb,
  payload?: unknown,
  parentStatementId?: string,
) {
  return {
    id,
    actor: {
      objectType: 'Agent',
      id: { account: { homePage: `${STUDENT_DATA_URL}/xxxxxx`, name: userId } },
    },
    verb,
    object: {
      objectType: 'Activity',
      id: `${registryUri}/${uri.slice(uri.lastIndexOf('/') + 1)}`,
      definition: { ...definition, type: uri, interaction: { interactionType: 'other' } },
    },
    context: {
      ...(parentStatementId && { statement: { id: parentStatementId, objectType: 'StatementRef' } }),
      ...(payload ? { extensions: { [genericExtensionsKey]: payload } } : {}),
    },
    result: null,
    timestamp: timestamp(new Date(eventTime())),
    stored: null,
    authority: null,
    version: null,
    attachments: null,
  };
}

export type StatementFields = {
  userId: string;
  verb: VerbKey;
  type: ActivityTypeKey;
  payload?: unknown;
  uuid?: string;
  parentStatementId?: string;
};

export const build = ({ uuid, userId, verb, type, payload, parentStatementId }: StatementFields): Statement =>
  buildWith(uuid || makeUuid(), userId, getDefinition(type), getVerb(verb), payload, parentStatementId);

/** A statement that belongs to a parent, unless its fields name another. */
export const buildSubSession = (parentStatementId: string, fields: StatementFields) =>
  build({ parentStatementId, ...fields });
