import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { animations } from './animations.ts';
import { drawIcon } from './drawIcon.ts';
import { icons } from './icons.ts';

/** Phones show a logical pixel as up to three of their own. */
const density = 3 * 72;

export const folder = fileURLToPath(new URL('.', import.meta.url));

/** The paths of all pictures, as the app names them. */
export function paths() {
  const drawn = readdirSync(folder).filter(file => file.endsWith('.svg'));
  return [
    ...[...drawn.map(file => file.slice(0, -4)), ...Object.keys(icons)].map(name => `assets/image/${name}.png`),
    ...Object.keys(animations).map(name => `assets/image/${name}.gif`),
  ];
}

export async function render(path: string) {
  try {
    return await make(path);
  } catch (error) {
    throw new Error(`The picture ${path} can't be made: ${error}`, { cause: error });
  }
}

async function make(path: string): Promise<Buffer> {
  const name = path.replace(/^.*\/|\.\w+$/g, '');
  if (path.endsWith('.gif')) return animate(animations[name]!);
  const icon = icons[name];
  // A drawing goes in by its file name, since it may use shapes from `parts/`.
  return sharp(icon ? Buffer.from(drawIcon(icon)) : `${folder}${name}.svg`, { density })
    .png({ palette: true, effort: 10 })
    .toBuffer();
}

/**
 * Writes animated WebP, for its soft edges; browsers go by the content and not by the name.
 * Eight colours are enough for the few shapes, and make it several times smaller.
 */
async function animate({ frames, seconds, draw }: (typeof animations)[string]) {
  const drawn = Array.from({ length: frames }, (_, i) =>
    sharp(Buffer.from(draw(i / frames)), { density })
      .png({ palette: true, colours: 8, dither: 0 })
      .toBuffer(),
  );
  return sharp(await Promise.all(drawn), { join: { animated: true } })
    .webp({ loop: 0, delay: Math.round((seconds * 1000) / frames), lossless: true, effort: 6 })
    .toBuffer();
}
