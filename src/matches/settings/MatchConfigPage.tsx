import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { ChoicesCell, SettingCell, SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SectionHeading, SettingsFrame } from '../../kit/settings/SettingsFrame';
import { WheelPicker } from '../../kit/sheet/WheelPicker';
import { onEvent } from '../../platform/analytics';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { alertModes, choicesOf, choose, flip, flipMode, isOn } from './changeSettings';
import { MatchTipSound } from './MatchTipSound';
import { NoticesCell } from './NoticesCell';
import { type SettingRow, type SportSettings, settingsOf } from './SportSettings';

const scopes = ['我关注的比赛', '全部比赛'];
const modes = [
  { title: '弹窗', mode: alertModes.popup },
  { title: '声音', mode: alertModes.sound },
  { title: '震动', mode: alertModes.vibration },
];

/** The settings of a sport's alerts, lists and notices. */
export default observer(function MatchConfigPage() {
  const sport = settingsOf(usePage());
  return (
    <SettingsFrame title={`${sport.name}比赛设置`}>
      <SectionHeading>应用内提醒</SectionHeading>
      <AlertSettings sport={sport} />
      <SettingsCard>
        <SwitchRow sport={sport} row={sport.shareFilter} />
      </SettingsCard>
      <SectionHeading>列表数据显示设置</SectionHeading>
      <ListSettings sport={sport} />
      <SectionHeading>通知设置</SectionHeading>
      <NoticeSettings sport={sport} />
    </SettingsFrame>
  );
});

interface Props {
  sport: SportSettings;
}

/** What a tap on a row does, after it has been reported. */
const reported =
  ({ event }: SportSettings, { code }: SettingRow, act: () => void) =>
  () => {
    if (code) onEvent(event, { [event]: code });
    act();
  };

const AlertSettings = observer(({ sport }: Props) => {
  const { tipScope, alerts } = sport;
  const settings = container.find('MatchSettingsService');
  const scope = settings.get(tipScope.type) === 0 ? 0 : 1;

  async function chooseScope() {
    const index = await WheelPicker.show(scopes, scope, tipScope.title);
    if (index !== undefined) choose(tipScope.type, index);
  }

  return (
    <>
      <SettingsCard>
        <SettingCell title={tipScope.title} value={scopes[scope]!} onTap={reported(sport, tipScope, chooseScope)} />
      </SettingsCard>
      {alerts.map(alert => (
        <SettingsCard key={alert.type}>
          <ChoicesCell
            title={alert.title}
            choices={modes.map(({ title, mode }) => ({
              title,
              selected: choicesOf(alert.type).includes(mode),
              onTap: reported(sport, alert, () => flipMode(alert.type, mode)),
            }))}
          />
          {choicesOf(alert.type).includes(alertModes.sound) &&
            alert.sounds.map(sound => (
              <SettingCell
                key={sound.type}
                title={sound.title}
                value={settings.soundNames[MatchTipSound.indexOfGoal(sound.side === 0)]!}
                onTap={reported(sport, sound, () => void pages.push('/soccer/soundConfig', { args: sound.side }))}
              />
            ))}
        </SettingsCard>
      ))}
      {alerts.some(({ type }) => choicesOf(type).includes(alertModes.popup)) && <PopupScope sport={sport} />}
    </>
  );
});

const PopupScope = observer(({ sport }: Props) => {
  const { popupScope } = sport;
  const inListOnly = container.find('MatchSettingsService').get(popupScope.type) === 0;
  const choice = (title: string, value: number, selected: boolean) => ({
    title,
    selected,
    onTap: reported(sport, popupScope, () => choose(popupScope.type, value)),
  });
  return (
    <SettingsCard>
      <ChoicesCell
        title={popupScope.title}
        choices={[choice('比赛列表', 0, inListOnly), choice('APP全局', 1, !inListOnly)]}
      />
    </SettingsCard>
  );
});

const SwitchRow = observer(({ sport, row }: Props & { row: SettingRow }) => (
  <SwitchCell title={row.title} on={isOn(row.type)} onChange={reported(sport, row, () => flip(row.type))} />
));

const ListSettings = observer(({ sport }: Props) => {
  const { odds, listData } = sport;
  return (
    <SettingsCard>
      {AppConfig.current.showOdds && FeatureSwitches.matchListOdds && (
        <SettingCell
          title={odds.title}
          value={isOn(odds.type) ? '开启' : '关闭'}
          onTap={reported(sport, odds, () => void pages.push(odds.route))}
        />
      )}
      {listData.map(row => (
        <SwitchRow key={row.type} sport={sport} row={row} />
      ))}
    </SettingsCard>
  );
});

const NoticeSettings = ({ sport }: Props) => (
  <SettingsCard>
    <NoticesCell
      title="关注比赛通知"
      sport={sport}
      onTap={reported(sport, sport.followPush, () => void pages.push(sport.followPush.route))}
    />
  </SettingsCard>
);
