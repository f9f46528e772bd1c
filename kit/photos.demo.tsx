import { useState } from 'react';
import { PhotoGallery } from '../src/kit/photo/PhotoGallery';
import { PhotoGrid } from '../src/kit/photo/PhotoGrid';
import { PhotoList } from '../src/kit/photo/PhotoList';
import { PhotoUtils } from '../src/kit/photo/PhotoUtils';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const draw = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="900" height="600"><path fill="${color}" d="M0 0h900v600H0z"/><circle cx="450" cy="300" r="200" fill="white"/></svg>`)}`;
const images = ['#69c', '#c96', '#6a6', '#a6a'].map(draw);

function Picked() {
  const [file, setFile] = useState<File | null>(null);
  const take = async (choice: Promise<File | null | undefined>) => setFile((await choice) ?? null);
  return (
    <div className="flex flex-wrap items-center gap-10 px-16">
      <KitButton text="album" onTap={() => take(PhotoUtils.pickPhotoFromGallery().then(files => files?.[0]))} />
      <KitButton text="camera" onTap={() => take(PhotoUtils.pickPhotoFromCamera())} />
      <KitButton text="crop" onTap={() => file && take(PhotoUtils.cropImage(file))} />
      <KitButton text="compress" onTap={() => file && take(PhotoUtils.compressImage(file))} />
      <output>{file && `${file.name} ${file.size}`}</output>
      {file && <img src={URL.createObjectURL(file)} alt="" className="max-h-200" />}
    </div>
  );
}

const screenshots = new PhotoList({ folder: 'feedback', most: 4 });

export default {
  PhotoUtils: Picked,
  PhotoGrid: () => <PhotoGrid photos={screenshots} className="px-16" />,
  PhotoGallery: () => (
    <div className="flex gap-10 px-16">
      <KitButton text="gallery" onTap={() => PhotoGallery.show(images, 2)} />
      <KitButton text="one" onTap={() => PhotoGallery.showOne({ asset: 'match_no_data.png' })} />
      <KitButton text="missing" onTap={() => PhotoGallery.showOne({ url: '/missing.png' })} />
    </div>
  ),
} satisfies Samples;
