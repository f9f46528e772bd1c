import { observer } from 'mobx-react-lite';
import type { PointerEvent } from 'react';
import type { Playback } from './Playback';

/** Minutes and seconds. */
const write = (time: number | null) => {
  const seconds = Math.floor(time ?? 0);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
};

/** How far a video has played and how much of it has come. A finger puts it elsewhere. */
export const ProgressBar = observer(({ playback }: { playback: Playback }) => {
  const { position, length, loaded } = playback.player;
  const part = (time: number) => `${(length ? time / length : 0) * 100}%`;
  const follow = ({ nativeEvent, currentTarget }: PointerEvent<HTMLElement>) =>
    playback.player.seek((nativeEvent.offsetX / currentTarget.clientWidth) * (length ?? 0));
  return (
    <>
      <span className="tabular-nums">{write(position)}</span>
      <div className="relative h-3 min-w-0 flex-1 rounded-4 bg-white/24 has-focus-visible:outline-2">
        {loaded.map(([from, to]) => (
          <div
            key={from}
            className="absolute inset-y-0 rounded-4 bg-white/38"
            style={{ left: part(from), width: part(to - from) }}
          />
        ))}
        <div className="absolute inset-y-0 left-0 rounded-4 bg-brand" style={{ width: part(position) }} />
        <div
          className="-translate-1/2 absolute top-1/2 size-7 rounded-full bg-white"
          style={{ left: part(position) }}
        />
        {/* For ears and keys. Under a finger it fails once the screen lies on its side. */}
        <input
          type="range"
          aria-label="播放进度"
          aria-valuetext={`${write(position)} / ${write(length)}`}
          className="sr-only"
          disabled={length === null}
          max={length ?? 0}
          step="any"
          value={position}
          onChange={event => playback.player.seek(event.target.valueAsNumber)}
        />
        <div
          data-progress
          className="absolute inset-x-0 -top-18 h-40"
          onPointerDown={event => {
            event.currentTarget.setPointerCapture(event.pointerId);
            playback.rest();
            follow(event);
          }}
          onPointerMove={event => event.currentTarget.hasPointerCapture(event.pointerId) && follow(event)}
          onLostPointerCapture={() => playback.wake()}
        />
      </div>
      <span className="tabular-nums">{write(length)}</span>
    </>
  );
});
