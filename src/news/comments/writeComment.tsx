import { useLayoutEffect, useRef, useState } from 'react';
import { drafts } from '../../account/drafts';
import { sendText } from '../../account/sendText';
import { User } from '../../account/User';
import { whenWriterChanges } from '../../account/whenWriterChanges';
import { oneAtATime } from '../../core/oneAtATime';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { RoundedButton } from '../../kit/RoundedButton';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import type { CommentEntity } from './CommentEntity';
import type { NewsCommentsController } from './NewsCommentsController';
import { topicOf } from './topicOf';

interface Props {
  comments: NewsCommentsController;
  answered: CommentEntity | null;
  /** Who has begun to write: the words are theirs, though their login may end meanwhile. */
  writer: () => string;
}

/** Lets the user write a comment, perhaps in answer to another. Whatever has not been sent stays for the next time. */
export function writeComment(comments: NewsCommentsController, answered = comments.origin) {
  return pages.popup(
    'sheet',
    sheet => {
      const writer = whenWriterChanges(() => sheet.close(), sheet.signal);
      return <CommentInput comments={comments} answered={answered} writer={writer} />;
    },
    { alerts: false },
  );
}

function CommentInput({ comments, answered, writer }: Props) {
  const sheet = usePage();
  const { about, hint } = topicOf(comments, answered);
  const field = useRef<HTMLTextAreaElement>(null);
  const [text, setText] = useState(() => drafts.read(about));

  useLayoutEffect(() => {
    const { current } = field;
    // The sheet is still below the screen: the browser would scroll the app to it.
    current!.focus({ preventScroll: true });
    current!.setSelectionRange(current!.value.length, current!.value.length);
  }, []);

  const [submit] = useState(() =>
    oneAtATime(async (text: string) => {
      const send = () =>
        sendText({
          verb: '评论',
          signal: sheet.signal,
          what: `${about} ${text}`,
          send: () => comments.doSndComment(text, answered),
          isThere: () => comments.hasSaid(text),
        });
      if (!(await drafts.send(about, send))) return;
      sheet.close();
      ToastUtils.show('评论成功');
    }),
  );

  return (
    <DraggableSheet title="写评论" className="p-12">
      <div className="flex items-end gap-12">
        <textarea
          ref={field}
          className="field-sizing-content max-h-200 min-h-80 min-w-0 flex-1 resize-none rounded-8 bg-ground px-12 py-8 text-15 leading-22 outline-none placeholder:text-faint"
          aria-label={hint}
          placeholder={hint}
          value={text}
          onChange={({ target }) => {
            setText(target.value);
            drafts.write(about, target.value, writer());
          }}
        />
        <RoundedButton
          className="h-36 shrink-0 bg-brand px-16 text-14 text-white"
          enabled={!!text.trim()}
          onTap={() => void User.needLogin(() => submit(text.trim()))}
        >
          发送
        </RoundedButton>
      </div>
    </DraggableSheet>
  );
}
