import type { ReactNode } from 'react';
import { pages } from '../../core/pages';
import { RoundedButton } from '../RoundedButton';

interface Content {
  content?: string;
  /** Shown when there is no `content`. */
  contentWidget?: ReactNode;
}

interface Choice extends Content {
  cancelText?: string;
}

type Answer = (yes: boolean) => void;

/**
 * Asks the user, and answers true for the confirm button and false for the other one. Neither the back key nor a tap
 * outside closes a dialog.
 */
export const ConfirmDialog = {
  single: (title: string, { confirmText = '确定', ...content }: Content & { confirmText?: string } = {}) =>
    ask(title, content, answer => (
      <div className="flex h-44 border-line border-t-[0.5px]">
        <FlatButton className="text-brand" text={confirmText} onTap={() => answer(true)} />
      </div>
    )),

  alert: (
    title: string,
    { cancelText = '取消', confirmText = '确定', ...content }: Choice & { confirmText?: string } = {},
  ) =>
    ask(title, content, answer => (
      <div className="flex h-44 divide-x-[0.5px] divide-line border-line border-t-[0.5px]">
        <FlatButton className="text-sub" text={cancelText} onTap={() => answer(false)} />
        <FlatButton className="text-brand" text={confirmText} onTap={() => answer(true)} />
      </div>
    )),

  singleBUTTON: (title: string, content: string) =>
    ask(title, { content }, answer => (
      <div className="flex px-16 pb-24">
        <FilledButton className="bg-brand text-white" text="知道了" onTap={() => answer(true)} />
      </div>
    )),

  alertBUTTON: (
    title: string,
    confirmText: string,
    {
      cancelText = '取消',
      direction = 'horizontal',
      ...content
    }: Choice & { direction?: 'horizontal' | 'vertical' } = {},
  ) =>
    ask(title, content, answer => {
      const confirm = <FilledButton className="bg-brand text-white" text={confirmText} onTap={() => answer(true)} />;
      const cancel = (look: string) => <FilledButton className={look} text={cancelText} onTap={() => answer(false)} />;
      return direction === 'horizontal' ? (
        <div className="flex gap-10 px-16 pb-24">
          {cancel('bg-[#f2f2f2] text-sub')}
          {confirm}
        </div>
      ) : (
        <div className="flex flex-col px-16 pb-4">
          {confirm}
          {cancel('text-sub')}
        </div>
      );
    }),
};

async function ask(title: string, { content, contentWidget }: Content, buttons: (answer: Answer) => ReactNode) {
  const answer = await pages.popup<boolean>(
    'dialog',
    popup => (
      <div
        role="alertdialog"
        aria-modal
        aria-label={title || content}
        className="flex max-h-full w-280 flex-col overflow-hidden rounded-12 bg-white"
      >
        <div className="flex min-h-110 flex-col justify-center-safe gap-16 overflow-y-auto px-16 pt-24 pb-26">
          {title && <h2 className="text-balance text-center font-medium text-16 text-ink">{title}</h2>}
          {content ? (
            <p className="break-all text-14 text-sub">{content}</p>
          ) : (
            contentWidget && <div className="text-14 text-sub">{contentWidget}</div>
          )}
        </div>
        {buttons(yes => popup.close(yes))}
      </div>
    ),
    { dismissible: false },
  );
  return answer ?? false;
}

interface ButtonProps {
  className: string;
  text: string;
  onTap: () => void;
}

const FlatButton = ({ className, text, onTap }: ButtonProps) => (
  <button type="button" className={`flex-1 font-medium text-16 ${className}`} onClick={onTap}>
    {text}
  </button>
);

const FilledButton = ({ className, text, onTap }: ButtonProps) => (
  <RoundedButton className={`h-44 w-full shrink rounded-4 text-16 ${className}`} onTap={onTap}>
    {text}
  </RoundedButton>
);
