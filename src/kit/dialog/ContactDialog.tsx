/*
 * Shows a card on a page that it closes itself: either button closes that page, and only the
 * confirming one then goes on to the chat.
 */
import { usePage } from '../../core/PageStackView';
import { openServiceChat } from '../openServiceChat';
import { DialogCard, FilledButtons } from './DialogCard';

/** Offers a chat with the customer service. */
export default function ContactDialog() {
  const page = usePage();

  function answer(yes: boolean) {
    page.close();
    if (yes) openServiceChat();
  }

  return (
    <DialogCard
      title=""
      content="您好，您可以在周一至周五的09:00-18:00通过微信客服联系我们，非工作时间您可以在“我的”页面--建议反馈中留言，我们会在工作时间尽快回复!"
    >
      <FilledButtons confirmText="联系客服" onAnswer={answer} />
    </DialogCard>
  );
}
