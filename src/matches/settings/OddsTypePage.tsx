import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { SelectCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { choicesOf, flipOddsType } from './changeSettings';
import { settingsOf } from './SportSettings';

/** The odds types that the lists of a sport show. */
export default observer(function OddsTypePage() {
  const { name, odds, oddsTypes } = settingsOf(usePage());
  return (
    <SettingsFrame title={`${name}指数类型`}>
      <SettingsCard>
        {container.find('MatchSettingsService')[odds.typeNames].map((title, type) => (
          <SelectCell
            key={title}
            title={title}
            selected={choicesOf(oddsTypes).includes(type)}
            onTap={() => flipOddsType(oddsTypes, type)}
          />
        ))}
      </SettingsCard>
    </SettingsFrame>
  );
});
