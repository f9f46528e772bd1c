import { useState } from 'react';
import { ToastUtils } from '../src/core/ToastUtils';
import { ChoicesCell, SelectCell, SettingCell, SwitchCell, TextCell } from '../src/kit/settings/SettingCells';
import { SettingsCard } from '../src/kit/settings/SettingsCard';
import { SectionHeading, SettingsFrame } from '../src/kit/settings/SettingsFrame';
import { WaitingCard } from '../src/kit/settings/WaitingCard';
import type { Samples } from './KitPage';

const sounds = ['哨子', '鼓声'];

function Settings() {
  const [on, setOn] = useState(true);
  const [sound, setSound] = useState(0);
  const [name, setName] = useState('');
  const choices = sounds.map((title, i) => ({ title, selected: i === sound, onTap: () => setSound(i) }));
  return (
    <div className="h-600">
      <SettingsFrame title="设置" clear>
        <SettingsCard>
          <SettingCell title="手机号" value="138****8000" />
          <SettingCell title="账号关联" value="使用第三方账号快速登录" onTap={() => ToastUtils.show('账号关联')} />
          <SettingCell title="账号注销" onTap={() => ToastUtils.show('账号注销')} />
          <TextCell title="姓名" hint="请输入真实姓名" text={name} onText={setName} />
        </SettingsCard>
        <SectionHeading>提醒</SectionHeading>
        <SettingsCard>
          <SwitchCell title="进球提醒" on={on} onChange={() => setOn(!on)} />
          <SwitchCell
            title="底部导航栏震动"
            on={on}
            onChange={() => setOn(!on)}
            onHelp={() => ToastUtils.show('震动提示说明')}
          />
          <ChoicesCell title="声音" choices={choices} />
        </SettingsCard>
        <SettingsCard>
          {choices.map(choice => (
            <SelectCell key={choice.title} {...choice} />
          ))}
        </SettingsCard>
      </SettingsFrame>
    </div>
  );
}

export default { SettingsFrame: Settings, WaitingCard: () => <WaitingCard rows={3} /> } satisfies Samples;
