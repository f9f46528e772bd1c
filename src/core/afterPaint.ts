/** Runs something once the next frame is painted, so that it keeps nobody waiting. Gives what calls it off before. */
export function afterPaint(run: () => void) {
  const frame = requestAnimationFrame(() => setTimeout(run));
  return () => cancelAnimationFrame(frame);
}
