import { useLayoutEffect, useRef, useState } from 'react';
import { oneAtATime } from '../../core/oneAtATime';

const cells = [0, 1, 2, 3, 4, 5];

interface Props {
  /** Checks the code, which stays as it is meanwhile. */
  onComplete: (code: string) => Promise<unknown>;
}

/** Six cells for an SMS code, which are one field to the keyboard. The last digit completes it, without a button. */
export function CodeField({ onComplete }: Props) {
  const [code, setCode] = useState('');
  /** What is typed while a full code is checked counts for nothing. */
  const [enter] = useState(() =>
    oneAtATime(async (digits: string, check: Props['onComplete']) => {
      setCode(digits);
      if (digits.length === cells.length) await check(digits);
    }),
  );
  const field = useRef<HTMLInputElement>(null);

  // Without scrolling: the page is still on its way in.
  useLayoutEffect(() => field.current!.focus({ preventScroll: true }), []);

  function type(text: string) {
    const digits = text.replace(/[^0-9]/g, '').slice(0, cells.length);
    if (digits !== code) void enter(digits, onComplete);
  }

  return (
    <div className="group relative flex justify-between">
      {cells.map(i => (
        <span
          key={i}
          data-next={i === Math.min(code.length, cells.length - 1) || undefined}
          className="grid h-60 w-46 place-items-center rounded-4 border border-sub text-28 group-focus-within:data-next:border-brand"
        >
          {code[i] ? (
            <span className="transition-opacity duration-180 ease-in starting:opacity-0">{code[i]}</span>
          ) : (
            i === code.length && <span className="hidden h-20 w-2 animate-blink bg-brand group-focus-within:block" />
          )}
        </span>
      ))}
      <input
        ref={field}
        className="absolute inset-0 opacity-0"
        inputMode="numeric"
        autoComplete="one-time-code"
        aria-label="验证码"
        value={code}
        onChange={event => type(event.target.value)}
        // Digits are added and taken away at the end, wherever the finger lands.
        onSelect={({ currentTarget: { value }, currentTarget }) =>
          currentTarget.setSelectionRange(value.length, value.length)
        }
      />
    </div>
  );
}
