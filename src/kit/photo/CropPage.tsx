import { useEffect, useState } from 'react';
import Cropper, { type Area } from 'react-easy-crop';
import { log } from '../../core/log';
import { usePage } from '../../core/PageStackView';
import { ToastUtils } from '../../core/ToastUtils';
import { AppBar } from '../AppBar';
import { cut } from './jpeg';

/** Lets the user cut a square out of the picture that it opens with, and closes with it. */
export default function CropPage() {
  const page = usePage<File, File>();
  const [address, setAddress] = useState<string>();
  const [crop, setCrop] = useState({ x: 0, y: 0 });
  const [zoom, setZoom] = useState(1);
  const [area, setArea] = useState<Area>();

  useEffect(() => {
    const url = URL.createObjectURL(page.args);
    setAddress(url);
    return () => URL.revokeObjectURL(url);
  }, [page]);

  async function finish() {
    if (!area) return ToastUtils.show('无法读取这张图片');
    const close = ToastUtils.loading();
    try {
      page.close(await cut(page.args, area));
      close();
    } catch (error) {
      log('crop', error);
      ToastUtils.show('裁剪失败');
    }
  }

  return (
    <div className="absolute inset-0 flex flex-col bg-black">
      <AppBar
        title="裁剪"
        className="bg-brand text-white"
        leadingColor="white"
        actions={
          <button type="button" className="h-44 px-16 text-16" onClick={finish}>
            完成
          </button>
        }
      />
      <div className="relative flex-1">
        <Cropper
          {...(address && { image: address })}
          aspect={1}
          crop={crop}
          zoom={zoom}
          onCropChange={setCrop}
          onZoomChange={setZoom}
          onCropComplete={(_, pixels) => setArea(pixels)}
        />
      </div>
    </div>
  );
}
