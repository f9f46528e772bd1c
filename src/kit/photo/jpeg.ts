interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Cuts an area out of a picture. */
export const cut = (picture: File, area: Area) => draw(picture, () => ({ area, scale: 1, quality: 0.5 }));

/** Shrinks a picture, the more the larger its file is. */
export const compress = (picture: File) =>
  draw(picture, ({ width, height }) => ({
    area: { x: 0, y: 0, width, height },
    scale: scaleOf(width, height),
    quality: qualityOf(picture.size),
  }));

export const qualityOf = (size: number) => (size > 15_575_040 ? 0.8 : size > 10_383_360 ? 0.9 : 0.95);

/** Leaves at least 1920 by 1080 of what is there. */
export const scaleOf = (width: number, height: number) => Math.min(1, Math.max(1920 / width, 1080 / height));

/** Draws a picture anew, upright and without what the camera wrote into it. */
async function draw(picture: File, plan: (size: ImageBitmap) => { area: Area; scale: number; quality: number }) {
  const bitmap = await createImageBitmap(picture);
  const { area, scale, quality } = plan(bitmap);
  const canvas = new OffscreenCanvas(Math.round(area.width * scale), Math.round(area.height * scale));
  const context = canvas.getContext('2d')!;
  // A JPEG shows what is clear as black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(bitmap, area.x, area.y, area.width, area.height, 0, 0, canvas.width, canvas.height);
  bitmap.close();
  return new File([await canvas.convertToBlob({ type: 'image/jpeg', quality })], picture.name, { type: 'image/jpeg' });
}
