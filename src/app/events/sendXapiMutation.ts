import { parse } from 'graphql';
import { g } from '../graphql';

/** The statement travels as text: the service reads it itself. */
export const sendXapiMutation = g.mutation(
  'sendXapi',
  { event: 'String!' },
  { sendXapi: g.field('event: $event', g.maybe(g.boolean)) },
);

/** Several in one request. The service runs the fields of a mutation one after the other. */
export function sendTogether(events: string[]) {
  const variables = Object.fromEntries(events.map((event, place) => [`event${place}`, event]));
  const names = Object.keys(variables);
  const fields = names.map((name) => `${name}: sendXapi(event: $${name})`);
  const head = names.map((name) => `$${name}: String!`);
  return { mutation: parse(`mutation sendXapi(${head}) { ${fields.join(' ')} }`), variables };
}
