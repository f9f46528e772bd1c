/*
 * Builds questions to the user as popups that resolve to a boolean. Each variant hands `ask` its
 * title, its content and its own row of buttons; `ask` opens the popup, gives the buttons a
 * callback that closes it with their answer, and turns whatever comes back into true or false. So
 * a caller needs no case of its own for a dialog that something else has closed.
 */
import type { ReactNode } from 'react';
import { pages } from '../../core/pages';
import { userId } from '../../server/LocalStore';
import { DialogCard, type DialogContent, FilledButton, FilledButtons, FlatButton } from './DialogCard';

interface Question extends DialogContent {
  /** Takes the question back, which counts as refused. */
  signal?: AbortSignal | undefined;
}

interface TwoButtons extends Question {
  cancelText?: string;
}

type Answer = (yes: boolean) => void;

/**
 * Asks the user, and answers true for the confirm button and false for the other one. Neither the back key nor a tap
 * outside closes a dialog.
 */
export const ConfirmDialog = {
  single: (title: string, { confirmText = '确定', ...content }: Question & { confirmText?: string } = {}) =>
    ask(title, content, answer => (
      <div className="flex h-44 shrink-0 border-line border-t-[0.5px]">
        <FlatButton className="text-brand" text={confirmText} onTap={() => answer(true)} />
      </div>
    )),

  alert: (
    title: string,
    { cancelText = '取消', confirmText = '确定', ...content }: TwoButtons & { confirmText?: string } = {},
  ) =>
    ask(title, content, answer => (
      <div className="flex h-44 shrink-0 divide-x-[0.5px] divide-line border-line border-t-[0.5px]">
        <FlatButton className="text-sub" text={cancelText} onTap={() => answer(false)} />
        <FlatButton className="text-brand" text={confirmText} onTap={() => answer(true)} />
      </div>
    )),

  // A string goes to `content` and anything else to `contentWidget`, because DialogCard keeps the
  // line breaks of the former and renders the latter as it is.
  singleBUTTON: (title: string, content: ReactNode, { signal }: Pick<Question, 'signal'> = {}) =>
    ask(title, { ...(typeof content === 'string' ? { content } : { contentWidget: content }), signal }, answer => (
      <div className="px-16 pb-24">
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
    }: TwoButtons & { direction?: 'horizontal' | 'vertical' } = {},
  ) =>
    ask(title, content, answer =>
      direction === 'horizontal' ? (
        <FilledButtons cancelText={cancelText} confirmText={confirmText} onAnswer={answer} />
      ) : (
        <div className="px-16 pb-4">
          <FilledButton className="bg-brand text-white" text={confirmText} onTap={() => answer(true)} />
          <FilledButton className="text-sub" text={cancelText} onTap={() => answer(false)} />
        </div>
      ),
    ),
};

/** Whoever has logged in below a question that somebody else was asked has agreed to nothing. */
async function ask(title: string, { signal, ...content }: Question, buttons: (answer: Answer) => ReactNode) {
  // Read before the popup opens, since another user may be logged in by the time it is answered.
  const asked = userId();
  const answer = await pages.popup<boolean>(
    'dialog',
    popup => (
      <DialogCard title={title} {...content}>
        {buttons(yes => popup.close(yes))}
      </DialogCard>
    ),
    { dismissible: false, signal },
  );
  // It takes two known users who differ: asked as "anna" and answered as "bert" gives false, while
  // a question asked before any login keeps its answer after one.
  const isSomebodyElse = asked && userId() && userId() !== asked;
  // A popup that closes without a value gives undefined, which becomes false here.
  return !isSomebodyElse && !!answer;
}
