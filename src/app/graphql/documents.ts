/**
 * One record gives a GraphQL document, the strict decoder of its answer and the types of both:
 *
 *   const booksQuery = g.query('books', { userId: 'String!' }, {
 *     currentStudent: g.field('userId: $userId', g.maybe(g.object('Student', { gems: g.int }))),
 *   });
 *   booksQuery.parse(data).currentStudent?.gems
 */
import { type DocumentNode, parse } from 'graphql';

export type Reader<T> = { read(value: unknown): T; selection: string; isOptional?: true };
export type Infer<R> = R extends Reader<infer T> ? T : never;
export type Fields = Record<string, Reader<unknown>>;
export type Obj<F extends Fields> = { -readonly [K in keyof F]: Infer<F[K]> };

const bad = (what: string) => new Error(`Bad answer: ${what}`);
const expected = (kind: string, value: unknown) => bad(`Expected ${kind}, got ${JSON.stringify(value)}`);

const scalar = <T>(kind: string, isOfKind: (value: unknown) => boolean): Reader<T> => ({
  selection: '',
  read(value) {
    if (!isOfKind(value)) throw expected(kind, value);
    return value as T;
  },
});
export const string = scalar<string>('string', (value) => typeof value === 'string');
export const id = string;
export const int = scalar<number>('int', Number.isInteger);
export const float = scalar<number>('float', (value) => typeof value === 'number');
export const boolean = scalar<boolean>('boolean', (value) => typeof value === 'boolean');

/** A scalar of the service's own, as it comes. */
export const json = scalar<unknown>('value', () => true);

/** A value of an enum, as its text. */
export const oneOf = <const V extends string>(enumName: string, values: readonly V[]): Reader<V> => ({
  selection: '',
  read(value) {
    if (!values.includes(value as V)) throw bad(`Unknown enum variant for ${enumName}: ${value}`);
    return value as V;
  },
});

/** What may be null or absent; read as null. */
export const maybe = <T>(reader: Reader<T>): Reader<T | null> => ({
  ...reader,
  isOptional: true,
  read: (value) => (value == null ? null : reader.read(value)),
});

export const list = <T>(reader: Reader<T>): Reader<T[]> => ({
  selection: reader.selection,
  read(value) {
    if (!Array.isArray(value)) throw expected('array', value);
    return value.map(reader.read);
  },
});

/** The same answer in another form: `g.map(g.string, Number)`. */
export const map = <T, U>(reader: Reader<T>, turn: (value: T) => U): Reader<U> => ({
  ...reader,
  read: (value) => turn(reader.read(value)),
});

function selectionOf(fields: Fields) {
  return Object.entries(fields)
    .map(([name, { selection }]) => (/^[(:]/.test(selection) ? name + selection : `${name} ${selection}`))
    .join(' ');
}

function readFields<F extends Fields>(type: string, fields: F, value: unknown): Obj<F> {
  if (typeof value !== 'object' || value === null) throw expected('object', value);
  const record: Record<string, unknown> = {};
  for (const [name, reader] of Object.entries(fields)) {
    const held = (value as Record<string, unknown>)[name];
    if (held === undefined && !reader.isOptional) throw bad(`Field ${name} on type ${type} is missing`);
    record[name] = reader.read(held);
  }
  return record as Obj<F>;
}

export const object = <F extends Fields>(type: string, fields: F): Reader<Obj<F>> => ({
  selection: `{ ${selectionOf(fields)} }`,
  read: (value) => readFields(type, fields, value),
});

type Member<M extends Record<string, Fields>> = {
  [K in keyof M & string]: { __typename: K } & Obj<M[K]>;
}[keyof M & string];

/** The members of a union by type name; the answer keeps `__typename` to tell them apart. */
export const union = <M extends Record<string, Fields>>(name: string, members: M): Reader<Member<M>> => ({
  selection: `{ __typename ${Object.entries(members)
    .map(([type, fields]) => (Object.keys(fields).length ? `... on ${type} { ${selectionOf(fields)} }` : ''))
    .join(' ')} }`,
  read(value) {
    const type = (value as { __typename?: string } | null)?.__typename ?? '';
    const fields = Object.hasOwn(members, type) ? members[type] : undefined;
    if (!fields) throw bad(`Unexpected type ${type} in union ${name}`);
    return { __typename: type, ...readFields(type, fields, value) } as Member<M>;
  },
});

/** A field with arguments; `realName` when the record's key is an alias. */
export const field = <T>(args: string, reader: Reader<T>, realName?: string): Reader<T> => ({
  ...reader,
  selection: `${realName ? `: ${realName}` : ''}${args && `(${args})`} ${reader.selection}`,
});

declare global {
  /** Types of variables by their GraphQL name: extend it beside the operation that uses a new one. */
  interface GraphqlInputs {
    ID: string;
    String: string;
    Int: number;
    Float: number;
    Boolean: boolean;
  }
}
type Input<T extends string> = T extends `${infer N}!` ? Given<N> : Given<T> | null | undefined;
type Given<T extends string> = T extends `[${infer N}]`
  ? Input<N>[]
  : T extends keyof GraphqlInputs
    ? GraphqlInputs[T]
    : never;
type Variables<V extends Record<string, string>> = {
  [K in keyof V as V[K] extends `${string}!` ? K : never]: Input<V[K]>;
} & { [K in keyof V as V[K] extends `${string}!` ? never : K]?: Input<V[K]> };

export type Operation<T = unknown, V = unknown> = {
  name: string;
  document: DocumentNode;
  /** Reads the answer strictly; throws "Bad answer: ..." at the first thing that is not as declared. */
  parse(data: unknown): T;
  /** Only a type: what the document asks for. */
  variables?: V;
};
export type DataOf<O> = O extends Operation<infer T> ? T : never;

const operation =
  (kind: 'query' | 'mutation' | 'subscription', root: string) =>
  <const V extends Record<string, string>, F extends Fields>(
    name: string,
    variables: V,
    fields: F,
  ): Operation<Obj<F>, Variables<V>> => {
    const heads = Object.entries(variables).map(([variable, type]) => `$${variable}: ${type}`);
    const head = heads.length ? `(${heads.join(', ')})` : '';
    return {
      name,
      document: parse(`${kind} ${name}${head} { ${selectionOf(fields)} }`, { noLocation: true }),
      parse: (data) => readFields(root, fields, data),
    };
  };
export const query = operation('query', 'Query');
export const mutation = operation('mutation', 'Mutation');
export const subscription = operation('subscription', 'Subscription');
