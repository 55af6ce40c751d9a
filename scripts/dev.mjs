// The same service with the client straight from its sources, changing as they change, and the gallery.
import './install.mjs';

await import('./art.mjs');
const { createServer } = await import('vite');
const { buildForNode } = await import('./buildForNode.mjs');

async function pages(server) {
  const vite = await createServer({
    server: {
      middlewareMode: true,
      hmr: { server },
      watch: { ignored: ['**/.data/**', '**/build/node/**'] },
    },
  });
  return (request, response) => {
    if (request.url === '/gallery') return response.writeHead(302, { location: '/gallery/' }).end();
    return vite.middlewares(request, response, () => response.writeHead(404).end());
  };
}

const { runService } = await import(await buildForNode('service/command.ts', 'service'));
await runService({ pages });
