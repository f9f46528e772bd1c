import { observer } from 'mobx-react-lite';
import { rewriteTime } from '../../core/DateFormatUtils';
import { newVersion } from '../../core/newVersion';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { NetworkImage } from '../../kit/NetworkImage';
import { onEvent } from '../../platform/analytics';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { AiModuleEntity } from '../AiModuleEntity';
import { AiTag } from '../AiTag';

/** A model in the list: what it costs, and until when it is open. */
export const AiModelCard = observer(({ model, number }: { model: AiModuleEntity; number: number }) => {
  const { logo, name, info, openView, price, priceOld, sales, tag } = model;
  const end = rewriteTime(openView?.endTime, '(yyyy.MM.dd到期)');
  return (
    <Block className="flex gap-14 px-16 pt-7 pb-12" onTap={() => void open(model, number)}>
      <NetworkImage src={logo} className="mt-5 h-64 w-62 round-sign" />
      <div className="min-w-0 flex-1">
        {/* The end is low enough to pass below the tag, and keeps the name clear of it. */}
        <h2 className={`flex items-baseline pt-5 text-16 ${tag && !end ? 'pr-64' : ''}`}>
          <span className="truncate">{name}</span>
          {end && <small className="shrink-0 text-10 text-faint">{end}</small>}
        </h2>
        <p className="truncate pt-2 text-14 text-faint">{info}</p>
        <p className="flex h-28 items-end gap-4">
          {price === '限时免费' ? (
            <AssetImage name="free_for_now.png" height={18} alt={price} />
          ) : (
            <span className="font-medium text-15 text-brand leading-18">{price}</span>
          )}
          {priceOld && <s className="text-10 text-faint">{priceOld}</s>}
          <span className="ml-auto text-12 text-faint">{sales}</span>
        </p>
      </div>
      {tag && FeatureSwitches.aiRecord && <AiTag text={tag} />}
    </Block>
  );
});

async function open({ page, upgrade }: AiModuleEntity, number: number) {
  onEvent('ai_mx', { ai_mx: `ai_mx${number}` });
  const route = page?.trim();
  if (route && !upgrade) return pages.open(route);
  const question = '工具模型算法已优化升级，请升级最新版本使用！';
  if (await ConfirmDialog.alert(question, { cancelText: '关闭', confirmText: '升级使用' })) await newVersion.look();
}
