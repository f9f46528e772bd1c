import { Readable } from 'node:stream';
import { cluster, footageLength, readFootage, timeMark } from './footage.ts';

/** The same pictures again and again, as a WebM that goes on for so many seconds without telling how many. */
export const broadcast = (name: string, seconds: number) =>
  Readable.from(
    (function* () {
      const { head, pictures } = readFootage(name);
      yield head;
      for (let time = 0; time < seconds * 1000; time += footageLength) {
        yield Buffer.concat([cluster, timeMark(time), pictures]);
      }
    })(),
  );
