import { installPackages } from './installPackages.js';
import { giveUp } from './run.js';

await installPackages();

const { createServer } = await import('vite');
const server = await createServer({ logLevel: 'warn' });
try {
  await server.listen();
} catch (error) {
  if (error.code !== 'EADDRINUSE' && !/already in use/.test(error.message)) throw error;
  giveUp(`${error.message}. Choose another one: PORT=5180 npm start`);
}
console.log(`Morvane is running at ${server.resolvedUrls.local[0]}`);
