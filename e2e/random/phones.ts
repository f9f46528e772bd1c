import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { App } from '../driver/App.ts';
import { test } from '../driver.ts';
import type { Fault } from './Fault.ts';
import { findFault } from './findFault.ts';
import { findUgly, newFaults, picture } from './look.ts';
import { RandomUser } from './RandomUser.ts';

const [phones, seed, seconds] = ['PHONES', 'SEED', 'SECONDS'].map(name => Number(process.env[name])) as [
  number,
  number,
  number,
];
const end = Date.now() + seconds * 1000;

for (let phone = 0; phone < phones; phone++) {
  test(`phone ${phone + 1}`, async ({ server, browser }, testInfo) => {
    const faults: string[] = [];
    let done = 0;
    for (let user = seed + phone; Date.now() < end; user += phones) {
      const app = new App(server.resolvedUrls!.local[0]!, browser, testInfo);
      const folder = testInfo.project.outputDir;
      const { steps, fault } = await live(new RandomUser(app, user), async (ugly, steps) => {
        const fresh = newFaults(ugly, join(folder, 'told'));
        if (!fresh.length) return;
        const path = join(folder, `user ${user} step ${steps.length}.png`);
        await picture(app, fresh, path);
        const told = fresh.map(({ what, where }) => `✗ ${what}\n    ${where}\n`).join('  ');
        console.log(`\n  ${told}  after ${steps.at(-1)}, see ${path}\n`);
        faults.push(...fresh.map(({ what }) => what));
      });
      done += steps.length;
      if (fault) {
        faults.push(fault);
        await app.screenshot(`user ${user}`).catch(() => {});
        const last = steps.slice(-15).join('\n  ');
        console.log(
          `\n✗ ${fault}\n  To see it again: npm run random-user -- --seed ${user}. The last steps:\n  ${last}\n`,
        );
      }
      await app.close().catch(() => {});
      if (process.env.ONCE) break;
    }
    console.log(`phone ${phone + 1}: ${done} steps`);
    // They have been told of already.
    if (faults.length) throw Object.assign(new Error(`${faults.length} faults`), { stack: '' });
  });
}

/** Up to 500 steps, or until something breaks. What only looks wrong is told on the way. */
async function live(user: RandomUser, tell: (ugly: Fault[], steps: string[]) => Promise<void>) {
  const steps: string[] = [];
  let fault: string | undefined;
  await user.begin();
  while (!fault && steps.length < 500 && Date.now() < end) {
    const told = await Promise.race([user.step().catch(allowLeaving), wait(15_000, 'late')]);
    steps.push(`${steps.length + 1} ${told ?? 'interrupted'}`);
    fault = await findFault(user, steps.length).catch(allowLeaving);
    if (user.isGentle && steps.length % 4 === 0 && !user.isAway) {
      const ugly = await findUgly(user.app).catch(allowLeaving);
      await tell([...(ugly ?? []), ...user.jumps.splice(0)], steps).catch(allowLeaving);
    }
  }
  return { steps, fault };
}

/** An app that is left or starts anew meanwhile gives no answer. */
function allowLeaving(error: Error) {
  if (/context was destroyed|navigat|ttached|Access is denied|Unable to capture/.test(error.message)) return undefined;
  throw error;
}
