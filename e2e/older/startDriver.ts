import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

async function findPort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address() as { port: number };
  probe.close();
  return port;
}

/** Starts WebKit's driver on a screen that nobody sees. Both end with this process. Gives a way to ask the driver. */
export async function startDriver() {
  const options = ['-displayfd', '1', '-screen', '0', '1024x1024x24', '-nolisten', 'tcp'];
  const display = spawn('Xvfb', options, { stdio: ['ignore', 'pipe', 'ignore'] });
  process.once('exit', () => display.kill());
  const [name] = await once(display.stdout, 'data');
  const port = await findPort();
  const env = { ...process.env, DISPLAY: `:${String(name).trim()}` };
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], { stdio: 'ignore', env });
  process.once('exit', () => driver.kill());

  async function ask<Answer>(method: 'GET' | 'POST' | 'DELETE', path: string, wishes = {}): Promise<Answer> {
    const body = method === 'POST' ? JSON.stringify(wishes) : null;
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, { method, body });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`WebKit: ${path}: ${value.error} ${value.message}`);
    return value;
  }
  const isReady = () => ask('GET', '/status').then(Boolean, () => false);
  for (let tries = 0; tries < 200 && !(await isReady()); tries++) await wait(50);
  return ask;
}
