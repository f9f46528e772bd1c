import { observer } from 'mobx-react-lite';
import { NetworkImage } from '../../kit/NetworkImage';
import { TextCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import type { ExpertApplyController } from './ExpertApplyController';

const sides = [
  ['idCard1', '上传人像面'],
  ['idCard2', '上传国徽面'],
] as const;

/** Who the expert is, for the review alone. */
export const IdentityCard = observer(({ apply }: { apply: ExpertApplyController }) => {
  const { draft } = apply;
  return (
    <SettingsCard>
      <TextCell
        title="姓名"
        hint="请输入真实姓名"
        text={draft.realName}
        onText={realName => apply.enter({ realName })}
        enabled={!draft.isLocked}
      />
      <TextCell
        title="身份证号"
        hint="请输入您的身份证号码"
        text={draft.idCard}
        onText={idCard => apply.enter({ idCard })}
        enabled={!draft.isLocked}
      />
      <div className="p-12 text-15">
        上传身份证照片
        <p className="mt-2 text-13 text-faint">我们将严格保密您上传的资料，请放心上传</p>
        <div className="mt-10 grid grid-cols-2 gap-15">
          {sides.map(([side, caption]) => (
            <button
              key={side}
              type="button"
              className="flex flex-col items-center gap-6 text-13 text-sub"
              disabled={draft.isLocked}
              onClick={() => void apply.addPhoto(side)}
            >
              <NetworkImage
                src={draft[side]}
                fallback={`${side.toLowerCase()}.png`}
                className="h-121 w-full rounded-4"
              />
              {caption}
            </button>
          ))}
        </div>
      </div>
    </SettingsCard>
  );
});
