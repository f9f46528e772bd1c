import { readFileSync } from 'node:fs';
import { Readable } from 'node:stream';

const recording = readFileSync(new URL('./pitch.webm', import.meta.url));
const cluster = Buffer.from('1f43b67501ffffffffffffff', 'hex');
const start = recording.indexOf(cluster);
const head = recording.subarray(0, start);
const pictures = recording.subarray(start + cluster.length);

/** How long the recording takes, in milliseconds. */
const length = 4000;

/** The same recording again and again, as a WebM that goes on for so many seconds. */
export const broadcast = (seconds: number) =>
  Readable.from(
    (function* () {
      yield head;
      for (let time = 0; time < seconds * 1000; time += length) {
        const begin = Buffer.alloc(10);
        begin.writeUInt16BE(0xe788);
        begin.writeBigUInt64BE(BigInt(time), 2);
        yield Buffer.concat([cluster, begin, pictures]);
      }
    })(),
  );
