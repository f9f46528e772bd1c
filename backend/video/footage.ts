import { readFileSync } from 'node:fs';

/** Begins a part of a WebM whose length nobody tells. */
export const cluster = Buffer.from('1f43b67501ffffffffffffff', 'hex');

/** A few seconds of play, as `art/video/make.js` has recorded them: what comes before the pictures, and these. */
export function readFootage(name: string) {
  const recording = readFileSync(new URL(`./${name}.webm`, import.meta.url));
  const start = recording.indexOf(cluster);
  return { head: recording.subarray(0, start), pictures: recording.subarray(start + cluster.length) };
}

/** How long they take, in milliseconds. */
export const footageLength = 4000;

/** When the pictures that follow begin. */
export function timeMark(time: number) {
  const mark = Buffer.alloc(10);
  mark.writeUInt16BE(0xe788);
  mark.writeBigUInt64BE(BigInt(time), 2);
  return mark;
}
