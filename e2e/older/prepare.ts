export interface Phone {
  /** What it has kept of earlier starts. */
  kept: Record<string, string>;
  /** By how many milliseconds its clock is ahead of this machine's. */
  ahead: number;
}

/** Runs in each page before the app. Errors are kept there, since not every browser tells what stands in its console. */
export function prepare({ kept, ahead }: Phone) {
  if (!localStorage.length) Object.assign(localStorage, kept);

  const { now } = Date;
  window.Date = class extends Date {
    constructor(...parts: [number]) {
      super(...(parts.length ? parts : ([now() + ahead] as [number])));
    }

    static override now = () => now() + ahead;
  } as DateConstructor;

  const note = (fault: unknown) => {
    const known: string = sessionStorage.faults ?? '';
    // It only says that something has changed its size twice in one frame.
    if (known.includes(String(fault)) || /^ResizeObserver loop/.test(String(fault))) return;
    const stack = fault instanceof Error ? fault.stack!.split('\n').filter(line => /:\d+:\d+/.test(line)) : [];
    sessionStorage.faults = [known, fault, ...stack.slice(0, 3), ''].join('\n').trimStart();
  };
  console.error = console.warn = (...parts) => parts.forEach(note);
  const hear = ({ error, message, target }: ErrorEvent) => {
    if (message) note(error ?? message);
    // It can't show this picture. When a script has got lost, the app helps itself.
    else if (target instanceof HTMLImageElement) note(target.outerHTML);
  };
  addEventListener('error', hear, true);
  addEventListener('unhandledrejection', ({ reason }) => note(reason));
}
