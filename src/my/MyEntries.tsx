import type { ReactNode } from 'react';
import type { RouteName } from '../core/PageStack';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import { Block } from '../kit/Block';
import { onEvent } from '../platform/analytics';
import { openOwn } from './openOwn';

interface Entry {
  name: string;
  icon: string;
  route: RouteName;
  eventId: string;
  /** Whether everybody may open it. */
  isPublic?: boolean;
}

const own: readonly Entry[] = [
  { name: '我的订单', icon: 'my_bill.png', route: '/my/purchase', eventId: 'wdyg' },
  { name: '我的关注', icon: 'my_focus.png', route: '/my/focus', eventId: 'wdgz' },
  { name: '我的收藏', icon: 'my_collect.png', route: '/my/collection', eventId: 'wdsc' },
];

const others: readonly Entry[] = [
  { name: '专家入驻', icon: 'my_expert_apply.png', route: '/my/requestType', eventId: 'zjrz' },
  { name: '联系客服', icon: 'my_contact.png', route: '/my/contact', eventId: 'lxkf', isPublic: true },
  { name: '推送设置', icon: 'my_push.png', route: '/my/pushSetting', eventId: 'tssz', isPublic: true },
  { name: '设置', icon: 'my_setting.png', route: '/my/setting', eventId: 'gdsz', isPublic: true },
  { name: '帮助与反馈', icon: 'my_question.png', route: '/help', eventId: 'wtfk', isPublic: true },
];

/** An entry shows as soon as its page is there. */
const present = (entries: readonly Entry[]) => entries.filter(({ route }) => pages.routes[route]);

function open({ eventId, route, isPublic }: Entry) {
  if (!isPublic) return openOwn(eventId, route);
  onEvent(eventId);
  void pages.push(route);
}

/** The ways to what belongs to the user, and to everything else that has no tab. What is given stands between them. */
export const MyEntries = ({ children }: { children: ReactNode }) => (
  <>
    <Block className="mt-16 flex h-86 items-center justify-center">
      <Entries entries={present(own)} />
    </Block>
    {children}
    <Block className="mt-8 flex flex-wrap justify-center gap-y-32 py-32">
      <Entries entries={present(others)} />
    </Block>
  </>
);

const Entries = ({ entries }: { entries: readonly Entry[] }) =>
  entries.map(entry => (
    <button
      key={entry.route}
      type="button"
      className="flex w-1/3 flex-col items-center gap-6 text-14 text-sub"
      onClick={() => open(entry)}
    >
      <AssetImage name={entry.icon} width={24} />
      {entry.name}
    </button>
  ));
