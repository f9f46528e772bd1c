import { footageLength, readFootage, timeMark } from './footage.ts';

/** An element of a WebM: its id, its length in eight bytes, and what it holds. */
function element(id: string, ...parts: readonly Buffer[]) {
  const body = Buffer.concat(parts);
  const length = Buffer.alloc(8);
  length.writeBigUInt64BE(BigInt(body.length));
  length[0] = 0x01;
  return Buffer.concat([Buffer.from(id, 'hex'), length, body]);
}

const unsigned = (value: number) => {
  const bytes = Buffer.alloc(8);
  bytes.writeBigUInt64BE(BigInt(value));
  return bytes;
};

const openSegment = Buffer.from('1853806701ffffffffffffff', 'hex');
const tracksId = Buffer.from('1654ae6b', 'hex');

/** The same pictures again and again, as a WebM that tells its length and where each part begins, so that it can be sought. */
export function clip(name: string, seconds: number) {
  const { head, pictures } = readFootage(name);
  const start = head.indexOf(openSegment);
  const duration = Buffer.alloc(8);
  duration.writeDoubleBE(seconds * 1000);
  // Times are in milliseconds.
  const info = element('1549a966', Buffer.from('2ad7b1830f4240', 'hex'), element('4489', duration));
  const tracks = head.subarray(head.indexOf(tracksId));
  const times = Array.from({ length: seconds / (footageLength / 1000) }, (_, i) => i * footageLength);
  const clusters = times.map(time => element('1f43b675', timeMark(time), pictures));

  const cuesAt = (first: number) =>
    element(
      '1c53bb6b',
      ...times.map((time, i) =>
        element(
          'bb',
          element('b3', unsigned(time)),
          element('b7', element('f7', unsigned(1)), element('f1', unsigned(first + i * clusters[0]!.length))),
        ),
      ),
    );
  const before = info.length + tracks.length;
  const cues = cuesAt(before + cuesAt(0).length);
  return Buffer.concat([head.subarray(0, start), element('18538067', info, tracks, cues, ...clusters)]);
}
