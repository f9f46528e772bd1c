import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { SettingCell } from '../../kit/settings/SettingCells';
import { isOn, messagePush } from './changeSettings';
import type { SportSettings } from './SportSettings';

interface Props {
  title: string;
  sport: SportSettings;
  onTap: () => void;
}

/** Leads to the notices of followed matches of a sport, and tells how many kinds are on. */
export const NoticesCell = observer(({ title, sport: { followPush, notices, config }, onTap }: Props) => {
  const isNotified = isOn(messagePush) && isOn(followPush.type);
  const count = container.find('MatchSettingsService')[config].getPushConfigCount();
  return <SettingCell title={title} value={isNotified ? count : `0/${notices.length}`} onTap={onTap} />;
});
