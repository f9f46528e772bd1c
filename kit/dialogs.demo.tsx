import { ToastUtils } from '../src/core/ToastUtils';
import { ConfirmDialog } from '../src/kit/dialog/ConfirmDialog';
import { LoadingBox } from '../src/kit/LoadingBox';
import { LoadingSpinner } from '../src/kit/LoadingSpinner';
import { RoundedButton } from '../src/kit/RoundedButton';
import { PopupAdDialog } from '../src/resources/PopupAdDialog';
import { ResourceEntity } from '../src/resources/ResourceEntity';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const long =
  '打开 https://example.com/activity/2026/spring?from=share&code=8848 查看活动规则，👍🏽中奖名单每周一公布。';
const ad = new ResourceEntity({ title: '活动', imgUrl: '/pictures/launch.svg' });
const answer = async (question: Promise<boolean>) => ToastUtils.show(String(await question));

export default {
  RoundedButton: () => (
    <div className="flex flex-wrap items-center gap-10 px-16">
      <RoundedButton className="h-44 w-120 rounded-4 bg-brand text-16 text-white" onTap={() => {}}>
        立即购买
      </RoundedButton>
      <RoundedButton className="h-44 w-120 rounded-4 bg-brand text-16 text-white" enabled={false} onTap={() => {}}>
        已售完
      </RoundedButton>
      <RoundedButton className="h-22 w-64 border-[0.5px] border-brand text-12" onTap={() => {}}>
        恢复默认
      </RoundedButton>
    </div>
  ),

  ConfirmDialog: () => (
    <div className="flex flex-wrap gap-10 px-16">
      <KitButton text="single" onTap={() => answer(ConfirmDialog.single('检测到设备当前未联网，请检查您的网络'))} />
      <KitButton text="alert" onTap={() => answer(ConfirmDialog.alert('活动', { content: long }))} />
      <KitButton text="singleBUTTON" onTap={() => answer(ConfirmDialog.singleBUTTON('活动规则', long))} />
      <KitButton
        text="alertBUTTON"
        onTap={() => answer(ConfirmDialog.alertBUTTON('', '联系客服', { content: long }))}
      />
      <KitButton
        text="alertBUTTON vertical"
        onTap={() => answer(ConfirmDialog.alertBUTTON('开启推送', '去开启', { direction: 'vertical' }))}
      />
      <KitButton text="alertQuery" onTap={() => answer(ConfirmDialog.alert('确认不再关注'))} />
    </div>
  ),

  PopupAdDialog: () => (
    <div className="px-16">
      <KitButton text="ad" onTap={async () => ToastUtils.show(String(await PopupAdDialog.show(ad)))} />
    </div>
  ),

  ToastUtils: () => (
    <div className="flex flex-wrap gap-10 px-16">
      <KitButton text="show" onTap={() => ToastUtils.show('保存成功')} />
      <KitButton text="long text" onTap={() => ToastUtils.showDismiss(long, 5)} />
      <KitButton text="loading" onTap={() => setTimeout(ToastUtils.loading(), 2000)} />
      <KitButton text="loading with text" onTap={() => setTimeout(ToastUtils.loading('正在上传'), 2000)} />
    </div>
  ),

  LoadingBox: () => (
    <div className="flex justify-center gap-16">
      <LoadingBox />
      <LoadingBox text="正在确认支付结果" />
      <LoadingBox text="开通成功" loading={false} />
    </div>
  ),

  LoadingSpinner: () => (
    <div className="flex gap-16 px-16">
      <LoadingSpinner size={44} className="text-faint" />
      <LoadingSpinner size={20} className="text-brand" />
    </div>
  ),
} satisfies Samples;
