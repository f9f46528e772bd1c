import { installPackages } from './installPackages.js';

await installPackages();

const { build } = await import('vite');
await build();
