import { observer } from 'mobx-react-lite';
import { flipOddsType, listOf } from '../../controller/config/changeSettings';
import { sportOf } from '../../controller/config/sports';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { SettingsCard } from '../../widgets/SettingsCard';
import { SelectCell } from './SettingCells';
import { SettingsPage } from './SettingsPage';

/** The odds types that the lists of a sport show. */
export default observer(function OddsTypePage() {
  const { name, odds, oddsTypes } = sportOf(usePage());
  return (
    <SettingsPage title={`${name}指数类型`}>
      <SettingsCard>
        {container.find('MatchSettingsService')[odds.typeNames].map((title, type) => (
          <SelectCell
            key={title}
            title={title}
            selected={listOf(oddsTypes).includes(type)}
            onTap={() => flipOddsType(oddsTypes, type)}
          />
        ))}
      </SettingsCard>
    </SettingsPage>
  );
});
