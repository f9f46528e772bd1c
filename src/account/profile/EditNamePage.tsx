/*
 * Draws the field for the nickname, its warning and a way to the membership. The text lives in the
 * EditNameController, which also decides about the limit and the sending; the page passes on what
 * is typed and draws again when it changes.
 */
import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { EditNameController } from './EditNameController';
import { FinishButton } from './FinishButton';

/** Takes a new nickname. */
export default observer(function EditNamePage() {
  const page = usePage();
  // The controller gets the page because it closes it after a successful change.
  const controller = useController(() => new EditNameController(page));
  // The field shows the controller's name, so emptying it there clears the input too. Text beyond
  // the limit is accepted and warned about rather than cut, which leaves the user free to shorten
  // it and doesn't disturb the composing of Chinese words.
  return (
    <SettingsFrame title="设置昵称" clear actions={<FinishButton onTap={controller.tapComplete} />}>
      <Card>
        <input
          className="h-50 w-full bg-transparent px-12 text-15 outline-none placeholder:text-faint"
          autoComplete="off"
          aria-label="昵称"
          placeholder="请输入昵称（10个字符以内）"
          value={controller.name}
          onChange={event => controller.enter(event.target.value)}
        />
      </Card>
      <div className="px-12 text-13 text-faint">
        <p>普通用户90天可修改1次昵称，请谨慎提交</p>
        {controller.overLimit && (
          <p role="alert" className="flex items-center gap-4 pt-6 text-brand">
            <AssetImage name="planinfo_alert.png" width={14} />
            超出字数限制，请修改
          </p>
        )}
      </div>
      <Card>
        <button
          type="button"
          className="flex h-50 w-full items-center gap-8 px-12 text-15"
          onClick={() => void pages.push('/home/vip')}
        >
          <span className="flex-1 text-left">会员3天可修改1次</span>
          <span className="text-14 text-[#d6a864]">开通会员</span>
          <AssetImage name="icon_arrow_right.png" width={6} height={10} tint="#d6a864" />
        </button>
      </Card>
    </SettingsFrame>
  );
});
