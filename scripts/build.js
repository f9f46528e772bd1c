import { installPackages } from './installPackages.js';

await installPackages();

const { build, loadEnv } = await import('vite');
// The list of all files would hide what the release lacks.
await build({ logLevel: 'warn' });
const { VITE_API_URL: server } = loadEnv('production', '.', 'VITE_');
console.log(
  server
    ? `The app for ${server} is ready in dist/.`
    : 'What is in dist/ only works with the local back end: name your server as VITE_API_URL in .env.local.',
);
