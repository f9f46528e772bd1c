import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { useLoad } from '../../kit/list/useLoad';
import { SettingCell, SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { choicesOf, flip, isOn } from './changeSettings';
import { settingsOf } from './SportSettings';

/** Whether the lists of a sport show odds, and which. */
export default observer(function OddsConfigPage() {
  const sport = settingsOf(usePage());
  const { odds } = sport;
  const settings = container.find('MatchSettingsService');
  const types = choicesOf(sport.oddsTypes).flatMap(type => settings[odds.typeNames][type] ?? []);
  const company = settings.oddsCompanies.find(({ id }) => id === settings.get(sport.oddsCompany));

  // Without a connection at the start there are none yet.
  useLoad(settings.companies);

  return (
    <SettingsFrame title={`${sport.name}指数设置`}>
      <SettingsCard>
        <SwitchCell title={odds.title} on={isOn(odds.type)} onChange={() => flip(odds.type)} />
      </SettingsCard>
      {(isOn(odds.type) || sport.keepsOddsRows) && (
        <SettingsCard>
          <SettingCell title="指数类型" value={types.join(' | ')} onTap={() => void pages.push(odds.typeRoute)} />
          <SettingCell
            title="指数公司"
            value={company?.name ?? ''}
            onTap={() => void pages.push('/odds/company', { args: sport.index })}
          />
          <SettingCell
            title="指数显示"
            value={settings.get(sport.liveOdds) === 0 ? '初始' : '即时'}
            onTap={() => void pages.push('/odds/show', { args: sport.index })}
          />
        </SettingsCard>
      )}
    </SettingsFrame>
  );
});
