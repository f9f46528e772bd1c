import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { usePage } from '../core/PageStackView';
import { pages } from '../core/pages';
import type { RouteName } from '../core/Route';
import { AssetImage } from '../kit/AssetImage';
import { Block } from '../kit/Block';
import { onEvent } from '../platform/analytics';
import { inviteFriends } from './inviteFriends';
import { openOwn } from './openOwn';
import { seenVersion } from './seenVersion';

function openFor(eventId: string, route: RouteName) {
  onEvent(eventId);
  void pages.push(route);
}

function openSettings() {
  seenVersion.markSeen();
  openFor('gdsz', '/my/setting');
}

/** The ways to what belongs to the user, and to everything else that has no tab. What is given stands between them. */
export const MyEntries = observer(({ children }: { children: ReactNode }) => {
  const { signal } = usePage();
  return (
    <>
      <Block className="mt-16 flex h-86 items-center justify-center">
        <Entry name="我的订单" icon="my_bill.png" onTap={() => openOwn('wdyg', '/my/purchase')} />
        <Entry name="我的关注" icon="my_focus.png" onTap={() => openOwn('wdgz', '/my/focus')} />
        <Entry name="我的收藏" icon="my_collect.png" onTap={() => openOwn('wdsc', '/my/collection')} />
      </Block>
      {children}
      <Block className="mt-8 flex flex-wrap justify-center gap-y-32 py-32">
        <Entry name="邀请赚球币" icon="my_share.png" onTap={() => inviteFriends(signal)} />
        <Entry name="专家入驻" icon="my_expert_apply.png" onTap={() => openOwn('zjrz', '/my/requestType')} />
        <Entry name="联系客服" icon="my_contact.png" onTap={() => openFor('lxkf', '/my/contact')} />
        <Entry name="推送设置" icon="my_push.png" onTap={() => openFor('tssz', '/my/pushSetting')} />
        <Entry name="设置" icon="my_setting.png" onTap={openSettings} isNew={seenVersion.isNew} />
        <Entry name="帮助与反馈" icon="my_question.png" onTap={() => openFor('wtfk', '/help')} />
      </Block>
    </>
  );
});

interface EntryProps {
  name: string;
  icon: string;
  onTap: () => unknown;
  /** Whether a dot points it out. */
  isNew?: boolean;
}

const Entry = ({ name, icon, onTap, isNew = false }: EntryProps) => (
  <button type="button" className="flex w-1/3 justify-center text-14 text-sub" onClick={() => void onTap()}>
    <span className="relative flex flex-col items-center gap-6">
      <AssetImage name={icon} width={24} />
      {name}
      {isNew && <i role="img" aria-label="新" className="absolute top-0 right-0 size-6 rounded-full bg-brand" />}
    </span>
  </button>
);
