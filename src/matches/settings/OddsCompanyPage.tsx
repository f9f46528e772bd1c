import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { SelectCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { WaitingCard } from '../../kit/settings/WaitingCard';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { settingsOf } from './SportSettings';

/** The company whose odds the lists of a sport show. One without an id can't be chosen. */
export default observer(function OddsCompanyPage() {
  const { name, oddsCompany } = settingsOf(usePage());
  const settings = container.find('MatchSettingsService');
  return (
    <SettingsFrame title={`${name}指数公司`}>
      <LoadingWidget
        load={settings.companies}
        data={settings.oddsCompanies.length}
        loadingView={<WaitingCard rows={3} />}
        emptyView="暂无指数公司"
      >
        {() => (
          <SettingsCard>
            {settings.oddsCompanies.map(({ id, name }, i) => (
              <SelectCell
                key={id ?? `no id ${i}`}
                title={name ?? ''}
                selected={id === settings.get(oddsCompany)}
                onTap={() => id !== null && settings.change(oddsCompany, id)}
              />
            ))}
          </SettingsCard>
        )}
      </LoadingWidget>
    </SettingsFrame>
  );
});
