import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { SettingsCard } from '../../kit/SettingsCard';
import { flipOddsType, listOf } from './changeSettings';
import { SelectCell } from './SettingCells';
import { SettingsPage } from './SettingsPage';
import { sportOf } from './sports';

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
