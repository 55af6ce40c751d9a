import { existsSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { join } from 'node:path';
import { graphqlApi } from './graphql/api';
import { assetHost, isAsset } from './http/assets';
import { certificateHost } from './http/certificates';
import { answerClassic } from './http/classic';
import { builtPages } from './http/pages';
import { openSecondDoor } from './http/secondDoor';
import { identityHost } from './identity/host';
import { tokenOffice } from './identity/keys';
import { sessionBook } from './identity/sessions';
import { addressOf, answerText, BadRequest } from './request';
import { textsToSpeak } from './school/content';
import { lockFolder } from './school/folderLock';
import { noteSignIn } from './school/results';
import { openSchool, type School } from './school/school';
import { speech } from './speech/speech';

type Answer = (request: IncomingMessage, response: ServerResponse) => unknown;

export type ServiceOptions = {
  /** 0 takes any free port. */
  port?: number;
  /** Where the school is kept between runs. */
  dataFolder?: string;
  /** Forget what is kept and begin anew. */
  fresh?: boolean;
  /** For how many days the log keeps learning events. */
  eventDays?: number;
  /** Seconds until a sign-in must be renewed. */
  tokenLife?: number;
  clientFolder?: string;
  artFolder?: string;
  /** Spoken words are the same in every school and may share a folder. */
  speechFolder?: string;
  /** Speak the words of the school before anybody asks. */
  speaksAhead?: boolean;
  /** Answers everything that is not the service's own, in place of the built client. */
  pages?: (server: Server) => Promise<Answer>;
};

const DAY = 24 * 60 * 60 * 1000;
const TWO_YEARS = 730;
const CERTIFICATES = '/certificates/';
const HOME = 'localhost';
/** Under any other name a foreign page plays a trick. */
const OWN_HOSTS = [HOME, '127.0.0.1', '[::1]'];
const hostOf = ({ headers }: IncomingMessage) => (headers.host ?? '').replace(/:\d+$/, '').toLowerCase();
const isOwn = (request: IncomingMessage) => OWN_HOSTS.includes(hostOf(request));
const isOpeningPage = ({ headers }: IncomingMessage) => (headers.accept ?? '').includes('text/html');

async function respond(answer: Answer, request: IncomingMessage, response: ServerResponse) {
  try {
    await answer(request, response);
  } catch (error) {
    if (request.destroyed && !request.complete) return; // the page was left while it was sending
    if (!(error instanceof BadRequest)) console.error(error);
    if (response.headersSent) return response.destroy();
    if (error instanceof BadRequest) answerText(response, error.status, error.message);
    else answerText(response, 500, 'The service has failed.');
  }
}

/** Now and once a day, until the returned function is called. */
function forgetEvents(school: School, eventDays: number) {
  const forget = () =>
    school
      .forgetEvents(Date.now() - eventDays * DAY)
      .catch(({ message }) => console.error(`Old events could not be forgotten: ${message}`));
  forget();
  const timer = setInterval(forget, DAY);
  return () => clearInterval(timer);
}

/** Puts together what answers at this origin. */
async function furnish(
  school: School,
  server: Server,
  origin: string,
  {
    tokenLife = 3600,
    clientFolder = 'build/client',
    artFolder = 'build/art',
    speechFolder = '.data/speech',
    speaksAhead = false,
    pages,
  }: ServiceOptions,
) {
  const tokens = await tokenOffice(school.signingKey, `${origin}/identity`, tokenLife);
  const sessions = sessionBook({
    sessions: school.state.sessions,
    change: school.change,
    onSignIn({ userId, since }) {
      if (school.state.students.has(userId)) noteSignIn(school.state, userId, since);
    },
  });
  const identity = identityHost({ origin, tokens, sessions });
  const voice = speech(speechFolder);
  const assets = assetHost({
    origin,
    artFolder,
    voice,
    secret: school.signingKey.d as string, // the key's private part: nobody else knows it, and a restart keeps it
    isInTheMaking: pages !== undefined,
  });
  const api = graphqlApi({
    tokens,
    common: {
      school,
      addresses: { ...assets.addresses, certificate: (id) => origin + CERTIFICATES + id },
      hasTexture: (name) => existsSync(join(artFolder, 'avatar/textures', `${name}.png`)),
    },
  });
  const answerCertificate = certificateHost({
    certificates: school.state.certificates,
    asset: assets.addresses.asset,
  });
  const answerPage = pages ? await pages(server) : builtPages(clientFolder);
  if (speaksAhead) voice.prepare(textsToSpeak());

  server.on('upgrade', (request, socket, head) => {
    socket.on('error', () => socket.destroy());
    if (!isOwn(request)) socket.destroy();
    else if (request.url?.split('?')[0] === '/subscriptions')
      api.sockets.handleUpgrade(request, socket, head, (opened) =>
        api.sockets.emit('connection', opened, request),
      );
    else if (server.listenerCount('upgrade') === 1) socket.destroy();
  });
  const answer: Answer = (request, response) => {
    const { path } = addressOf(request, origin);
    if (path.startsWith('/identity/')) return identity(request, response);
    if (path === '/graphql/graphql') return api.handle(request, response);
    if (path.startsWith('/classic/')) return answerClassic(response, path.slice('/classic'.length));
    if (path.startsWith(CERTIFICATES)) return answerCertificate(response, path.slice(CERTIFICATES.length));
    if (isAsset(path)) return assets.answer(request, response, path);
    return answerPage(request, response);
  };
  return { answer, api, voice };
}

/** The whole back end on one port of this machine: page, sign-in, GraphQL, pushes, pictures and speech. */
export async function startService(options: ServiceOptions = {}) {
  const { port = 4000, dataFolder = '.data', fresh = false, eventDays = TWO_YEARS } = options;
  const server = createServer();
  const connections = new Set<Socket>();
  server.on('connection', (socket) => {
    connections.add(socket);
    socket.once('close', () => connections.delete(socket));
  });
  // First the port: a service that can't have it must not touch the school of the one that does.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const { port: ownPort } = server.address() as AddressInfo;
  const origin = `http://${HOME}:${ownPort}`;

  async function open() {
    await openSecondDoor(server, ownPort);
    const unlock = lockFolder(dataFolder);
    try {
      const school = await openSchool(dataFolder, fresh);
      return { school, unlock, ...(await furnish(school, server, origin, options)) };
    } catch (error) {
      unlock();
      throw error;
    }
  }
  const opened = open();
  // Pages that were left open ask at once, before the rest is there: they wait for it.
  server.on('request', (request, response) =>
    respond(
      async () => {
        if (!isOwn(request)) throw new BadRequest(421, 'This service has another name.');
        // People sign in under one name: who has typed another is led there.
        if (hostOf(request) !== HOME && isOpeningPage(request))
          return response.writeHead(302, { location: `${origin}${request.url}` }).end();
        return (await opened).answer(request, response);
      },
      request,
      response,
    ),
  );
  const { school, unlock, api, voice } = await opened.catch((error) => {
    server.close();
    server.closeAllConnections();
    throw error;
  });
  const stopForgetting = forgetEvents(school, eventDays);
  return {
    origin,
    async close() {
      stopForgetting();
      await api.close();
      await new Promise((resolve) => {
        server.close(resolve);
        // sockets that a page's tools have opened are among them: the server itself would wait for those
        for (const socket of connections) socket.destroy();
      });
      await voice.close();
      school.close();
      unlock();
    },
  };
}
