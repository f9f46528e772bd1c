import { log } from '../../core/log';

/**
 * The colour of a picture's top right corner, as the picture lies over the top of the page. Null when its host does not
 * let other pages read its pictures.
 */
export async function cornerColor(src: string) {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = src;
  try {
    await image.decode();
    const corner = image.naturalWidth / 18;
    const canvas = new OffscreenCanvas(1, 1).getContext('2d')!;
    canvas.imageSmoothingQuality = 'high';
    canvas.drawImage(image, image.naturalWidth - corner, 0, corner, corner, 0, 0, 1, 1);
    const [red, green, blue] = canvas.getImageData(0, 0, 1, 1).data;
    return `rgb(${red} ${green} ${blue})`;
  } catch (error) {
    log('corner colour', error);
    return null;
  }
}
