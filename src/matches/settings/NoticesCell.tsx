import { observer } from 'mobx-react-lite';
import { SettingCell } from '../../kit/settings/SettingCells';
import { countOf, isOn, messagePush } from './changeSettings';
import type { SportSettings } from './SportSettings';

interface Props {
  title: string;
  sport: SportSettings;
  onTap: () => void;
}

/** Leads to the notices of followed matches of a sport, and tells how many kinds are on. */
export const NoticesCell = observer(({ title, sport: { followPush, notices }, onTap }: Props) => {
  const isNotified = isOn(messagePush) && isOn(followPush.type);
  return <SettingCell title={title} value={isNotified ? countOf(notices) : `0/${notices.length}`} onTap={onTap} />;
});
