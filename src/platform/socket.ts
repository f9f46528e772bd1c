interface Listener {
  onFrame(frame: unknown): void;
  /** Also when the connection could never be opened. */
  onEnd(): void;
}

/** Opens a web socket and returns what closes it. A browser sends no headers of ours along: a phone's host may. */
export function openSocket(url: string, _headers: Readonly<Record<string, string>>, { onFrame, onEnd }: Listener) {
  const socket = new WebSocket(url);
  socket.addEventListener('message', ({ data }) => onFrame(data));
  socket.addEventListener('close', onEnd);
  return () => socket.close();
}
