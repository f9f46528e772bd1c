import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllEnvs());

/** The settings of a build with these variables. */
async function build(env: Record<string, string>) {
  for (const [name, value] of Object.entries(env)) vi.stubEnv(name, value);
  vi.resetModules();
  return (await import('./settings')).settings;
}

test.each([
  ['https://www.example.com/?t=Token', true],
  ['https://WWW.example.com:443/', true],
  ['http://www.example.com/', false],
  ['https://www.example.com:8443/', false],
  ['https://www.example.com.evil.example/', false],
  ['https://www.example.com@evil.example/', false],
  ['https://evil.example\\@www.example.com/', false],
  ['https://evil.example/https://www.example.com/', false],
  ['https://wwẇ.example.com/', false],
  ['javascript://www.example.com/%0aalert(1)', false],
  ['//www.example.com/', false],
  ['null', false],
])('whether the login may go to "%s"', async (address, isOurs) => {
  await build({ VITE_API_URL: 'https://api.example.com/', VITE_WEB_HOSTS: 'www.example.com' });
  expect((await import('./settings')).isOwnAddress(address)).toBe(isOurs);
});

test('a release has no account that its operator has not named', async () => {
  const played = await build({});
  expect(played.service.qq).not.toBe('');
  const { service, social, serviceChat } = await build({
    VITE_API_URL: 'https://api.example.com',
    VITE_QQ_APP_ID: '7',
  });
  const accounts = [service, social, serviceChat].flatMap(group => Object.values(group));
  expect(accounts.filter(Boolean)).toEqual(['7']);
});

test('what no other host has lies on that of the API, wherever the app itself does', async () => {
  const api = 'https://api.example.com/';
  expect(await build({ VITE_API_URL: api })).toMatchObject({ agreementUrl: api, siteUrl: api });
});

test('the live events of a server have a port of their own, whatever that of the local back end is', async () => {
  const settings = await build({
    VITE_API_URL: 'https://api.example.com/',
    VITE_HOST_WITHOUT_EVENT_PORT: 'API.example.com',
    WS_PORT: '8002',
  });
  expect(settings).toMatchObject({ eventPort: '8001', hostWithoutEventPort: 'api.example.com' });
});

test('addresses may lack their last "/", and hosts may stand apart', async () => {
  const settings = await build({
    VITE_API_URL: 'https://api.example.com',
    VITE_SITE_URL: 'https://www.example.com/app',
    VITE_AGREEMENT_URL: 'https://www.example.com/',
    VITE_WEB_HOSTS: 'www.example.com, m.example.com',
  });
  expect(settings).toMatchObject({
    apiUrl: 'https://api.example.com/',
    siteUrl: 'https://www.example.com/app/',
    agreementUrl: 'https://www.example.com/',
    webHosts: ['www.example.com', 'm.example.com'],
  });
});
