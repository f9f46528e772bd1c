import { useEffect, useState } from 'react';

const secondsUntil = (end: number) => Math.max(0, Math.floor((end - Date.now()) / 1000));

/** The seconds until a time, 0 once it has passed. They follow the clock, for a sleeping phone runs no timers. */
export function useSecondsLeft(end: number) {
  const [seconds, setSeconds] = useState(() => secondsUntil(end));
  useEffect(() => {
    const tick = () => setSeconds(secondsUntil(end));
    // It never ends: a clock that was ahead may be put right.
    const timer = setInterval(tick, 250);
    tick();
    return () => clearInterval(timer);
  }, [end]);
  return seconds;
}
