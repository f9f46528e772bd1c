import { observer } from 'mobx-react-lite';
import { ToastUtils } from '../../core/ToastUtils';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { CheckMark } from '../../kit/CheckMark';
import { copy } from '../../kit/copy';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import type { ErrorInfoEntity } from './ErrorInfoEntity';
import { errorLog } from './errorLog';

/** The uncaught errors that the test channel keeps on the device, newest first. */
export default observer(function ErrorLogPage() {
  const errors = errorLog.errorInfo ?? [];
  return (
    <PageFrame title={`错误列表(${errors.length})`} actions={<Actions />}>
      <Scroller className="px-8 pb-50">
        {errors
          // biome-ignore lint/suspicious/noArrayIndexKey: new errors come to the end
          .map((error, i) => <ErrorCard key={i} error={error} />)
          .reverse()}
      </Scroller>
    </PageFrame>
  );
});

const Actions = observer(() => {
  const shown = errorLog.showErrorToast ?? false;

  function toggle() {
    errorLog.showErrorToast = !shown;
    ToastUtils.showDismiss(shown ? '关闭错误提示' : '打开错误提示');
  }

  async function clear() {
    if (await ConfirmDialog.alert('要删除所有记录吗？')) errorLog.errorInfo = null;
  }

  return (
    <div className="flex pr-8">
      <button type="button" role="switch" aria-checked={shown} aria-label="错误提示" className="p-10" onClick={toggle}>
        <CheckMark on={shown} size={20} />
      </button>
      <button type="button" aria-label="删除" className="p-10" onClick={clear}>
        <AssetImage name="trashcan.png" width={20} />
      </button>
    </div>
  );
});

function ErrorCard({ error }: { error: ErrorInfoEntity }) {
  const { path, stack, exception, time } = error;
  return (
    <Card className="mt-8 p-12 text-13 wrap-anywhere">
      {path && <p>路径：{path}</p>}
      {stack && <p className="whitespace-pre-line text-sub">堆栈：{stack}</p>}
      <p className="line-clamp-5 text-brand">报错: {exception ?? ' '}</p>
      <div className="flex items-center justify-between pt-8 text-12 text-faint">
        {time}
        <RoundedButton className="h-28 bg-brand px-12 text-12 text-white" onTap={() => void copy(error.toString())}>
          复制到剪贴板
        </RoundedButton>
      </div>
    </Card>
  );
}
