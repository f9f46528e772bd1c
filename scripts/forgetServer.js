import { loadEnv } from 'vite';

/** Lets what is started from here play with the local back end, whatever server `.env.local` names. */
export function forgetServer() {
  for (const name of Object.keys(loadEnv('production', '.', 'VITE_'))) process.env[name] = '';
}
