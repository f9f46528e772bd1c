import type { ReactNode } from 'react';
import { AssetImage } from '../AssetImage';
import { CheckMark } from '../CheckMark';
import { Switch } from '../Switch';

const row = 'flex h-50 w-full items-center gap-12 px-12 text-15 text-ink';

interface SettingProps {
  title: string;
  /** A text, or what else stands before the arrow. */
  value?: ReactNode;
  onTap?: () => void;
}

/** A row that shows a value, and leads on if it can be tapped. */
export function SettingCell({ title, value, onTap }: SettingProps) {
  const content = (
    <>
      <span className="shrink-0">{title}</span>
      <span className="line-clamp-2 flex-1 text-right text-14 text-faint">{value}</span>
    </>
  );
  if (!onTap) return <div className={row}>{content}</div>;
  return (
    <button type="button" className={row} onClick={onTap}>
      {content}
      <AssetImage name="arrow_right.png" width={6} />
    </button>
  );
}

interface TextProps {
  title: string;
  hint: string;
  text: string | null;
  onText: (text: string) => void;
  enabled?: boolean;
}

/** A row whose value the user writes. */
export const TextCell = ({ title, hint, text, onText, enabled = true }: TextProps) => (
  <label className={row}>
    <span className="shrink-0">{title}</span>
    <input
      className="-ml-4 h-full min-w-0 flex-1 text-ellipsis bg-transparent text-right text-14 outline-none placeholder:text-13 placeholder:text-faint disabled:text-faint"
      autoComplete="off"
      placeholder={hint}
      disabled={!enabled}
      value={text ?? ''}
      onChange={event => onText(event.target.value)}
    />
  </label>
);

interface SwitchProps {
  title: string;
  on: boolean;
  onChange: () => void;
  /** Explains it, at a tap on a question mark. */
  onHelp?: () => void;
}

export const SwitchCell = ({ title, on, onChange, onHelp }: SwitchProps) => (
  <div className={row}>
    <span className={onHelp ? '' : 'flex-1'}>{title}</span>
    {onHelp && (
      <button type="button" aria-label={`${title}说明`} className="touch-40 -ml-6 mr-auto" onClick={onHelp}>
        <AssetImage name="icon_wenhao.png" width={12} height={12} />
      </button>
    )}
    <Switch label={title} on={on} onChange={onChange} />
  </div>
);

interface SelectProps {
  title: string;
  selected: boolean;
  onTap: () => void;
}

/** A row of a list of choices. */
export const SelectCell = ({ title, selected, onTap }: SelectProps) => (
  <button type="button" aria-pressed={selected} className={row} onClick={onTap}>
    <span className="flex-1 truncate text-left">{title}</span>
    <CheckMark on={selected} size={20} />
  </button>
);

/** A row with choices at its right end, or below its title where they are too wide. */
export const ChoicesCell = ({ title, choices }: { title: string; choices: readonly SelectProps[] }) => (
  <div role="group" aria-label={title} className="flex flex-wrap items-center gap-x-12 px-12 text-15 leading-50">
    {title}
    <div className="ml-auto flex gap-13 text-14">
      {choices.map(({ title, selected, onTap }) => (
        <button
          key={title}
          type="button"
          aria-pressed={selected}
          className="flex items-center gap-4 whitespace-nowrap"
          onClick={onTap}
        >
          <CheckMark on={selected} size={20} />
          {title}
        </button>
      ))}
    </div>
  </div>
);
