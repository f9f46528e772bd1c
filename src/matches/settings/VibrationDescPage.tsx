import { AssetImage } from '../../kit/AssetImage';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';

/** Explains when the phone vibrates. */
export default function VibrationDescPage() {
  return (
    <PageFrame title="震动提示说明" clear>
      <Scroller className="px-16 py-10">
        <AssetImage name="my_notify_desc1.png" className="aspect-343/181 w-full" />
        <p className="mt-20 text-13 text-sub">切换底部导航栏时，APP会震动提示哦</p>
      </Scroller>
    </PageFrame>
  );
}
