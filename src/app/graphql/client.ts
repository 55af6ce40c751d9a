import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { OperationTypeNode } from 'graphql';
import type { Client as Socket } from 'graphql-ws';
import type { Store } from 'redux';
import { BACKEND_URL } from '../../settings';
import type { State } from '../store/state';
import { createChangesInTurn } from './changesInTurn';
import { askAgain, cleanMutationVariables, createQueriesWait, giveUpOnSilence } from './links';
import { createOperationActionLink } from './operationActions';
import { listenAgain, tokensOf } from './socket';

/** The members of each union, as the service names them. */
const possibleTypes = {
  GameContent: [
    'UnkownGameType',
    'TupperwareData',
    'WordGameData',
    'ComprehensionPlaceholderData',
    'VideoData',
    'SoundTrainData',
    'WhackAMunkData',
    'MonsterChefData',
  ],
  CustomMissionType: ['CustomWordListMission'],
  ChestSource: ['StudentMission'],
  ChestItem: ['StudentTile', 'ChestGem'],
  DiagnosticEvent: ['DiagnosticBatchOfQuestions', 'DiagnoticTerminationEvent'],
};

/** Students on a teacher's list go by their `uuid`. */
export const dataIdFromObject = ({ __typename, id, uuid }: Readonly<Record<string, unknown>>) =>
  (id ?? uuid) ? `${__typename}__${id ?? uuid}` : undefined;

/** Queries of one page ask for different parts of these, which have no id: the parts are kept side by side. */
const inParts = ['Student', 'CurrentTeacher', 'TeachingStaff', 'EnroleeProfile', 'YearLevel'];

type Options = {
  store: Store<State>;
  /** Without one, subscriptions go over HTTP like everything else. */
  socket?: Socket;
  /** Deals with answers that refuse our tokens. */
  unauthorisedLink: ApolloLink;
  /** Settles when the service has heard what the student did. */
  untilSent?: () => Promise<void>;
  serverUri?: string;
};

/** The one client through which every page talks to the service. */
export function createGraphqlClient(options: Options) {
  const { store, socket, unauthorisedLink, untilSent = async () => {}, serverUri } = options;
  const tokenLink = new SetContextLink(({ userId }) => {
    const state = store.getState();
    const { profile } = state.openId.user ?? {};
    // A page may still be saving when the next child signs in.
    if (userId && userId !== (profile?.uuid ?? profile?.sub)) throw new Error('Its user has gone');
    const { accessToken, idToken } = tokensOf(state);
    return { headers: { authorization: accessToken ?? '', 'X-IdToken': idToken ?? '' } };
  });
  const http = new HttpLink({ uri: serverUri ?? `${BACKEND_URL}/graphql/graphql` });
  const isSubscription = ({ operationType }: ApolloLink.Operation) =>
    operationType === OperationTypeNode.SUBSCRIPTION;

  return new ApolloClient({
    link: ApolloLink.from([
      createOperationActionLink(store.dispatch),
      createChangesInTurn(),
      unauthorisedLink,
      cleanMutationVariables,
      createQueriesWait(untilSent),
      askAgain,
      giveUpOnSilence,
      listenAgain,
      tokenLink, // behind the unauthorised link, so that a repeated request carries the new tokens
      socket ? ApolloLink.split(isSubscription, new GraphQLWsLink(socket), http) : http,
    ]),
    cache: new InMemoryCache({
      possibleTypes,
      dataIdFromObject,
      typePolicies: Object.fromEntries(inParts.map((type) => [type, { merge: true }])),
    }),
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });
}
