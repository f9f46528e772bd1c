import { createHash } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { App } from '../driver/App.ts';
import { coveredControls } from './coveredControls.ts';
import type { Fault } from './Fault.ts';
import { textFaults } from './textFaults.ts';

/** Without the texts, which differ from match to match. */
const kindOf = ({ what, where }: Fault) => `${what.split(':')[0]} ${where}`;

/** What looks wrong on the screen, and still does a moment later, when nothing is on its way any more. */
export async function findUgly({ page }: App) {
  const look = async () => (await Promise.all([page.evaluate(textFaults), page.evaluate(coveredControls)])).flat();
  const first = new Set((await look()).map(kindOf));
  if (!first.size) return [];
  await wait(700);
  return (await look()).filter(fault => first.has(kindOf(fault)));
}

/** Those that none of the phones has told of yet. */
export const newFaults = (faults: readonly Fault[], folder: string) =>
  faults.filter(fault => {
    mkdirSync(folder, { recursive: true });
    try {
      writeFileSync(join(folder, createHash('md5').update(kindOf(fault)).digest('hex')), '', { flag: 'wx' });
      return true;
    } catch {
      return false;
    }
  });

/** Takes a picture with a frame around each fault. */
export async function picture({ page }: App, faults: readonly Fault[], path: string) {
  const frames = await page.evaluateHandle(
    boxes =>
      boxes.map(({ x, y, width, height }) => {
        const frame = document.createElement('div');
        frame.style.cssText = `position:fixed;z-index:99;pointer-events:none;outline:2px solid #f0f;left:${x}px;top:${y}px;width:${width}px;height:${height}px`;
        document.body.append(frame);
        return frame;
      }),
    faults.map(({ box }) => box),
  );
  await page.screenshot({ path });
  await frames.evaluate(frames => {
    for (const frame of frames) frame.remove();
  });
}
