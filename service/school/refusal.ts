import { GraphQLError } from 'graphql';

/** What the service does not do, said in words that help. Anything else that is thrown is a fault of its own. */
export class Refusal extends GraphQLError {}

/** Clients sign their user out when they read this word: no other message may hold it. */
export const unauthorised = () => new Refusal('Unauthorised');
export const notAllowed = (what: string) => new Refusal(`Not allowed: ${what}`);
