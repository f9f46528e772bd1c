import { useState } from 'react';
import { pages } from '../src/core/pages';
import { ToastUtils } from '../src/core/ToastUtils';
import { PlaybackSpeedPicker } from '../src/kit/video/PlaybackSpeedPicker';
import { VideoView } from '../src/kit/video/VideoView';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const videos = { broad: '/video/clip.webm', tall: '/video/tall.webm', broken: '/video/lost.webm', none: null };

const Cover = () => <p className="p-60">The video rests below.</p>;

function Videos() {
  const [name, setName] = useState<keyof typeof videos>('broad');
  return (
    <>
      <VideoView key={name} address={videos[name]} />
      {(Object.keys(videos) as (keyof typeof videos)[]).map(other => (
        <button key={other} type="button" className="h-40 px-16" onClick={() => setName(other)}>
          {other}
        </button>
      ))}
      <KitButton text="another page" onTap={() => pages.show('/cover', { load: async () => ({ default: Cover }) })} />
    </>
  );
}

export default {
  VideoView: Videos,

  PlaybackSpeedPicker: () => (
    <div className="overflow-x-auto bg-faint">
      <div className="w-780 py-16">
        <PlaybackSpeedPicker onSelect={speed => ToastUtils.show(String(speed))} />
      </div>
      <PlaybackSpeedPicker onSelect={speed => ToastUtils.show(String(speed))} />
    </div>
  ),
} satisfies Samples;
