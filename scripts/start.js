import { createServer as listen } from 'node:net';
import { installPackages } from './installPackages.js';
import { giveUp } from './run.js';

await installPackages();

const isFree = port =>
  new Promise(resolve => {
    const probe = listen()
      .on('error', () => resolve(false))
      .listen(port, () => probe.close(() => resolve(true)));
  });

if (!process.env.WS_PORT) {
  // A second copy of the app would hear the live events of the first.
  let port = 8001;
  while (!(await isFree(port))) port++;
  process.env.WS_PORT = String(port);
}

const { createServer } = await import('vite');
const server = await createServer({ logLevel: 'warn' });
try {
  await server.listen();
} catch (error) {
  if (error.code !== 'EADDRINUSE' && !/already in use/.test(error.message)) throw error;
  giveUp(`${error.message}. Choose another one: PORT=5180 npm start`);
}
console.log(`Morvane is running at ${server.resolvedUrls.local[0]}`);
