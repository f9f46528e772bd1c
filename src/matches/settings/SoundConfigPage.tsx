import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { SelectCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { MatchTipSound } from './MatchTipSound';
import { footballSettings } from './SportSettings';

/** The sound of the home side's goals for the argument 0, else of the other side's. A choice sounds at once. */
export default observer(function SoundConfigPage({ args }: { args: number | null }) {
  const home = args === 0;
  const { title, type } = footballSettings.alerts[0]!.sounds[home ? 0 : 1]!;
  const settings = container.find('MatchSettingsService');
  return (
    <SettingsFrame title={title}>
      <SettingsCard>
        {settings.soundNames.map((name, i) => (
          <SelectCell
            key={name}
            title={name}
            selected={MatchTipSound.indexOfGoal(home) === i}
            onTap={() => {
              settings.change(type, i);
              MatchTipSound.playSoccerGoal(home);
            }}
          />
        ))}
      </SettingsCard>
    </SettingsFrame>
  );
});
