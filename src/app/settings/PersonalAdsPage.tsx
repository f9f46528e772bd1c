import { useState } from 'react';
import { SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';

/** The choice lasts as long as the page: nothing here chooses ads by their reader. */
export default function PersonalAdsPage() {
  const [open, setOpen] = useState(true);
  return (
    <SettingsFrame title="个性化广告" clear>
      <SettingsCard>
        <SwitchCell title="个性化广告" on={open} onChange={() => setOpen(!open)} />
      </SettingsCard>
      <p className="px-12 text-13 text-faint">关闭后，广告数量不变但相关性会降低</p>
    </SettingsFrame>
  );
}
