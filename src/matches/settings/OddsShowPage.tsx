import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { SelectCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { settingsOf } from './SportSettings';

/** Whether the lists of a sport show the initial or the live odds. */
export default observer(function OddsShowPage() {
  const { liveOdds } = settingsOf(usePage());
  const settings = container.find('MatchSettingsService');
  return (
    <SettingsFrame title="指数显示">
      <SettingsCard>
        {['初始', '即时'].map((title, value) => (
          <SelectCell
            key={title}
            title={title}
            selected={settings.get(liveOdds) === value}
            onTap={() => settings.change(liveOdds, value)}
          />
        ))}
      </SettingsCard>
    </SettingsFrame>
  );
});
