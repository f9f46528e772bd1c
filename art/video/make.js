// Records the few seconds of play that the local back end shows again and again: football, also upright, and basketball.
// npm run video
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findBrowser } from '../../scripts/browser.js';

const executablePath = findBrowser();
const browser = await chromium.launch({ ...(executablePath && { executablePath }) });
const page = await browser.newPage();
for (const name of ['pitch', 'upright', 'court']) {
  const bytes = openEnd(Buffer.from(await page.evaluate(record, name)));
  writeFileSync(new URL(`../../backend/video/${name}.webm`, import.meta.url), bytes);
  console.log(`${name}.webm: ${(bytes.length / 1024).toFixed()} KB`);
}
await browser.close();

/** Leaves out what tells the length of the video, so that more can follow. */
function openEnd(webm) {
  const unknownSize = Buffer.from('01ffffffffffffff', 'hex');
  const withId = (id, ...parts) => Buffer.concat([Buffer.from(id, 'hex'), ...parts]);
  const [header, segment] = elements(webm);
  const part = id => elements(segment.body).find(element => element.id === id);
  const [, ...blocks] = elements(part('1f43b675').body);
  return Buffer.concat([
    header.all,
    withId('18538067', unknownSize),
    // Times are in milliseconds.
    withId('1549a966872ad7b1830f4240'),
    part('1654ae6b').all,
    withId('1f43b675', unknownSize),
    ...blocks.map(block => block.all),
  ]);
}

/** The elements of a WebM one after the other: the first byte of an id or a size tells how long it is. */
function elements(bytes) {
  const found = [];
  for (let at = 0; at < bytes.length; ) {
    const start = at;
    const idLength = Math.clz32(bytes[at]) - 23;
    const id = bytes.toString('hex', at, (at += idLength));
    const sizeLength = Math.clz32(bytes[at]) - 23;
    const size = Number(
      BigInt(`0x${bytes.toString('hex', at, at + sizeLength)}`) & (2n ** BigInt(7 * sizeLength) - 1n),
    );
    at += sizeLength;
    found.push({ id, body: bytes.subarray(at, at + size), all: bytes.subarray(start, at + size) });
    at += size;
  }
  return found;
}

/** Runs in the browser. The last picture leads over to the first. */
async function record(name) {
  const upright = name === 'upright';
  const [width, height, seconds, frames] = [480, 270, 4, 15];
  const size = upright ? { width: height, height: width } : { width, height };
  const canvas = Object.assign(document.createElement('canvas'), size);
  const paint = canvas.getContext('2d');
  if (upright) paint.setTransform(0, 1, -1, 0, height, 0);

  const circle = (x, y, radius, colour) => {
    paint.beginPath();
    paint.arc(x, y, radius, 0, 2 * Math.PI);
    paint.fillStyle = colour;
    paint.fill();
  };
  const arc = (x, radius, from = 0, to = 2 * Math.PI) => {
    paint.beginPath();
    paint.arc(x, height / 2, radius, from, to);
    paint.stroke();
  };
  /** The ground in stripes, with the lines that both sports share, and a box at each end. */
  function drawGround(stripes, depth, breadth) {
    for (let i = 0; i < 12; i++) {
      paint.fillStyle = stripes[i % 2];
      paint.fillRect((i * width) / 12, 0, width / 12, height);
    }
    paint.strokeStyle = '#ffffffb0';
    paint.lineWidth = 2;
    for (const box of [
      [16, 16, width - 32, height - 32],
      [16, (height - breadth) / 2, depth, breadth],
      [width - 16 - depth, (height - breadth) / 2, depth, breadth],
    ]) {
      paint.strokeRect(...box);
    }
    paint.beginPath();
    paint.moveTo(width / 2, 16);
    paint.lineTo(width / 2, height - 16);
    paint.stroke();
    arc(width / 2, 38);
  }
  function drawPlayer(x, y, radius, isHome) {
    circle(x + 2, y + 3, radius, '#0003');
    circle(x, y, radius, isHome ? '#e0402d' : '#2766d6');
  }
  function drawFootball(turn) {
    drawGround(['#348f50', '#2e8b4a'], 66, 130);
    for (let i = 0; i < 20; i++) {
      const [column, row] = [i >> 2, i % 4];
      const x = 70 + column * 84 + (row % 2) * 30 + 20 * Math.sin(turn + i);
      drawPlayer(x, 50 + row * 56 + 14 * Math.cos(turn + i * 2), 7, (column + row) % 2);
    }
    circle(width / 2 + 130 * Math.sin(turn), height / 2 + 50 * Math.sin(2 * turn), 4, '#ffffff');
  }
  function drawBasketball(turn) {
    drawGround(['#d9a066', '#d49a5f'], 90, 84);
    arc(40, 104, -Math.PI / 2, Math.PI / 2);
    arc(width - 40, 104, Math.PI / 2, -Math.PI / 2);
    arc(34, 6);
    arc(width - 34, 6);
    // All ten run from one basket to the other and back.
    const middle = width / 2 + 110 * Math.sin(turn);
    for (let i = 0; i < 10; i++) {
      const x = middle + 62 * Math.cos(i * 2.4) + 12 * Math.sin(turn + i);
      drawPlayer(x, height / 2 + 86 * Math.sin(i * 2.4) + 10 * Math.cos(turn + i * 2), 9, i % 2);
    }
    circle(middle + 60 * Math.sin(2 * turn), height / 2 + 40 * Math.cos(3 * turn), 5, '#8a3b12');
  }
  const draw = part => (name === 'court' ? drawBasketball : drawFootball)(2 * Math.PI * part);

  const stream = canvas.captureStream(0);
  const [track] = stream.getVideoTracks();
  const recorder = new MediaRecorder(stream, { mimeType: 'video/webm;codecs=vp8', videoBitsPerSecond: 220_000 });
  const chunks = [];
  recorder.ondataavailable = ({ data }) => chunks.push(data);
  draw(0);
  recorder.start();
  for (let frame = 0; frame < seconds * frames; frame++) {
    draw(frame / (seconds * frames));
    track.requestFrame();
    await new Promise(resolve => setTimeout(resolve, 1000 / frames));
  }
  recorder.stop();
  await new Promise(resolve => (recorder.onstop = resolve));
  return Array.from(new Uint8Array(await new Blob(chunks).arrayBuffer()));
}
