import type { IncomingMessage, ServerResponse } from 'node:http';
import {
  buildSchema,
  type ExecutionArgs,
  execute,
  GraphQLError,
  type GraphQLFieldResolver,
  GraphQLString,
  parse,
  specifiedRules,
  subscribe,
  validate,
} from 'graphql';
import { createHandler } from 'graphql-http';
import { CloseCode } from 'graphql-ws';
import { useServer as serveSubscriptions } from 'graphql-ws/use/ws';
import { WebSocketServer } from 'ws';
import type { TokenOffice } from '../identity/keys';
import { answerMade, readBody } from '../request';
import schemaText from '../schema.graphql?raw';
import { Refusal, unauthorised } from '../school/refusal';
import { findPerson } from '../seeds/people';
import { assignmentFields } from './assigning';
import { bookFields } from './books';
import { certificateFields } from './certificates';
import type { Context } from './context';
import { curriculumFields } from './curriculum';
import { hasLongList, LONGEST_LIST, MOST_WORDS, notTooDeep, notTooOften, onlySubscriptions } from './limits';
import { placementTestFields } from './placementTest';
import { previewFields } from './preview';
import { pushFields } from './pushes';
import { reportFields } from './reports';
import { rosterFields } from './roster';
import { sessionFields, wordFields } from './session';
import { studentFields } from './student';
import { wordListFields } from './wordLists';

export const schema = buildSchema(schemaText);
// These kinds of its own would take anything, and hand it on to whoever reads the list or the report.
for (const name of ['uuid', 'DateTime']) {
  const { parseValue, parseLiteral } = GraphQLString;
  Object.assign(schema.getType(name) ?? {}, { parseValue, parseLiteral });
}

const fields = {
  ...sessionFields,
  ...studentFields,
  ...wordFields,
  ...placementTestFields,
  ...rosterFields,
  ...reportFields,
  ...certificateFields,
  ...curriculumFields,
  ...previewFields,
  ...assignmentFields,
  ...wordListFields,
  ...bookFields,
};

/**
 * A field that nothing answers yet says so by its name, instead of passing for an empty answer. Each mutation is a change
 * of the school: its answer means that it is saved.
 */
const fieldResolver: GraphQLFieldResolver<unknown, Context> = (source, args, context, info) => {
  const value = (source as Record<string, unknown>)[info.fieldName];
  if (value === undefined)
    throw new Refusal(`Nothing answers the field "${info.parentType.name}.${info.fieldName}" yet.`);
  const answer = () => (typeof value === 'function' ? value.call(source, args, context, info) : value);
  return info.parentType === schema.getMutationType() ? context.school.change(answer) : answer();
};

/** Faults of the service itself are for its log, not for the page. */
function formatError(error: Readonly<Error>) {
  const cause = error instanceof GraphQLError ? error.originalError : undefined;
  if (!cause || cause instanceof GraphQLError) return error;
  console.error(cause);
  return new GraphQLError('The service has failed.');
}

const readQuery: typeof parse = (source, options) => parse(source, { ...options, maxTokens: MOST_WORDS });

const limits = [notTooDeep, notTooOften];
function run(args: ExecutionArgs) {
  if (hasLongList(args.variableValues))
    return { errors: [new GraphQLError(`A list of the request is longer than ${LONGEST_LIST}.`)] };
  return execute({ ...args, fieldResolver });
}

/** An event of 1 MB can grow to twice its size and more when it is packed as text. */
const MAX_REQUEST_BYTES = 10_000_000;

type Options = { tokens: TokenOffice; common: Omit<Context, 'user'> };

export function graphqlApi({ tokens, common }: Options) {
  async function signedIn(token: unknown) {
    const read = typeof token === 'string' ? await tokens.readAccessToken(token) : undefined;
    const user = findPerson(read?.userId ?? '');
    return read && user ? { context: { ...common, user }, expiresAt: read.expiresAt } : undefined;
  }

  const handler = createHandler<IncomingMessage, Context>({
    schema,
    rootValue: fields,
    context: (request) => request.context as never,
    parse: readQuery,
    validationRules: limits,
    execute: run,
    formatError,
  });

  async function handle(request: IncomingMessage, response: ServerResponse) {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', 'authorization, content-type, x-idtoken');
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();
    const signed = await signedIn(request.headers.authorization);
    // Signed out, nothing is read; with data beside it the error reaches every kind of client.
    if (!signed)
      return void response
        .writeHead(200, { 'content-type': 'application/json; charset=utf-8' })
        .end(JSON.stringify({ data: null, errors: [unauthorised()] }));
    const text = await readBody(request, MAX_REQUEST_BYTES);
    const [body, init] = await handler({
      url: request.url ?? '',
      method: request.method ?? 'GET',
      headers: request.headers,
      body: text,
      raw: request,
      context: signed.context,
    });
    await answerMade(request, response, { ...init, text: body ?? '' });
  }

  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_REQUEST_BYTES });
  const subscriptions = serveSubscriptions<{ accessToken?: unknown }, { context?: Context }>(
    {
      schema,
      roots: { subscription: pushFields },
      async onConnect({ connectionParams, extra }) {
        const signed = await signedIn(connectionParams?.accessToken);
        if (!signed) return false;
        extra.context = signed.context;
        // The client connects again with its next token, and goes on with what it was listening to.
        const timer = setTimeout(
          () => extra.socket.close(CloseCode.Forbidden, 'The token has run out.'),
          Math.min(signed.expiresAt - Date.now(), 2 ** 31 - 1),
        );
        extra.socket.once('close', () => clearTimeout(timer));
        return true;
      },
      context: ({ extra }) => extra.context as never,
      parse: readQuery,
      validate: (of, query) => validate(of, query, [...specifiedRules, ...limits, onlySubscriptions]),
      execute: run,
      subscribe: (args) => subscribe({ ...args, fieldResolver, subscribeFieldResolver: fieldResolver }),
      onError: (_context, _id, _payload, errors) => errors.map((error) => formatError(error) as GraphQLError),
    },
    sockets,
  );

  return {
    handle,
    sockets,
    async close() {
      for (const socket of sockets.clients) socket.terminate(); // no waiting for pages that have gone silent
      await subscriptions.dispose();
    },
  };
}
