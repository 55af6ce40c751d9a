import type { Server } from 'node:http';
import { connect, createServer } from 'node:net';

const HERE = '::1';

const isAnswered = (port: number) =>
  new Promise<boolean>((resolve) => {
    const call = connect(port, HERE, () => {
      call.destroy();
      resolve(true);
    }).on('error', () => resolve(false));
  });

/**
 * Browsers look for localhost at ::1 first. Where nobody answers there, Windows lets each connection wait for a third of
 * a second; where another program does, they show that one.
 */
export async function openSecondDoor(server: Server, port: number) {
  const door = createServer({ allowHalfOpen: true, noDelay: true }, (socket) =>
    server.emit('connection', socket),
  );
  server.once('close', () => door.close());
  await new Promise<void>((resolve, reject) => {
    door.once('error', reject);
    door.listen(port, HERE, resolve);
  }).catch(async (error) => {
    if (await isAnswered(port)) throw error; // not every machine has that address
  });
}
