import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { flip, isOn, messagePush } from './changeSettings';
import { NotedSwitch } from './NotedSwitch';
import { NoticesCell } from './NoticesCell';
import { basketballSettings, footballSettings } from './SportSettings';

const tabVibration = 101;

const vibration = () => import('./VibrationDescPage');

/** What the phone may tell the user, and how. */
export default observer(function PushSettingPage() {
  return (
    <SettingsFrame title="通知设置" clear>
      <NotedSwitch title="消息通知设置" type={messagePush} hint="开启后，您可以接收到最新消息动态" />
      {isOn(messagePush) && <Notices />}
      <SettingsCard>
        <SwitchCell
          title="底部导航栏震动"
          on={isOn(tabVibration)}
          onChange={() => flip(tabVibration)}
          onHelp={() => void pages.show('', { load: vibration })}
        />
      </SettingsCard>
    </SettingsFrame>
  );
});

const Notices = () => (
  <>
    <div>
      <SettingsCard>
        {[footballSettings, basketballSettings].map(sport => (
          <NoticesCell
            key={sport.id}
            title={`${sport.name}比赛通知`}
            sport={sport}
            onTap={() => void pages.push(sport.followPush.route)}
          />
        ))}
      </SettingsCard>
      <p className="px-12 pt-6 pb-2 text-13 text-faint">未关注比赛将不会收到任何比赛通知</p>
    </div>
    <NotedSwitch title="资讯新闻" type={1} hint="关闭后，将不会收到资讯消息通知" />
    <NotedSwitch title="关注专家提醒" type={2} hint="开启后，关注专家发表方案，第一时间通知您" />
    <NotedSwitch title="夜间免打扰模式" type={3} hint="开启后，您在夜间(23:00至次日7:00)将不会收到推送信息" />
  </>
);
