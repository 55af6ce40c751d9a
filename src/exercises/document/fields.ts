/** Readers for the data of a document's nodes. Content is written by hand and by tools: each field is checked. */

/** A field that is missing or of the wrong type. */
export class FieldError extends Error {}

export type Field<T> = {
  /** What it must be, for the message. */
  is: string;
  /** Gives undefined for a value of another type. */
  read(value: unknown): T | undefined;
  isOptional?: boolean;
};
type OptionalField<T> = Field<T> & { isOptional: true };
export type Fields = Record<string, Field<unknown>>;

type ValueOf<F> = F extends Field<infer T> ? T : never;
type OptionalNames<F extends Fields> = {
  [Name in keyof F]: F[Name] extends OptionalField<unknown> ? Name : never;
}[keyof F];
/** The data that these fields give. */
export type Data<F extends Fields> = {
  [Name in Exclude<keyof F, OptionalNames<F>>]: ValueOf<F[Name]>;
} & { [Name in OptionalNames<F>]?: ValueOf<F[Name]> };

const field = <T>(is: string, isOne: (value: unknown) => value is T): Field<T> => ({
  is,
  read: (value) => (isOne(value) ? value : undefined),
});
export const text = field('a text', (value) => typeof value === 'string');
export const flag = field('true or false', (value) => typeof value === 'boolean');
export const whole = field('a whole number', (value): value is number => Number.isInteger(value));

export const listOf = <T>({ is, read }: Field<T>): Field<T[]> => ({
  is: `a list, each ${is}`,
  read(value) {
    if (!Array.isArray(value)) return undefined;
    const items = value.map(read);
    return items.includes(undefined) ? undefined : (items as T[]);
  },
});
export const recordOf = <F extends Fields>(fields: F): Field<Data<F>> => ({
  is: `a record of ${Object.keys(fields).join(', ')}`,
  read(value) {
    try {
      return readFields(fields, value);
    } catch {
      return undefined;
    }
  },
});

/** Left out where it is missing or of another type. */
export const optional = <T>(of: Field<T>): OptionalField<T> => ({ ...of, isOptional: true });
export const withDefault = <T>({ is, read }: Field<T>, or: T): Field<T> => ({
  is,
  read: (value) => read(value) ?? or,
});

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const valueIn = (data: unknown, name: string) =>
  isRecord(data) && Object.hasOwn(data, name) ? data[name] : undefined;

/** The fields in their own order, and nothing else that the data may hold. */
export function readFields<F extends Fields>(fields: F, data: unknown): Data<F> {
  const values: Record<string, unknown> = {};
  for (const [name, { is, read, isOptional }] of Object.entries(fields)) {
    const value = read(valueIn(data, name));
    if (value !== undefined) values[name] = value;
    else if (!isOptional) throw new FieldError(`"data.${name}" must be ${is}`);
  }
  return values as Data<F>;
}
