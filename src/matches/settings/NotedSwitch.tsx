import { observer } from 'mobx-react-lite';
import { SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { flip, isOn } from './changeSettings';

/** A switch with a card of its own, and a note below that says what it does. */
export const NotedSwitch = observer(({ title, type, hint }: { title: string; type: number; hint: string }) => (
  <div>
    <SettingsCard>
      <SwitchCell title={title} on={isOn(type)} onChange={() => flip(type)} />
    </SettingsCard>
    <p className="px-12 pt-6 pb-2 text-13 text-faint">{hint}</p>
  </div>
));
