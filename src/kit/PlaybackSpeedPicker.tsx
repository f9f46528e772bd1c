const speeds = [0.5, 0.75, 1, 1.25, 1.5, 2, 3];

/** Lies over a video that fills the screen, for choosing how fast it plays. */
export const PlaybackSpeedPicker = ({ onSelect }: { onSelect: (speed: number) => void }) => (
  <div className="flex w-full justify-evenly gap-2 px-2">
    {speeds.map(speed => (
      <button
        key={speed}
        type="button"
        className="aspect-square min-w-0 basis-84 rounded-4 bg-black/40 font-medium text-18 text-white"
        onClick={() => onSelect(speed)}
      >
        {Number.isInteger(speed) ? speed.toFixed(1) : speed}X
      </button>
    ))}
  </div>
);
