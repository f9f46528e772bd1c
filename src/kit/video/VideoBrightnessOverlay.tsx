import { useEffect, useRef, useState } from 'react';

/** How bright the picture is, at its right edge for as long as that changes. */
export function VideoBrightnessOverlay({ brightness }: { brightness: number }) {
  const [shown, setShown] = useState(false);
  const last = useRef(brightness);

  useEffect(() => {
    if (last.current === brightness) return;
    last.current = brightness;
    setShown(true);
    const timer = setTimeout(() => setShown(false), 2000);
    return () => clearTimeout(timer);
  }, [brightness]);

  return (
    <div
      className={`-translate-y-1/2 pointer-events-none absolute top-1/2 right-0 flex h-100 w-50 justify-center transition-opacity duration-300 ${shown ? '' : 'opacity-0'}`}
    >
      <div className="w-5 overflow-hidden rounded-full bg-white/38">
        <div className="bg-white" style={{ height: `${brightness * 100}%` }} />
      </div>
    </div>
  );
}
