// Writes the sounds of the alerts, which are made of nothing but the notes below: npm run sounds
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Mp3Encoder } from '@breezystack/lamejs';
import { rate, synthesize } from './synthesize.js';

const brass = [1, 0.8, 0.65, 0.45, 0.3, 0.2, 0.12];
const bell = [1, 0.35, 0.15, 0.08];
const buzzer = [0.7, 0.5, 0.9, 0.4, 0.6, 0.3, 0.4];

const glide = (from, to) => part => from * (to / from) ** part;

const whistle = (at, length) => [
  { at, length, pitch: 2350, noise: 0.12, flutter: 38 },
  { at, length, pitch: 2480, volume: 0.7, flutter: 38 },
];
const drum = (at, volume) => [
  { at, length: 0.34, pitch: glide(260, 95), overtones: [1, 0.4, 0.2], volume, decay: 9 },
  { at, length: 0.05, pitch: 420, noise: 1.2, volume: volume * 0.5, decay: 50 },
];
const horn = (at, length, pitch) => [
  { at, length, pitch, overtones: brass },
  { at, length, pitch: pitch * 1.004, overtones: brass, volume: 0.6 },
];
const chime = (at, length, ...pitches) => pitches.map(pitch => ({ at, length, pitch, overtones: bell, decay: 3.5 }));

const sounds = {
  // The referee's whistle: short, long.
  shao_zi: [whistle(0, 0.16), whistle(0.24, 0.5)],
  // Whistling through the lips: up, then up and down.
  kou_shao: [
    { at: 0, length: 0.28, pitch: glide(950, 2100), noise: 0.04 },
    { at: 0.36, length: 0.2, pitch: glide(1050, 1800), noise: 0.04 },
    { at: 0.54, length: 0.32, pitch: glide(1800, 800), noise: 0.04 },
  ],
  gu_sheng: [drum(0, 0.7), drum(0.16, 0.7), drum(0.32, 1), drum(0.62, 1)],
  hao_jiao: [horn(0, 0.15, 392), horn(0.18, 0.15, 392), horn(0.36, 0.62, 523.3)],
  // A rising chord that rings on.
  sheng_li: [
    chime(0, 0.5, 523.3),
    chime(0.11, 0.5, 659.3),
    chime(0.22, 0.5, 784),
    chime(0.36, 0.8, 523.3, 659.3, 784, 1046.5),
  ],
  // The buzzer that ends a basketball match.
  qiu_chang: [
    { at: 0, length: 0.75, pitch: 233, overtones: buzzer },
    { at: 0, length: 0.75, pitch: 293.7, overtones: buzzer, volume: 0.7 },
  ],
};

const folder = fileURLToPath(new URL('../../public/assets/sound/', import.meta.url));
mkdirSync(folder, { recursive: true });
for (const [name, notes] of Object.entries(sounds)) {
  const encoder = new Mp3Encoder(1, rate, 32);
  const parts = [encoder.encodeBuffer(synthesize(notes.flat())), encoder.flush()];
  writeFileSync(`${folder}${name}.mp3`, Buffer.concat(parts.map(part => Buffer.from(part))));
}
