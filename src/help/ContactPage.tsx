import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AssetImage } from '../kit/AssetImage';
import { copy } from '../kit/copy';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { useLoad } from '../kit/list/useLoad';
import { NetworkImage } from '../kit/NetworkImage';
import { openServiceChat } from '../kit/openServiceChat';
import { SettingsCard } from '../kit/settings/SettingsCard';
import { SettingsFrame } from '../kit/settings/SettingsFrame';
import type { ResourceEntity } from '../resources/ResourceEntity';
import { contacts } from './contacts';

/** The ways to reach the customer service. */
export default observer(function ContactPage() {
  const { load, rows, tips } = contacts;
  useLoad(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is kept
  useEffect(contacts.keep, [load.value]);
  return (
    <SettingsFrame title="客服中心" clear>
      {rows.length > 0 && (
        <SettingsCard>
          {rows.map((contact, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: not all have an id
            <ContactRow key={i} contact={contact} />
          ))}
        </SettingsCard>
      )}
      <div className="flex flex-col gap-6 px-12 text-13 text-faint">
        {tips.map(({ content }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: not all have an id
          <p key={i}>{content}</p>
        ))}
      </div>
    </SettingsFrame>
  );
});

async function chat() {
  const content =
    '您好，您可以在每日的09：00-18:00通过微信客服联系我们。其它时间可以进行留言，客服会在工作时间尽快回复，感谢您的理解和支持。';
  if (await ConfirmDialog.alertBUTTON('', '联系客服', { content })) openServiceChat();
}

function ContactRow({ contact: { imgUrl, button, content } }: { contact: ResourceEntity }) {
  const isChat = button === '在线客服';
  const copyContact = () => copy(content ?? '', `已复制 ${content ?? ''}`);
  return (
    <div className="flex h-52 items-center gap-10 px-12 text-15">
      <NetworkImage src={imgUrl} className="size-24 rounded-4 round-sign" />
      <span className="shrink-0">{button}</span>
      <span className="line-clamp-2 flex-1 text-right text-14 text-faint wrap-anywhere">{content}</span>
      <button
        type="button"
        aria-label={isChat ? '联系在线客服' : `复制${button ?? ''}`}
        className="touch-40"
        onClick={() => void (isChat ? chat() : copyContact())}
      >
        <AssetImage name={isChat ? 'my_contact.png' : 'my_copy.png'} width={19} />
      </button>
    </div>
  );
}
