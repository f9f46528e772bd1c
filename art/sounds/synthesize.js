/**
 * One tone or stroke of a sound. Times are in seconds.
 * @typedef {object} Note
 * @property {number} at
 * @property {number} length
 * @property {number | ((part: number) => number)} pitch In hertz; a function lets it glide over the note, from 0 to 1.
 * @property {readonly number[]} [overtones] How loud the fundamental and each overtone are.
 * @property {number} [volume]
 * @property {number} [decay] How fast the note dies away; 0 holds it.
 * @property {number} [noise] The share of breath, or of the skin of a drum.
 * @property {number} [flutter] How often in a second the note swells, as the ball in a referee's whistle makes it.
 */

export const rate = 22_050;

/**
 * Plays the notes, all sounds about equally loud.
 * @param {readonly Note[]} notes
 */
export function synthesize(notes) {
  const end = Math.max(...notes.map(note => note.at + note.length));
  const samples = new Float64Array(Math.ceil(end * rate));
  for (const note of notes) addNote(samples, note);
  const peak = samples.reduce((loudest, sample) => Math.max(loudest, Math.abs(sample)), 0);
  const power = Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length);
  const gain = Math.min(0.8 / peak, 0.2 / power) * 32_767;
  return Int16Array.from(samples, sample => sample * gain);
}

function addNote(samples, { at, length, pitch, overtones = [1], volume = 1, decay = 0, noise = 0, flutter = 0 }) {
  const start = Math.round(at * rate);
  const count = Math.floor(length * rate);
  const random = makeNoise();
  let phase = 0;
  for (let i = 0; i < count; i++) {
    const time = i / rate;
    phase += (2 * Math.PI * (typeof pitch === 'number' ? pitch : pitch(i / count))) / rate;
    const tone = overtones.reduce((sum, loudness, n) => sum + loudness * Math.sin((n + 1) * phase), 0);
    // A hard edge clicks.
    const edge = Math.min(1, time / 0.008, (length - time) / 0.03);
    const swell = flutter ? 0.65 + 0.35 * Math.sin(2 * Math.PI * flutter * time) : 1;
    samples[start + i] += volume * edge * swell * Math.exp(-decay * time) * (tone + noise * random());
  }
}

/** Always the same noise, so that the same notes give the same file. */
function makeNoise() {
  let state = 1;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return (state / 2_147_483_647) * 2 - 1;
  };
}
