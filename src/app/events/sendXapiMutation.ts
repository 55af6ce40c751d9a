import { g } from '../graphql';

/** The statement travels as text: the service reads it itself. */
export const sendXapiMutation = g.mutation(
  'sendXapi',
  { event: 'String!' },
  { sendXapi: g.field('event: $event', g.maybe(g.boolean)) },
);
