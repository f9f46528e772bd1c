import type { ReactNode } from 'react';
import { RoundedButton } from '../RoundedButton';

export interface DialogContent {
  content?: string;
  /** Shown when there is no `content`. */
  contentWidget?: ReactNode;
}

interface CardProps extends DialogContent {
  title: string;
  children: ReactNode;
}

/** Where a title that needs two lines is best parted: not within a word. */
const clauseEnd = /(?<=[，。！？])(?![，。！？”」）])/;

/** The white card of a dialog, with its buttons as children. */
export const DialogCard = ({ title, content, contentWidget, children }: CardProps) => (
  <div
    role="alertdialog"
    aria-modal
    aria-label={title || content}
    className="flex max-h-full w-280 flex-col overflow-hidden rounded-12 bg-white"
  >
    <div className="flex min-h-110 flex-col justify-center-safe gap-16 overflow-y-auto px-16 pt-24 pb-26">
      {title && (
        <h2 className="text-balance text-center font-medium text-16 text-ink">
          {title.split(clauseEnd).map((clause, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a clause is its place
            <span key={i} className="inline-block">
              {clause}
            </span>
          ))}
        </h2>
      )}
      {content ? (
        <p className="whitespace-pre-line wrap-anywhere text-14 text-sub">{content}</p>
      ) : (
        contentWidget && <div className="text-14 text-sub">{contentWidget}</div>
      )}
    </div>
    {children}
  </div>
);

interface ButtonProps {
  className: string;
  text: string;
  onTap: () => void;
}

export const FlatButton = ({ className, text, onTap }: ButtonProps) => (
  <button type="button" className={`flex-1 font-medium text-16 ${className}`} onClick={onTap}>
    {text}
  </button>
);

export const FilledButton = ({ className, text, onTap }: ButtonProps) => (
  <RoundedButton className={`h-44 w-full rounded-4 text-16 ${className}`} onTap={onTap}>
    {text}
  </RoundedButton>
);

interface FilledButtonsProps {
  cancelText?: string;
  confirmText: string;
  onAnswer: (yes: boolean) => void;
}

/** A grey and a red button side by side. */
export const FilledButtons = ({ cancelText = '取消', confirmText, onAnswer }: FilledButtonsProps) => (
  <div className="flex gap-10 px-16 pb-24">
    <FilledButton className="bg-[#f2f2f2] text-sub" text={cancelText} onTap={() => onAnswer(false)} />
    <FilledButton className="bg-brand text-white" text={confirmText} onTap={() => onAnswer(true)} />
  </div>
);
