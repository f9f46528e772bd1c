import { giveUp, run } from '../../scripts/run.js';

/** Runs a tool and gives its output. When it fails, everything ends. */
export async function must(command, ...args) {
  const { code, output } = await run(command, ...args);
  if (code) giveUp(`${command} failed:\n${output}`);
  return output;
}
