import { observer } from 'mobx-react-lite';
import { NetworkImage } from '../../kit/NetworkImage';
import { ChoicesCell, TextCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import type { ExpertApplyController } from './ExpertApplyController';

const sports = [
  ['足球和篮球', 3],
  ['足球', 1],
  ['篮球', 2],
] as const;

/** How the expert will show to others. */
export const ProfileCard = observer(({ apply }: { apply: ExpertApplyController }) => {
  const { logo, name, type, info, isLocked } = apply.draft;
  const choices = sports.map(([title, value]) => ({
    title,
    selected: type === value,
    onTap: () => isLocked || apply.enter({ type: value }),
  }));
  return (
    <SettingsCard>
      <button
        type="button"
        className="flex h-50 w-full items-center justify-between px-12 text-15"
        disabled={isLocked}
        onClick={() => void apply.addPhoto('logo')}
      >
        入驻头像
        <NetworkImage src={logo} fallback="add_photo1.png" className="size-34 rounded-full" />
      </button>
      <TextCell
        title="专家昵称"
        hint="请输入专家昵称2-6字"
        text={name}
        onText={name => apply.enter({ name })}
        enabled={!isLocked}
      />
      <ChoicesCell title="擅长领域" choices={choices} />
      <label className="block p-12 text-15">
        专家介绍<span className="text-13 text-faint">（入驻成功用户可见）</span>
        <textarea
          className="mt-8 block w-full resize-none rounded-4 bg-ground p-8 text-14 leading-20 outline-none placeholder:text-faint disabled:text-faint"
          rows={3}
          aria-label="专家介绍"
          placeholder="请输入您的专家介绍，可以通过描述自身的优势，擅长的赛事等方面进行描述（建议20-50字之间）"
          disabled={isLocked}
          value={info ?? ''}
          onChange={event => apply.enter({ info: event.target.value })}
        />
      </label>
    </SettingsCard>
  );
});
