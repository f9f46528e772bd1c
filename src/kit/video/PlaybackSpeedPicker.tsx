import { speeds, writeSpeed } from './speeds';

/** Lies over a video that fills the screen, for choosing how fast it plays. */
export const PlaybackSpeedPicker = ({ onSelect }: { onSelect: (speed: number) => void }) => (
  <div className="flex w-full justify-evenly gap-2 px-2">
    {speeds.map(speed => (
      <button
        key={speed}
        type="button"
        className="aspect-square min-w-0 basis-84 rounded-4 bg-black/40 font-medium text-[min(18px,4.4vw)] text-white in-[.screen-turned]:text-18"
        onClick={() => onSelect(speed)}
      >
        {writeSpeed(speed)}
      </button>
    ))}
  </div>
);
