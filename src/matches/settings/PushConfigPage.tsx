import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { notifications } from '../../platform/notifications';
import { flip, isOn, messagePush } from './changeSettings';
import { NotedSwitch } from './NotedSwitch';
import { OpenPushHint } from './OpenPushHint';
import { settingsOf } from './SportSettings';

/** The notices that the user gets of followed matches of a sport. */
export default observer(function PushConfigPage() {
  const page = usePage();
  const { name, followPush, notices } = settingsOf(page);
  // Who finds all messages off can turn them on here, and off again.
  const [showsMaster] = useState(() => !isOn(messagePush));
  const asked = useRef(false);

  useEffect(() => {
    // The effect runs again when a page above this one closes.
    if (asked.current) return;
    asked.current = true;
    void notifications.allowed().then(allowed => allowed || page.closed || OpenPushHint.show());
  }, [page]);

  return (
    <SettingsFrame title={`${name}比赛通知`}>
      {showsMaster && <NotedSwitch title="消息通知设置" type={messagePush} hint="开启后，您可以接收到最新动态消息" />}
      {isOn(messagePush) && <NotedSwitch {...followPush} hint="开启后，您可以接收到已关注比赛的最新消息动态" />}
      {isOn(messagePush) && isOn(followPush.type) && (
        <SettingsCard>
          {notices.map(({ title, type }) => (
            <SwitchCell key={type} title={title} on={isOn(type)} onChange={() => flip(type)} />
          ))}
        </SettingsCard>
      )}
    </SettingsFrame>
  );
});
