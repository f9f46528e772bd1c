/** Runs something once the next frame is painted, so that it keeps nobody waiting. Gives what calls it off before. */
export function afterPaint(run: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => (timer = setTimeout(run)));
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
